/** Where things stand in a browser's page. A phone has none: nothing is found and nothing moves. */
export interface PageGeometry {
  /** Tells of every move of what scrolls in the page, until the answer is called. */
  onScroll(listener: () => void): () => void;
  /** Tells how far the page as a whole is scrolled, in heights of its window, until the answer is called. */
  onPageScroll(listener: (windows: number) => void): () => void;
  /** How far the element's top stands below that of the part around it that scrolls. */
  topOf(id: string): number | undefined;
  /** Scrolls smoothly until the element's top has so much room above it. */
  scrollTo(id: string, room: number): void;
}
