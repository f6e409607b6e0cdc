interface Piece {
  readonly text: string;
  readonly isLink: boolean;
}

/** Cuts "Or <a>order</a> now" at its links; any other mark stays part of the text. */
export const splitAnchors = (content: string): readonly Piece[] =>
  content
    .split(/(<a\b[^>]*>[\s\S]*?<\/a>)/i)
    .filter(Boolean)
    .map((piece) => {
      const inner = /^<a\b[^>]*>([\s\S]*)<\/a>$/i.exec(piece)?.[1];
      return { text: inner ?? piece, isLink: inner !== undefined };
    });
