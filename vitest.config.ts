/*
 * Runs the unit tests with the app's own Vite setup.
 */
import { defineConfig, mergeConfig } from 'vitest/config'
import vite from './vite.config.ts'

export default mergeConfig(vite, defineConfig({ test: { include: ['src/**/*.test.ts', 'demo/**/*.test.ts'] } }))
