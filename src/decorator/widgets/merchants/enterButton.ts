import type { Length } from '@/api/records/decoration'
import { rpx } from '@/platform/screen'

/** The button that leads to a merchant. */
export interface EnterSettings {
  /** 0 outlined, 1 filled, 2 with an icon. */
  enterbtntype?: Length
  enterbtntext?: string
}
type Color = 'enterbtntextcolor' | 'enterbtncolor' | 'entersolidbtntextcolor' | 'entersolidbtncolor' | 'entericonbtntextcolor'
export interface EnterStyle extends Partial<Record<Color, string>> {
  enterbtnborderradius?: Length
}

/** As an inline style; nothing when the shop has chosen none of the three. */
export function enterLook({ enterbtntype = 0 }: EnterSettings, style: EnterStyle) {
  return [
    { color: style.enterbtntextcolor, border: `1px solid ${style.enterbtncolor ?? 'currentcolor'}`, borderRadius: rpx(Number(style.enterbtnborderradius ?? 28)) },
    { color: style.entersolidbtntextcolor, background: style.entersolidbtncolor },
    { color: style.entericonbtntextcolor, padding: 0 },
  ][Number(enterbtntype)]
}
