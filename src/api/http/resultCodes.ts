/** Values of an answer's `error` that mean more than "show the message". */
export const NEED_LOGIN_CODE = 211223
export const NEED_BIND_MOBILE_CODE = 211222
export const MALL_CLOSE_CODE = [133019, 350000, 211239, 350002, 350001]
/** The member's account is deleted or blocked. */
export const MEMBER_DELETE_CODE = [211237, 211247, 211294]
/** The shop audits its members: the buyer has to log in first. */
export const MEMBER_AUDIT_NOT_LOGIN = 211305
/** The member's registration was refused, or waits. */
export const MEMBER_AUDIT_AUDIT = [211303, 211302]
/** The shop audits its members: the buyer has to log in with a phone first. */
export const MEMBER_AUDIT_TO_LOGIN = 211301
/** The member has to fill in the shop's registration form first. */
export const REGISTER_INFO_CODE = 211337
/** The chosen store of a chain can't be used. */
export const CHAIN_SHOP_CLOSE = [121025, 121026, 121027, 121028, 121029, 121030]
/** The phone belongs to another account. */
export const PHONE_TAKEN_CODE = 211265
/** The member's balance doesn't cover what is to be paid from it. */
export const BALANCE_TOO_LOW_CODE = 211258
/** The same, where an order is paid. */
export const BALANCE_SHORT_CODE = 108041
export const NO_VIEW_PERM_CODE = 200704
/** A list is empty; what lists it says so, or shows nothing. */
export const NOTHING_FOUND_CODE = 200705
export const ACTIVITY_OVER_CODE = 200814
export const INVALID_GOODS_CODE = 200420
export const CREDIT_GOODS_INVALID_CODE = 520005
export const CREDIT_STATUS_CODE = 520006
/** The shop doesn't have the feature. */
export const APP_PERM_CODE = -10004
/** The message shows even when the caller wants none. */
export const ALWAYS_TOAST = [211216, 211217, 211218]
/** The message never shows by itself. */
export const NO_TOAST = [333201, 211305, 211303, 211302, 211301, 121001, 531027, NOTHING_FOUND_CODE, APP_PERM_CODE]
