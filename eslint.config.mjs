import antfu from '@antfu/eslint-config'

export default antfu({
  vue: true,
  typescript: true,
  formatters: false,
  ignores: ['dist', '**/*.md'],
  rules: {
    'antfu/if-newline': 'off',
    'style/arrow-parens': ['error', 'as-needed'],
    // Some props are named after the server's fields.
    'vue/prop-name-casing': 'off',
    'vue/singleline-html-element-content-newline': 'off',
  },
})
