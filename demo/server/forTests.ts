import { randomInt } from 'node:crypto'
import { addMember, regular } from '../members/members'
import { serveAt } from './serve'
import { newSession } from './sessions'

// What browser tests ask for beside the app: a member of their own, who is logged in …
serveAt({ method: 'post', api: '/demo/member' }, fields => {
  const mobile = `15${randomInt(100000000, 1000000000)}`
  const member = addMember({ ...regular, mobile, ...fields }, { password: '123456', audit: 'passed' })
  return { session_id: newSession(member.id).id, member }
})

// … and the codes that a buyer would read off the screen and the phone.
serveAt({ method: 'get', api: '/demo/codes' }, (_, { session: { pictureCode = '', sms } }) => ({ picture: pictureCode, sms: sms?.code ?? '' }))
