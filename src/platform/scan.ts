interface Code {
  rawValue: string
  /** "qr_code", "ean_13" … */
  format: string
}

declare global {
  interface Window {
    /** Not every browser can read codes. */
    BarcodeDetector?: new () => { detect: (source: HTMLVideoElement) => Promise<Code[]> }
  }
}

export interface Scanned {
  /** The code's text; empty when the buyer closed the camera. */
  res: string
  /** "QR_CODE", or a kind of bar code. */
  scanType: string
}

function openViewfinder(camera: MediaStream) {
  const layer = document.createElement('div')
  layer.style.cssText = 'position: absolute; inset: 0; z-index: 9999; background: #000'
  const video = Object.assign(document.createElement('video'), { srcObject: camera, muted: true, playsInline: true, autoplay: true })
  video.style.cssText = 'width: 100%; height: 100%; object-fit: cover'
  const close = Object.assign(document.createElement('button'), { type: 'button', textContent: '取消' })
  close.style.cssText = 'position: absolute; bottom: 10%; left: 0; right: 0; padding: 16px; color: #fff'
  close.onclick = () => layer.remove()
  layer.append(video, close)
  document.getElementById('app')!.append(layer)
  return { layer, video }
}

/** Reads a bar code or a QR code with the camera. Null when this phone can't: the buyer may type the code. */
export async function scanQRCode(): Promise<Scanned | null> {
  const Detector = window.BarcodeDetector
  const camera = Detector && await navigator.mediaDevices?.getUserMedia({ video: { facingMode: 'environment' } }).catch(() => null)
  if (!camera) return null

  const detector = new Detector()
  const { layer, video } = openViewfinder(camera)
  try {
    while (layer.isConnected) {
      // Fails until the camera has a picture.
      const [code] = await detector.detect(video).catch(() => [])
      if (code) return { res: code.rawValue, scanType: code.format.toUpperCase() }
      await new Promise(resolve => setTimeout(resolve, 100))
    }
    return { res: '', scanType: '' }
  }
  finally {
    camera.getTracks().forEach(track => track.stop())
    layer.remove()
  }
}
