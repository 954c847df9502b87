/** How many were sold, where there is little room. */
export const upTo999 = (sales: number) => sales > 999 ? '999+' : String(sales)
