import type { IconifyJSON } from '@iconify/types'
import type { Plugin } from 'vite'
import { createRequire } from 'node:module'
import { getIconData, iconToSVG } from '@iconify/utils'
import { drawings } from './drawings.ts'

const set: IconifyJSON = createRequire(import.meta.url)('@iconify-json/tabler/icons.json')
const prefix = 'virtual:icon/'

function drawIcon(name: string) {
  const drawing = drawings[name]
  const icon = drawing && getIconData(set, drawing)
  if (!icon) throw new Error(`No drawing for "icon-m-${name}": add it to build/drawings.ts`)
  const { attributes, body } = iconToSVG(icon)
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${attributes.viewBox}">${body}</svg>`
  // Only what an address can't hold is encoded: it stays short.
  const address = svg.replaceAll('"', '\'').replace(/[%#<>]/g, encodeURIComponent)
  return `.icon-m-${name}{--icon:url("data:image/svg+xml,${address}")}`
}

/** A module that names an icon class brings that icon's style with it, so a page loads only the icons it shows. */
export const icons: Plugin = {
  name: 'icons',
  enforce: 'post',
  resolveId: id => id.startsWith(prefix) ? `\0${id}` : undefined,
  load: id => id.startsWith(`\0${prefix}`) ? drawIcon(id.slice(prefix.length + 1, -'.css'.length)) : undefined,
  transform(code, id) {
    if (!/\/(?:src|demo\/components)\//.test(id) || /\.(?:css|test\.ts)$|type=style/.test(id)) return
    const names = new Set(Array.from(code.matchAll(/\bicon-m-([\w-]*\w)/g), match => match[1]))
    if (names.size) return { code: `${code}\n${Array.from(names, name => `import '${prefix}${name}.css'`).join('\n')}`, map: null }
  },
}
