/** A phone that a parcel's driver can call. */
export const isMobile = (text: string) => /^1[3-9]\d{9}$/.test(text)

/** A phone number as others may see it: "138****0001". */
export const hideMobile = (mobile: string) => mobile.replace(/^(.{3}).{4}/, '$1****')
