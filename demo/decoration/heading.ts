/** Stands between the widgets of a page that shows several. */
export const heading = (title: string) => ({ id: 'title', params: { title }, style: { paddingtop: 32, paddingleft: '24', paddingbottom: 16 } })
