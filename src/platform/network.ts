/**
 * Tells only what the browser believes; "online" doesn't prove that the server answers.
 */
export const networkType = () => navigator.onLine ? 'online' : 'none'
