import { setPageScroll } from '#/platform/page/pageScroll';

/** Layout of the site's older pages; both lists are addressed by position. */
export const theme = {
  containerWidth: 1540,
  spacing: [0, 4, 8, 16, 32, 48, 64],
  borderRadius: [0, 4, 8, 12, 18, 20],
} as const;

const orderTypeIcon = { iconSize: 20 };

export const infoIconStyle = { iconSize: 18 };
export const distanceIconStyle = orderTypeIcon;
export const deliveryIconStyle = orderTypeIcon;
export const collectionIconStyle = orderTypeIcon;
export const ratingIconStyle = {};
export const basketIconStyle = {};

export const modalStyle = 'modal';

/** For inputs whose surrounding box shows the focus itself. */
export const outlineStyles = { outlineWidth: 0 };

/** "hidden" holds the page still behind an open modal, "unset" lets it scroll again. */
export function bodyScroll(overflow: string) {
  setPageScroll(overflow);
}

export function bodyScrollY() {
  setPageScroll('unset');
}

export const itemWrapper = <Item>(item: Item): Item => item;
