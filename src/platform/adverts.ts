declare global {
  interface Window {
    /** The adverts of the phone package around the app: true when one was watched to its end. A browser has none. */
    showAdvert?: (advert: { kind: 'rewarded' | 'interstitial', id: string }) => Promise<boolean>
  }
}

/** True once the buyer has watched the video to its end. */
export async function showAdvert(kind: 'rewarded' | 'interstitial', id: string): Promise<boolean> {
  try {
    return await window.showAdvert?.({ kind, id }) ?? false
  }
  catch (cause) {
    console.error(cause)
    return false
  }
}
