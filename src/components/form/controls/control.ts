import type { DiyformField, FieldParams } from '@/api/records/form'

export type MomentFormat = 'yyyy-MM-dd' | 'hh:mm' | 'yyyy-MM-dd hh:mm'

export interface ControlProps {
  field: DiyformField
  /** How a date or a time is written. */
  format?: MomentFormat
}

export interface ControlEmits {
  /** What of the field's `params` the buyer has changed. */
  change: [answer: Partial<FieldParams>]
}
