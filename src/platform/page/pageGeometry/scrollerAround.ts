/** The part of the page that moves the element when it is scrolled. */
export function scrollerAround(element: Element | null): Element | undefined {
  if (!element) return undefined;
  const scrolls = ['auto', 'scroll'].includes(getComputedStyle(element).overflowY);
  return scrolls ? element : scrollerAround(element.parentElement);
}
