import type { Component } from 'vue'
import type { RouteLocation } from 'vue-router'

/** What draws the pages whose files are there; these open without a shape. */
export const drawnPages = new Map<string, Component>()

export async function fetchPage({ path, meta: { file } }: Pick<RouteLocation, 'path' | 'meta'>) {
  const page = await file?.()
  if (page) drawnPages.set(path, page.default)
  return page?.default
}
