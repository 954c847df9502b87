import { readFileSync } from 'node:fs'
import { uploads } from './uploads'

/** The one film that the shop has uploaded. */
uploads.set('video/tea.mp4', { type: 'video/mp4', bytes: readFileSync(new URL('./tea.mp4', import.meta.url)) })
