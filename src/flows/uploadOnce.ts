import { multipleUpload } from './upload'

/** Sends the pictures of a form. Those that have arrived aren't sent again when the buyer has to try once more. */
export function uploadOnce() {
  const places = new Map<string, string>()

  async function send(file: string) {
    const [place = ''] = await multipleUpload([file])
    places.set(file, place)
    return place
  }
  return (files: string[]) => Promise.all(files.map(file => places.get(file) ?? send(file)))
}
