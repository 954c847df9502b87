import antfu from '@antfu/eslint-config'

export default antfu({
  vue: true,
  typescript: true,
  formatters: false,
  ignores: ['dist', '**/*.md'],
  rules: {
    'antfu/if-newline': 'off',
    'style/arrow-parens': ['error', 'as-needed'],
    'vue/singleline-html-element-content-newline': 'off',
  },
})
