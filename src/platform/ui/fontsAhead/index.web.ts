/** A text whose font has to come first is laid out and drawn twice, and jumps when it arrives. */
export function fetchFonts(families: readonly string[]): void {
  // A font that doesn't come is asked for again by the text that needs it.
  for (const family of families) document.fonts.load(`16px ${family}`).catch(() => {});
}
