import type { Plugin, ResolvedConfig } from 'vite'
import { build, runnerImport } from 'vite'
import { skeletons } from '../src/components/base/skeletons.ts'

const EARLY = 'src/early.ts'
const CALLS = /\/src\/api\/earlyCalls\.ts$/

/** The early lines need the addresses of a few operations, not the operations. */
function onlyAddresses({ root, resolve: { alias }, mode }: ResolvedConfig): Plugin {
  return {
    name: 'only-addresses',
    async load(id) {
      if (!CALLS.test(id)) return
      const { module } = await runnerImport<object>(id, { root, mode, configFile: false, resolve: { alias } })
      return Object.entries(module).map(([name, value]) => `export const ${name} = ${JSON.stringify(value)}`).join('\n')
    },
  }
}

async function earlyLines(config: ResolvedConfig) {
  const { root, mode, resolve: { alias } } = config
  const output = await build({
    root,
    mode,
    configFile: false,
    logLevel: 'warn',
    resolve: { alias },
    plugins: [onlyAddresses(config)],
    build: { write: false, modulePreload: false, rolldownOptions: { input: EARLY, output: { format: 'iife' } } },
  })
  const [bundle] = [output].flat()
  const chunk = bundle && 'output' in bundle && bundle.output[0]
  if (!chunk) throw new Error(`Nothing was built of ${EARLY}`)
  return chunk.code
}

const percent = (length: number) => `${length / 7.5}%`

/** The grey shape of the home page, until the app draws it. */
function shape() {
  const rows = skeletons.decorated.map(({ times = 1, wide, high, round }) => {
    const size = `width:${wide ? percent(wide) : `${(94 - 3.2 * (times - 1)) / times}%`};aspect-ratio:${wide ?? (750 * 0.94 / times)}/${high}`
    return `<p>${`<i style="${size}${round ? ';border-radius:50%' : ''}"></i>`.repeat(times)}</p>`
  })
  return `<div id="shape">${rows.join('')}</div>`
}

/** What a buyer sees and what the app needs first stand in the page itself; the app's files come after them. */
export function earlyStart(): Plugin {
  let config: ResolvedConfig
  return {
    name: 'early-start',
    configResolved(resolved) {
      config = resolved
    },
    transformIndexHtml: {
      order: 'post',
      async handler(html, { server }) {
        // A style sheet in the head would hold back the first paint.
        const styles = server ? [] : html.match(/<link rel="stylesheet"[^>]*>/g) ?? []
        const page = styles.reduce((left, style) => left.replace(style, ''), html)
          .replace('<!-- shape -->', shape())
          .replace('</body>', `${styles.join('')}</body>`)
        const script = server ? { attrs: { type: 'module', src: `/${EARLY}` } } : { children: await earlyLines(config) }
        return { html: page, tags: [{ tag: 'script', injectTo: 'head-prepend', ...script }] }
      },
    },
  }
}
