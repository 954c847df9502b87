export interface RegionPickerProps {
  /** The tab to start with: 0 for "国内", 1 for "国外"; with `showNationwide` "全国" comes before them. */
  curTab?: number
  /** The place chosen before: province, city and district. */
  addressList?: { name: string }[]
  showTab?: boolean
  showNationwide?: boolean
}
