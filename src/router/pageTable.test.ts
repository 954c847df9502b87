/*
 * Searches the source text of both folders for page addresses and expects a path in the page table
 * for each one found.
 */
import { readdirSync, readFileSync } from 'node:fs'
import { expect, it } from 'vitest'
import { pageTable } from './pageTable'

const files = ['src', 'demo'].flatMap(folder => readdirSync(folder, { recursive: true, encoding: 'utf8' }).map(file => `${folder}/${file}`))
/**
 * The capital after "pages" leaves out addresses such as /pages/index/index.
 */
const ADDRESS = /\B\/pages[A-Z]\w*(?:\/(?:\w|\$\{[^}]*\})+)+/g

it('knows every address that the app and the demo shop lead to', () => {
  const paths = Object.values(pageTable).map(({ path }) => path)
  /** What a template fills in can be any name. */
  const isKnown = (address: string) => {
    // '/pagesOrder/${kind}' becomes ^/pagesOrder/\w+$, which /pagesOrder/list satisfies.
    const pattern = new RegExp(`^${address.replace(/\$\{[^}]*\}/g, '\\w+')}$`)
    return paths.some(path => pattern.test(path))
  }
  const addresses = files.filter(file => /(?<!\.test)\.(?:ts|vue)$/.test(file)).flatMap(file => readFileSync(file, 'utf8').match(ADDRESS) ?? [])
  // Without a single match the next check would pass while testing nothing.
  expect(addresses).not.toEqual([])
  expect(addresses.filter(address => !isKnown(address))).toEqual([])
})
