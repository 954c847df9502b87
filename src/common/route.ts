/** A page and what it is asked to show. */
export interface RouteTarget {
  path: string
  query?: Record<string, string>
}
