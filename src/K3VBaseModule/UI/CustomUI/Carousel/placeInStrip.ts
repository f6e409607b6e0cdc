/** Which slide comes first in view, and whether an end of the strip has been reached. */
export function placeInStrip(
  offset: number,
  contentWidth: number,
  stripWidth: number,
  slideWidth: number,
) {
  return {
    index: Math.round(offset / slideWidth),
    isStart: offset <= 0,
    // Browsers round offsets.
    isEnd: offset > 0 && Math.ceil(offset + stripWidth) + 1 >= contentWidth,
  };
}
