interface AddedElements {
  readonly addedNodes: ArrayLike<unknown>;
}

interface Watch {
  disconnect(): void;
}

/** What the app reads from and writes into the page's document. A phone has none. */
export interface PageDocument {
  hasElement(id: string): boolean;
  /** Tells of the elements that come directly into the page's body, until the answer is called. */
  watchBody(listener: (changes: readonly AddedElements[], watch: Watch) => void): () => void;
  /** The value (or else the text) of the element with that id; empty without one. */
  readElement(id: string): string;
  /** Sets the content of the script element with that id, which is made when it isn't there. */
  writeScript(id: string, type: string, content: string): void;
  /** Takes the element with that id out of the page's head. */
  removeFromHead(id: string): void;
  /** Changes the address shown, and the history's current entry, without loading anything. */
  replaceHistory(state: unknown, title: string, address: string): void;
}
