/** Phones have no page behind a modal. */
export function setPageScroll(_overflow: string) {}
