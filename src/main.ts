/*
 * Builds the app with its stores and router, mounts it, and loads the launch module once the first
 * page has had its paint. Errors from Vue and unhandled rejections end in the same report.
 */
import { createPinia } from 'pinia'
import { createApp } from 'vue'
import App from './App.vue'
import { connectServer } from './connectServer'
import { nextPaint } from './platform/nextPaint'
import { router } from './router'
import { report } from './runtime/report'
import { forgetMember, keepFields } from './runtime/storeOptions'
import './app.css'

const app = createApp(App).use(createPinia().use(keepFields).use(forgetMember))
app.config.errorHandler = report
window.addEventListener('unhandledrejection', ({ reason }) => report(reason))
connectServer()
app.use(router).mount('#app')
// The first page goes before everything that can wait.
const launch = () => nextPaint().then(() => import('./launch')).then(({ launch }) => launch())
// Passed twice, so a first navigation that fails still launches.
router.isReady().then(launch, launch)
