/** Not there when the browser tests read what operations there are. */
const env = import.meta.env

/** An address may be written from the root of the app's own server; shared links need it whole. */
const whole = (address?: string) => address?.startsWith('/') && globalThis.location ? location.origin + address : address ?? ''

/** The one shop that this build serves, as the deployment describes it in the environment. */
export const config = {
  /** Root of the server's API, without a trailing "/". */
  base_url: env?.VITE_BASE_URL,
  /** Root of the shop's uploaded pictures and videos. */
  attachment_url: whole(env?.VITE_ATTACHMENT_URL).replace(/\/?$/, '/'),
  /** Root of the shop system's public site. */
  public_url: whole(env?.VITE_PUBLIC_URL),
  /** Root of the app's static pictures. */
  wap_dist_url: whole(env?.VITE_WAP_DIST_URL),
  /** Root of the shop's web app, to which shared links point. */
  wap_url: whole(env?.VITE_WAP_URL),
  /** 0 when the build has no shop. */
  shop_id: Number(env?.VITE_SHOP_ID ?? 0),
  static_prefix: env?.VITE_STATIC_PREFIX,
  custom_domain: env?.VITE_CUSTOM_DOMAIN,
}
