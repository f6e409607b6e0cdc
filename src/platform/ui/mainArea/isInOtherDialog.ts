/** A dialog that is no screen stands outside all of them, and keeps focus and keys to itself. */
export const isInOtherDialog = (element: Element | null, area: Element) =>
  Boolean(element?.closest('[aria-modal="true"]')) &&
  !area.contains(element) &&
  !element?.closest('[inert]');
