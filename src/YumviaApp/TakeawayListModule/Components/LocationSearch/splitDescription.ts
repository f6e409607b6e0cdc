export interface DescriptionRun {
  readonly text: string;
  /** A run with a cuisine is a link to it. */
  readonly cuisine?: string;
}

const ANCHOR = /(<a.*?<\/a>)/;

/** A description as plain runs and links. Whatever other markup it has stays text. */
export function splitDescription(description: string): DescriptionRun[] {
  // `split` puts what it has captured at the odd places.
  return description.split(ANCHOR).flatMap((piece, index) => {
    if (index % 2 === 0) return piece ? [{ text: piece }] : [];
    const text = />(.*)<\/a>$/.exec(piece)?.[1] ?? '';
    return [{ text, cuisine: /^<a[^>]*\shref='([^']+)'/.exec(piece)?.[1] }];
  });
}
