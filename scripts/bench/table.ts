/*
 * Carries measurements from the tests to a printed table. Tests run in worker processes, so note
 * sends each row as JSON in an annotation, and the reporter collects the rows by their text until
 * the run ends.
 */
import type { Reporter, TestCase } from '@playwright/test/reporter'
import { test } from '@playwright/test'

interface Row { what: string, value: number, unit: 'kB' | 'MB' | 'ms' | 'px' | '', goal?: string }

/** Adds a line to the table. Each measurement runs a few times, and its middle value is shown. */
export const note = (row: Row) => test.info().annotations.push({ type: 'row', description: JSON.stringify(row) })

export default class Table implements Reporter {
  private rows = new Map<string, Row[]>()

  onTestEnd({ annotations }: TestCase) {
    for (const { type, description } of annotations) {
      if (type !== 'row') continue
      const row: Row = JSON.parse(description!)
      // Repeats share the same text, so a changing number in it would split them.
      this.rows.set(row.what, [...this.rows.get(row.what) ?? [], row])
    }
  }

  onEnd() {
    if (!this.rows.size) return
    const lines = Array.from(this.rows.values(), rows => {
      // Values 30, 10, 20 sort to 10, 20, 30, and 3 >> 1 is index 1: 20.
      const { what, value, unit, goal = '' } = rows.sort((one, other) => one.value - other.value)[rows.length >> 1]!
      return [what, `${value.toFixed(unit === 'MB' ? 2 : 0)} ${unit}`, goal]
    })
    const table = [['', 'now', 'goal'], ['---', '---:', '---'], ...lines]
    const widths = [0, 1, 2].map(column => Math.max(...table.map(line => line[column]!.length)))
    console.log(`\n${table.map(line => `| ${line.map((cell, column) => cell.padEnd(widths[column]!)).join(' | ')} |`).join('\n')}`)
  }
}
