import type { Endpoint, Params } from './api/http/endpoint'
import { earlyCalls, homeCalls } from './api/earlyCalls'
import { ask } from './api/http/ask'
import { keepEarly } from './api/http/early'
import { getSessionId, sessionEndpoint } from './api/http/session'
import { onPhone } from './platform/storage'
import { captureAttribution } from './router/attribution'

// A few lines in the page itself: they ask for what the app needs first, while its files are still on their way.
captureAttribution(Object.fromEntries(new URLSearchParams(location.search)))
const session = getSessionId()
const begin = (endpoint: Endpoint, params: Params = {}) => keepEarly(endpoint, params, session.then(() => ask(endpoint, params)))

keepEarly(sessionEndpoint, {}, session.then(() => ({ error: 0, session_id: onPhone.read('session-id') })))
earlyCalls.forEach(endpoint => begin(endpoint))
if (['/', '/pages/index/index'].includes(location.pathname)) {
  const { design, menu, params } = homeCalls
  begin(design, { ...params, lat: onPhone.read('lat') ?? '', lng: onPhone.read('lng') ?? '' })
  begin(menu, params)
}
