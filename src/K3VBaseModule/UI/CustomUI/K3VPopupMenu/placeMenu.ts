export interface Size {
  readonly width: number;
  readonly height: number;
}

export interface Anchor extends Size {
  readonly left: number;
  readonly top: number;
}

const MARGIN = 8;
const WIDEST_ON_PAGES = 400;

/** A phone's menu leaves little beside it; on a wide page it is as wide as its button. */
export const menuWidthFor = (window: Size, anchor: Size) =>
  Math.min(window.width - 50, Math.max(WIDEST_ON_PAGES, anchor.width));

/**
 * Over its button, from the button's left edge on; where that is too narrow, up to its right edge.
 * Right to left, the right edge comes first. Always wholly inside the window.
 */
export function placeMenu(anchor: Anchor, menu: Size, window: Size, isRTL = false) {
  const isAnchoredRight = isRTL
    ? anchor.left + anchor.width - menu.width > MARGIN
    : anchor.left + menu.width > window.width - MARGIN;
  const left = isAnchoredRight
    ? Math.min(window.width - MARGIN, anchor.left + anchor.width) - menu.width
    : Math.min(anchor.left, window.width - MARGIN - menu.width);
  const lowest = window.height - MARGIN - menu.height;
  const opensUpwards = anchor.top > lowest;
  const origin = `${isAnchoredRight ? 'right' : 'left'} ${opensUpwards ? 'bottom' : 'top'}`;
  return {
    left: Math.max(MARGIN, left),
    top: Math.max(MARGIN, Math.min(anchor.top, lowest)),
    origin,
  };
}
