/**
 * The demo mall: a small server that answers src/api for a sample shop.
 *
 * A new answer needs two lines in any file of the folders beside this one:
 *
 *   import { serve } from '../server/serve'
 *   serve(goodApi.getComments, ({ goods_id }, { member }) => ({ list: [], total: 0 }))
 */
import type { IncomingMessage, ServerResponse } from 'node:http'
import type { Picture } from '../media/pictures'
import { arrayBuffer } from 'node:stream/consumers'
import { config } from '@/settings'
import { shopPicture } from '../media/pictures'
import { raster } from '../media/raster'
import { staticPicture } from '../media/staticPictures'
import { uploads } from '../media/uploads'
import { readCall } from './call'
import { answer } from './serve'
import { log } from './state'

// A file that is half written must not take the others down.
const files = import.meta.glob(['../*/*.ts', '!../*/*.test.ts', '!../components/*'])
const loaded = Promise.all(Object.entries(files).map(([file, load]) => load().catch(cause => log(`${file} can't be loaded: ${cause}`))))

async function readBody(request: IncomingMessage) {
  if (request.method !== 'POST') return new FormData()
  const type = request.headers['content-type'] ?? 'application/x-www-form-urlencoded'
  return new Response(await arrayBuffer(request), { headers: { 'content-type': type } }).formData()
}

async function serveApi(request: IncomingMessage, response: ServerResponse, { pathname, searchParams }: URL) {
  const body = await readBody(request)
  const texts = [...searchParams, ...body].filter((pair): pair is [string, string] => typeof pair[1] === 'string')
  const file = body.get('file')
  const call = readCall(request, file instanceof File ? file : undefined)
  const reply = await answer(request.method!, pathname.slice(config.base_url.length), Object.fromEntries(texts), call)
  response.setHeader('content-type', 'application/json').end(JSON.stringify(reply))
}

async function sendPicture(response: ServerResponse, picture: Picture) {
  const type = typeof picture === 'string' ? 'image/svg+xml' : 'image/webp'
  response.setHeader('content-type', type).setHeader('cache-control', 'max-age=600').end(await picture)
}

function sendAttachment(response: ServerResponse, path: string) {
  const upload = uploads.get(path)
  if (!upload) {
    const picture = shopPicture(path)
    return sendPicture(response, typeof picture === 'string' ? raster(picture) : picture)
  }
  response.setHeader('content-type', upload.type).end(upload.bytes)
}

/** What the mall's other addresses lead to. */
const places: [root: string, send: (response: ServerResponse, path: string, search: string) => unknown][] = [
  [config.attachment_url, sendAttachment],
  [config.public_url, sendAttachment],
  [config.wap_dist_url, (response, path) => sendPicture(response, staticPicture(path))],
  // A shared link opens its page in the app.
  [`${config.wap_url}/`, (response, path, search) => response.writeHead(302, { location: `/${path}${search}` }).end()],
]

/** False when the request is not for the mall. */
export async function serveMall(request: IncomingMessage, response: ServerResponse) {
  await loaded
  const url = new URL(request.url!, 'http://mall')
  const path = decodeURIComponent(url.pathname)
  if (path.startsWith(`${config.base_url}/`)) return serveApi(request, response, url).then(() => true)

  const [root, send] = places.find(([root]) => root.length > 1 && path.startsWith(root)) ?? []
  if (root) await send?.(response, path.slice(root.length), url.search)
  return Boolean(root)
}
