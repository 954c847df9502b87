import type { Member } from '@/api/records/member'

export interface ProfileRow {
  label: string
  content: string
  img?: string
  color?: string
  /** What a tap does: an edit on the page itself, a question that the page asks first, or another page. */
  id?: string
  event?: string
  path?: string
  query?: Record<string, string>
  key?: string
}

const SET = '#09C15F'
const UNSET = '#FF3C29'

const accounts = [
  ['支付宝', 'collectionInfo', 'alipay'],
  ['微信', 'collectionInfoWX', 'wechat'],
  ['收款码', 'collectionInfoCode', 'code'],
  ['银行卡', 'collectionInfoBank', 'bank'],
] as const

/** The rows of the profile page, as the member's record fills them. */
export function profileRows(member: Member) {
  const { avatar, nickname, mobile, has_password, birth_year, birth_month, birth_day, province, city, area } = member
  const phone: ProfileRow = mobile
    ? { label: '手机号', content: mobile, color: '#212121', path: '/pagesMember/bindTel/index', query: { mobile } }
    : { label: '手机号', content: '未设置', color: UNSET, event: 'clickMobile' }

  return {
    basicInfo: [
      { label: '头像', content: '未设置', img: avatar, id: 'changeAvart' },
      { label: '昵称', content: nickname, id: 'changeNickname', path: '/pagesMember/memberInfo/changeNickname', query: { nickname } },
    ] as ProfileRow[],
    bindMobile: [
      phone,
      { label: '登录密码', content: has_password ? '已设置' : '未设置', color: has_password ? SET : UNSET, event: 'clickPass' },
    ] as ProfileRow[],
    collectionInfo: accounts.map(([label, page, key]): ProfileRow => ({ label, content: '', path: `/pagesMember/memberInfo/${page}`, key })),
    otherInfo: [
      { label: '出生日期', content: birth_year ? `${birth_year}-${birth_month}-${birth_day}` : '', id: 'changeBirthday' },
      { label: '所在城市', content: province ? `${province} ${city} ${area}` : '', id: 'changeCity' },
    ] as ProfileRow[],
    user: member,
  }
}

/** What the server is told of the rows after the member has changed one. */
export function profileOf({ basicInfo, otherInfo }: ReturnType<typeof profileRows>) {
  const [avatar, nickname] = basicInfo
  const [birthday, home] = otherInfo
  const [birth_year = '', birth_month = '', birth_day = ''] = (birthday?.content ?? '').split('-')
  const [province = '', city = ''] = (home?.content ?? '').split(' ')
  return { avatar: avatar?.img ?? '', nickname: nickname?.content ?? '', birth_year, birth_month, birth_day, province, city }
}
