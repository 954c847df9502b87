import type { Connect, Plugin, ViteDevServer } from 'vite'
import { createServer } from 'vite'

/** The demo mall's own modules answer, and reload like the app's. */
function mall(vite: ViteDevServer): Connect.NextHandleFunction {
  return async (request, response, next) => {
    try {
      const { serveMall } = await vite.ssrLoadModule('/demo/server/server.ts')
      if (!await serveMall(request, response)) next()
    }
    catch (error) {
      next(error)
    }
  }
}

/** The demo mall answers beside the app, while it is written and when a finished build is looked at. */
export const demoMall: Plugin = {
  name: 'demo-mall',
  configureServer(server) {
    server.middlewares.use(mall(server))
  },
  transformIndexHtml: (_, { server }) => server ? [{ tag: 'script', attrs: { type: 'module', src: '/demo/phone.ts' } }] : [],
  async configurePreviewServer({ config: { root }, httpServer, middlewares }) {
    const vite = await createServer({ root, appType: 'custom', server: { middlewareMode: true, ws: false, watch: null }, optimizeDeps: { noDiscovery: true } })
    httpServer.once('close', () => vite.close())
    middlewares.use(mall(vite))
  },
}
