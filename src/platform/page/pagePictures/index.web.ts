function isInWindow(picture: HTMLImageElement) {
  const { top, bottom, left, right, width } = picture.getBoundingClientRect();
  return width > 0 && bottom > 0 && right > 0 && top < innerHeight && left < innerWidth;
}

/** Whether a picture in the window is still on its way. */
export const isPictureAwaited = () =>
  [...document.images].some((picture) => !picture.complete && isInWindow(picture));
