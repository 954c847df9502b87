import process from 'node:process'
import { fileURLToPath } from 'node:url'
import vue from '@vitejs/plugin-vue'
import { defineConfig } from 'vite'
import { demoMall } from './build/demoMall.ts'
import { earlyStart } from './build/earlyStart.ts'
import { files } from './build/files.ts'
import { icons } from './build/icons.ts'
import { rpx } from './build/rpx.ts'

const port = Number(process.env.PORT ?? 5173)

export default defineConfig({
  plugins: [vue(), icons, demoMall, earlyStart()],
  css: { postcss: { plugins: [rpx] } },
  // Found at the start, so that no page reloads when it brings a new one.
  optimizeDeps: { entries: ['index.html', 'src/**/*.vue'] },
  define: { __VUE_OPTIONS_API__: false },
  build: {
    modulePreload: { polyfill: false },
    rolldownOptions: { output: { codeSplitting: { groups: files } } },
  },
  resolve: { alias: { '@': fileURLToPath(new URL('src', import.meta.url)) } },
  // Servers that run side by side (the tests start their own) don't share what they prepare.
  cacheDir: `node_modules/.vite/${port}`,
  server: { port, strictPort: true },
})
