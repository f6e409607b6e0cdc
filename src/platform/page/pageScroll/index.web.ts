/**
 * Sets the body's own overflow; "unset" removes it, so that the stylesheets decide again.
 */
export function setPageScroll(overflow: string) {
  document.body.style.overflow = overflow === 'unset' ? '' : overflow;
}
