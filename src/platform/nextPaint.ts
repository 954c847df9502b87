/** Settles when the browser has drawn what was changed until now. */
export const nextPaint = () => new Promise(resolve => requestAnimationFrame(() => setTimeout(resolve)))
