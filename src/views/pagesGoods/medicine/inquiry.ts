import type { Disease } from '@/api/records/medicine'

/** Stands for what the list lacks: the buyer writes it. */
export const OTHER = -1

/** What the doctor is told. */
export interface Complaint {
  /** Who takes the medicine. */
  medicine_member_id: string
  /** The ids of the diagnosed diseases. */
  ticked: number[]
  /** Other symptoms. */
  text: string
}

export function whyNotAsked({ medicine_member_id, ticked, text }: Complaint) {
  if (!medicine_member_id) return '请选择用药人'
  if (ticked.includes(OTHER) && !text.trim()) return '其他病症信息不能为空'
  return ticked.length ? '' : '请选择相关已确诊疾病'
}

/** The ticked diseases as the server takes them, in the order of the list. */
export function diagnosed(diseaseList: Disease[], { ticked, text }: Complaint) {
  return diseaseList
    .filter(({ id }) => ticked.includes(id))
    .map(disease => disease.id === OTHER ? { id: OTHER, name: text.trim() } : { ...disease, checked: true })
}
