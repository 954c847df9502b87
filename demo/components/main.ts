/**
 * The components in one phone: /demo/components/ on the development server shows it in every theme.
 * A component is added by a file in sections/, whose name becomes the heading.
 */
import { createPinia } from 'pinia'
import { createApp } from 'vue'
import App from '@/App.vue'
import { connectServer } from '@/connectServer'
import { router } from '@/router/router'
import { keepPages } from '@/runtime/history'
import { useSettingStore } from '@/store/setting'
import ComponentsPage from './ComponentsPage.vue'
import '@/app.css'

const theme = new URLSearchParams(location.search).get('theme') ?? 'default'

const app = createApp(App).use(createPinia())
connectServer()
useSettingStore().systemSetting.theme_color = theme
router.addRoute({ path: location.pathname, component: ComponentsPage, meta: { bar: theme } })
keepPages(router)
app.use(router).mount('#app')
