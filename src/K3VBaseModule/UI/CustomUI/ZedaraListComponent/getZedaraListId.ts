/** Under which key of the caller's id table a tile's test id stands. */
export const getZedaraListId = (index: number) => `ZEDARA_LIST_${index + 1}` as const;
