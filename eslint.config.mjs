/*
 * Sets the code style and guards the layers of src: import rules are built from the order of the
 * folders, and further rules keep page packages apart and store values fresh.
 */
import antfu from '@antfu/eslint-config'

/** The folders of src. Each imports only from those before it. */
const rooms = ['settings', 'common', 'platform', 'api', 'rules', 'store', 'runtime', 'router', 'composables', 'flows', 'components', 'decorator', 'views']

/**
 * ESLint tests the regex against the import path as it is written, so aliases and relative paths
 * both need a pattern.
 */
const closed = (regex, message) => ({ 'no-restricted-imports': ['error', { patterns: [{ regex, message }] }] })

/**
 * Each folder is barred from those after it: a file in src/store may import '@/rules/x' but not
 * '@/views/x' or '../../views/x'. The last folder has nothing after it and gets no wall.
 */
const walls = rooms.slice(0, -1).map((room, index) => ({
  files: [`src/${room}.ts`, `src/${room}/**/*.{ts,vue}`],
  rules: closed(`^(@|[./]*\\.\\.)/(${rooms.slice(index + 1).join('|')})(/|$)`, `src/${room} imports only from: ${rooms.slice(0, index).join(', ')}.`),
}))

/**
 * This sets the same rule as the walls, and a later entry replaces an earlier one's options for
 * the same file. It works because src/views has no wall.
 */
const pagePackages = {
  files: ['src/views/**/*.{ts,vue}'],
  rules: closed('^@/views/|^(\\.\\./)+pages', 'Page packages don\'t import each other. What two need stands in a folder of src.'),
}

/**
 * Matches destructuring at the top level of a script, from useXStore() itself or up to two
 * properties deep. Inside functions it's allowed, as the values are read anew at each call.
 */
const storesStayWhole = {
  files: ['src/**/*.vue'],
  rules: {
    'no-restricted-syntax': ['error', {
      selector: 'Program > VariableDeclaration > VariableDeclarator[id.type="ObjectPattern"]:matches([init.callee.name=/^use\\w+Store$/], [init.object.callee.name=/^use\\w+Store$/], [init.object.object.callee.name=/^use\\w+Store$/])',
      message: 'The page stays alive and this copy grows old: read the store where the value is needed.',
    }],
  },
}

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
}, ...walls, pagePackages, storesStayWhole)
