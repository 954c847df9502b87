/** A page and what it is asked to show. */
export interface RouteTarget {
  path: string
  query?: Record<string, string>
}

/** An open page's own target, to come back to. */
export function targetOf({ path, query }: { path: string, query: object }): RouteTarget {
  return { path, query: Object.fromEntries(Object.entries(query).map(([name, value]) => [name, String(value ?? '')])) }
}
