import { createPinia } from 'pinia'
import { createApp } from 'vue'
import { NoAnswer } from './api/ask'
import App from './App.vue'
import { connectServer, launch } from './launch'
import { router } from './router'
import { toast } from './runtime/toast'
import { keepFields } from './store/keep'
import './app.css'

/** What nobody has caught: the buyer hears of a lost connection, the developer of everything. */
function report(error: unknown) {
  console.error(error)
  if (error instanceof NoAnswer) toast(error.message)
}

const app = createApp(App).use(createPinia().use(keepFields))
app.config.errorHandler = report
window.addEventListener('unhandledrejection', ({ reason }) => report(reason))
connectServer()
app.use(router).mount('#app')
// The first page goes before everything that can wait.
router.isReady().then(launch, launch)
