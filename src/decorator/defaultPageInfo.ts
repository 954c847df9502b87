import { decoration } from '@/api/records/decoration'

/** The commission centre looks the same in every shop. */
export const defaultPageInfo = decoration({
  id: '106',
  common: {},
  content: [
    { id: 'distributor', style: { background: '#ff6f29', nicknamecolor: '#ffffff', titlecolor: '#565656', moneycolor: '#212121', hightlightcolor: '#ff3c29' } },
    { id: 'commission_sharecode', style: { margintop: '8', marginbottom: '8', marginleft: '24' } },
    { id: 'blockgroup' },
  ],
})
