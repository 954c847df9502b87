/** "#f00" as "rgba(255,0,0,1)"; colours that are written in another way stay as they are. */
export function colorRgb(color: string, alpha = 1): string {
  const text = color.toLowerCase()
  const digits = /^#(?:[\da-f]{3}|[\da-f]{6})$/.test(text) && text.slice(1).match(text.length === 4 ? /./g : /../g)
  return digits ? `rgba(${digits.map(pair => Number.parseInt(pair.padStart(2, pair), 16)).join(',')},${alpha})` : text
}
