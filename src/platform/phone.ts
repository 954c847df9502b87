/*
 * Dials through openOutside; an empty number gives false and opens nothing.
 */
import { openOutside } from './outside'

export const callPhone = (number: string) => Boolean(number) && openOutside(`tel:${number}`)
