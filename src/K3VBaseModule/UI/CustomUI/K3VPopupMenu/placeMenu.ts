export interface Size {
  readonly width: number;
  readonly height: number;
}

export interface Anchor extends Size {
  readonly left: number;
  readonly top: number;
}

const MARGIN = 8;
const USUAL_ON_PAGES = 400;

/** As wide as a long button, so that it stays on its card; under a short one it takes its own room. */
export function menuWidthFor(window: Size, anchor: Size) {
  const isLong = anchor.width > Math.min(USUAL_ON_PAGES, window.width / 2);
  return Math.min(window.width - 50, isLong ? anchor.width : USUAL_ON_PAGES);
}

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
