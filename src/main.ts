import { createPinia } from 'pinia'
import { createApp } from 'vue'
import { keepFields } from '@/runtime/keepFields'
import App from './App.vue'
import { connectServer, launch } from './launch'
import { router } from './router'
import { report } from './runtime/report'
import './app.css'

const app = createApp(App).use(createPinia().use(keepFields))
app.config.errorHandler = report
window.addEventListener('unhandledrejection', ({ reason }) => report(reason))
connectServer()
app.use(router).mount('#app')
// The first page goes before everything that can wait.
router.isReady().then(launch, launch)
