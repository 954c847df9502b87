import type { MemberCardSettings } from './getMemberCard'
import type { Length, Widget } from '@/api/records/decoration'

interface Settings extends MemberCardSettings {
  style?: 'default1' | 'default2' | 'default3' | 'default4'
  bgstyle?: string
  bgimg?: string
  cardbgstyle?: string
  cardbgimg?: string
  signtext?: string
  signlink?: string
  setlink?: string
  set_wxappid?: string
  levellink?: string
  level_wxappid?: string
  /** The merchant's way into its own shop. */
  btntext?: string
  shopicon?: string
  financeBtn?: Length[]
  /** "1" shows the shop's card, whatever the name says. */
  hideMemberCard?: string
}

type Color = 'bgcolor' | 'cardbgcolor' | 'textcolor' | 'nickcolor' | 'setbtncolor' | 'setbtncolor2' | 'levelcolor' | 'levelbgcolor' | 'signcolor' | 'signbgcolor'
  | 'signIconColor' | 'shoptextcolor' | 'shopbgcolor' | 'numcolor' | 'titlecolor' | 'linecolor'
interface Look extends Partial<Record<Color, string>> {
  signbgopacity?: Length
  /** The shape of the portrait. */
  headstyle?: string
}

export type MemberWidget = Widget<Settings, Look>

interface Layout {
  /** Who and what stand on a card of their own. */
  onCard?: boolean
  /** Has icons for what the others write out. */
  withIcons?: boolean
  iconColor: Color
  /** Lies over a plain colour. */
  ornament?: string
  /** Lies there when the shop chose nothing. */
  standIn?: string
}

/** In what the four headers differ; their sizes are matters of style. */
const layouts: Record<NonNullable<Settings['style']>, Layout> = {
  default1: { iconColor: 'setbtncolor', ornament: 'decorate/member-bg.png' },
  default2: { iconColor: 'setbtncolor2', onCard: true },
  default3: { iconColor: 'setbtncolor2', onCard: true, withIcons: true, ornament: 'decorate/member-bg-3-2.png' },
  default4: { iconColor: 'setbtncolor2', withIcons: true, standIn: 'decorate/member-bg-4.png' },
}

export const layoutOf = ({ params }: MemberWidget) => layouts[params.style ?? 'default1']
