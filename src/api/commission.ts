/** The shop's commission programme. */
export interface CommissionSetting {
  [field: string]: unknown
}
