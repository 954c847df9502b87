/** What the home page starts with: its own frame, and the widgets that stand at the head of most of them. */
const parts = [
  'main.ts',
  'views/pages/index/index.vue',
  'decorator/LayerGroup.vue',
  ...['edges/GotopLayer', 'menu/MyMenuMenu2', 'pictures/BannerTopBanner', 'search/Fixedsearch', 'tabs/TabbarTopmenu'].map(name => `decorator/widgets/${name}.vue`),
]

/** One file holds them, with all that they import: it compresses better than many, and comes in one step. */
export const firstFile = { name: 'start', test: (id: string) => parts.some(part => id.endsWith(`/src/${part}`)) }
