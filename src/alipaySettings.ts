const env = import.meta.env

/** What payments in Alipay's own pages need from outside, as the deployment names it. */
export const alipaySettings = {
  /** Where the app of Alipay can be had. */
  appStore: env.VITE_ALIPAY_APP_STORE,
  androidPackage: env.VITE_ALIPAY_ANDROID_PACKAGE,
  /** Alipay's library for pages in its browser, and the digest by which the phone knows that it is the right one. */
  library: env.VITE_ALIPAY_LIBRARY,
  libraryDigest: env.VITE_ALIPAY_LIBRARY_DIGEST,
}
