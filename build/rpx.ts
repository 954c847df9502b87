/** Style lengths are written in rpx: 750rpx are the width of the app, which is a container. */
export const rpx = {
  postcssPlugin: 'rpx',
  Declaration(declaration: { value: string }) {
    if (declaration.value.includes('rpx'))
      declaration.value = declaration.value.replace(/(-?[\d.]+)rpx/g, (_, length) => `${+(length / 7.5).toFixed(4)}cqw`)
  },
}
