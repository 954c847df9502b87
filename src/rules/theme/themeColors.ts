/**
 * Holds the fixed set of colour themes, looked up by id. Each key repeats the id inside its entry,
 * so both have to change together; an id that isn't listed finds undefined.
 */
export interface ThemeColor {
  id: string
  name: string
  primary: string
  subcolor: string
}

const theme = (id: string, name: string, primary: string, subcolor: string): ThemeColor => ({ id, name, primary, subcolor })

export const themeColors: Record<string, ThemeColor> = {
  default: theme('default', '经典红', '#FF3C29', '#212121'),
  yellow: theme('yellow', '活力橙', '#FF8617', '#FEF9E6'),
  pink: theme('pink', '樱花粉', '#FB496F', '#FFF4F9'),
  green: theme('green', '玛瑙绿', '#16A834', '#EBF9EE'),
  purple: theme('purple', '魅力紫', '#8553F2', '#ECE3FC'),
  blue: theme('blue', '宝石蓝', '#1572F6', '#F0F6FF'),
  black: theme('black', '曜石黑', '#2A2A2E', '#ECEDF2'),
}
