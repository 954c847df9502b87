/** What the home page starts with: its own frame, and the widgets that stand at the head of most of them. */
const first = [
  'main.ts',
  'views/pages/index/index.vue',
  'decorator/LayerGroup.vue',
  ...['edges/GotopLayer', 'menu/MyMenuMenu2', 'pictures/BannerTopBanner', 'search/Fixedsearch', 'tabs/TabbarTopmenu'].map(name => `decorator/widgets/${name}.vue`),
]

/** What comes in one file: it compresses better than many, and needs one step of a slow network. */
export const files = [
  // With all that these import.
  { name: 'start', test: (id: string) => first.some(part => id.endsWith(`/src/${part}`)) },
  { name: 'goods', test: /\/src\/(?:views\/pagesGoods\/detail|decorator\/widgets\/detail)\//, includeDependenciesRecursively: false },
  // All that the first page doesn't show: a page needs several, and each is tiny.
  { name: 'icons', test: /virtual:icon/ },
]
