/** One page of a list, in the form that all paged answers have. */
export const pageOf = <Row>(rows: readonly Row[], page: number, rowsAPage: number) => ({
  data: rows.slice((page - 1) * rowsAPage, page * rowsAPage),
  current_page: page,
  last_page: Math.max(1, Math.ceil(rows.length / rowsAPage)),
});
