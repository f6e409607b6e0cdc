/** How much of a list may still lie below when its next rows are asked for. */
const LEFT_BELOW = 150;

interface Scroll {
  readonly layoutMeasurement: { readonly height: number };
  readonly contentOffset: { readonly y: number };
  readonly contentSize: { readonly height: number };
}

export const isCloseToBottom = ({ layoutMeasurement, contentOffset, contentSize }: Scroll) =>
  layoutMeasurement.height + contentOffset.y >= contentSize.height - LEFT_BELOW;
