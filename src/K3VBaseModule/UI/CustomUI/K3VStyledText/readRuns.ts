const NAMES = ['black', 'blue', 'bold'] as const;
type RunName = (typeof NAMES)[number];

interface Run {
  readonly text: string;
  readonly names: readonly RunName[];
}

/** Cuts "a <bold>b</bold>" into its runs; any other mark stays part of the text. */
export function readRuns(text: string): Run[] {
  const runs: Run[] = [];
  let open: RunName[] = [];
  for (const piece of text.split(/(<\/?(?:black|blue|bold)>)/)) {
    const name = NAMES.find(
      (candidate) => piece === `<${candidate}>` || piece === `</${candidate}>`,
    );
    if (!name) {
      if (piece) runs.push({ text: piece, names: open });
    } else {
      open = piece.startsWith('</') ? open.filter((held) => held !== name) : [...open, name];
    }
  }
  return runs;
}
