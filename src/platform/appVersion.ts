import { version } from '../../package.json'
import { operationSystem } from './system'

export const APP_VERSION = version

/** The server's number for the app of this phone's system. */
export const appType = () => operationSystem() === 'ios' ? 1 : 0
