interface Page {
  dataLayer?: unknown[];
}

/** The list through which the web page talks to its tag manager; a phone has none. */
function entries(): unknown[] | undefined {
  if (typeof document === 'undefined') return undefined;
  const page = globalThis as Page;
  page.dataLayer ??= [];
  return page.dataLayer;
}

export const dataLayer = {
  entries: (): readonly unknown[] => entries() ?? [],
  push: (entry: object) => void entries()?.push(entry),
  /** The tag manager takes only a function's own argument list for a command, no array. */
  command(..._words: readonly unknown[]) {
    // biome-ignore lint/complexity/noArguments: see above
    entries()?.push(arguments);
  },
};
