/** A phone reads by place: the list's own cells do. */
export const ListCell = undefined;
