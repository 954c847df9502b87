/*
 * Loads a merchant for the head of its pages: the coupons become the widget's data, the rest its
 * params, with full picture addresses and labels added.
 */
import type { Widget } from '@/api/records/decoration'
import type { Merchant } from '@/api/records/merchant'
import { generalApi } from '@/api/generalApi'
import { media, staticImg } from '@/api/http/media'
import { ok } from '@/api/http/operation'
import { onPhone } from '@/platform/storage'

const VERIFIED = 20

/**
 * A label whose condition fails has a falsy name and is filtered out; a tag also needs an id above
 * 0.
 */
function labelsOf({ is_self_shop, sub_shop_tag, verify_status }: Merchant) {
  return [
    { type: 'self', name: is_self_shop && '自营' },
    { type: 'tag', name: Number(sub_shop_tag.id) > 0 && sub_shop_tag.name },
    { type: 'auth', name: verify_status === VERIFIED && '已认证' },
  ].filter(({ name }) => name)
}

/**
 * Derived from what `merchantInfo` returns, without the null of a failed answer.
 */
export type MerchantHead = NonNullable<Awaited<ReturnType<typeof merchantInfo>>>['params']

/** The head of a merchant's pages. The page names the merchant, or it is the one that was visited last. */
export async function merchantInfo({ params: { shop } }: Widget<{ shop?: string }>) {
  // The stored id steps in just when `shop` is null or undefined; an empty string would be sent as
  // it is.
  const answer = await generalApi.getMerchantInfo({ id: shop ?? onPhone.read('merchant__id') }, { cache: 1000, errorToast: false })
  if (!ok(answer)) return null
  const { data } = answer
  return {
    data: data.coupons,
    params: {
      ...data,
      logo: media(data.logo),
      labels: labelsOf(data),
      bgimg: media(data.background_image) || staticImg('decorate/shop_top_bg.png'),
    },
  }
}
