/** An article as lists have it; one of type 1 invites to an activity. */
export interface ArticleRow {
  id: string
  type: number | string
  title: string
  /** Paths of pictures, joined by ",". */
  cover: string
  read_number: number | string
  thumps_up_number: number | string
  activity_start_time?: string
  activity_end_time?: string
  province?: string
  city?: string
  area?: string
  detail?: string
  join_activity_count?: number | string
  today_sign_activity_count?: number | string
}
