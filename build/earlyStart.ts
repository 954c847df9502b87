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

const [WIDTH, EDGE, GAP] = [702, 24, 24]

/** The grey shape of the home page, until the app draws it; as a picture it counts as something to look at. */
function shape() {
  let top = 0
  const blocks = skeletons.decorated.flatMap(({ times = 1, wide = (WIDTH - GAP * (times - 1)) / times, high, round }) => {
    const y = top
    top += high + GAP
    const step = times > 1 ? (WIDTH - wide) / (times - 1) : 0
    return Array.from({ length: times }, (_, place) => `<rect x="${EDGE + place * step}" y="${y}" width="${wide}" height="${high}" rx="${round ? high / 2 : 12}"/>`)
  })
  return `<svg id="shape" viewBox="0 0 750 ${top}" fill="#ebebeb">${blocks.join('')}</svg>`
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
        const early = server ? `<script type="module" src="/${EARLY}"></script>` : `<script>${await earlyLines(config)}</script>`
        return styles.reduce((left, style) => left.replace(style, ''), html)
          // A function, since the lines may hold what has a meaning in a replacement.
          .replace('<!-- shape -->', () => shape() + early)
          .replace('</body>', `${styles.join('')}</body>`)
      },
    },
  }
}
