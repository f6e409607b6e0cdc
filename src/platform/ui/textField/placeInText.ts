const signsIn = (text: string) => text.match(/[\p{L}\p{N}]/gu)?.length ?? 0;

/**
 * Where the cursor belongs when the app shows a typed text otherwise: before what stood behind it.
 * A blank between groups comes back when it is deleted; the cursor passes it in the direction of the key.
 */
export function placeInText(
  shown: string,
  typed: string,
  place: number,
  isBackspace = false,
): number {
  const behind = typed.slice(place);
  if (!behind) return shown.length;
  // A tip takes a digit more, and its last one goes.
  const isCut = signsIn(shown) < signsIn(typed);
  const isBefore = place > 0 && shown.startsWith(typed.slice(0, place));
  if (isBefore && (isBackspace || isCut)) return place;
  if (shown.endsWith(behind)) return shown.length - behind.length;
  // Grouped anew, as the signs of a code are.
  const signs = signsIn(behind);
  let next = shown.length;
  while (next > 0 && signsIn(shown.slice(next)) < signs) next--;
  return next;
}
