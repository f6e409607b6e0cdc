/** Attributes of a `link` when they name a relation, else of a `meta` element. */
export type HeadTag = Readonly<Record<string, string>>;

/** What the head of the page's document tells search engines, and the scripts that it runs. */
export interface PageHead {
  /** Puts these tags in place of all that were put before, and of their like that came with the page. */
  describe(tags: readonly HeadTag[]): void;
  /** Gives a tag that the head has, found by its first attribute, the other attributes. */
  change(tag: HeadTag): void;
  /** Adds the `meta` elements of an HTML text, and nothing else of it. */
  addMetaElements(html: string): void;
  hasMeta(name: string): boolean;
  /**
   * Runs a script of the owner's own, unless the page has an element with its id. Where the page may run
   * only scripts that its host knows, the host has to name this one.
   */
  addScript(id: string, attributes: HeadTag, text: string): void;
}
