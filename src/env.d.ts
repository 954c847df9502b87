/**
 * Types the settings read from import.meta.env. It merges with Vite's own global interface, which
 * a top-level import or export here would prevent.
 */
interface ImportMetaEnv {
  readonly VITE_BASE_URL: string
  readonly VITE_ATTACHMENT_URL: string
  readonly VITE_PUBLIC_URL: string
  readonly VITE_WAP_DIST_URL: string
  readonly VITE_WAP_URL: string
  readonly VITE_SHOP_ID: string
  readonly VITE_STATIC_PREFIX: string
  readonly VITE_CUSTOM_DOMAIN: string
  readonly VITE_ALIPAY_APP_STORE: string
  readonly VITE_ALIPAY_ANDROID_PACKAGE: string
  readonly VITE_ALIPAY_LIBRARY: string
  readonly VITE_ALIPAY_LIBRARY_DIGEST: string
}
