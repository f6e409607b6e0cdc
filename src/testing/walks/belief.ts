import type { Choice, Choices } from './choices';

/** What has to come of a move. */
export type Wishes = { readonly [Choice in keyof Choices]?: string };

/** What somebody takes his order to be: what a page last said, and what he has chosen since. */
export class Belief {
  wishes: Wishes = {};
  /** What may be another by now, or become so late. */
  private readonly open: Set<Choice>;

  constructor(
    public seen: Choices,
    open: readonly Choice[] = [],
  ) {
    this.open = new Set(open);
  }

  /** These choices may have changed, also where the person had wished for something. */
  loosen(choices: Iterable<Choice>) {
    for (const choice of choices) {
      this.open.add(choice);
      this.wishes = { ...this.wishes, [choice]: undefined };
    }
  }

  wish(wishes: Wishes) {
    this.wishes = { ...this.wishes, ...wishes };
  }

  mayChange = (choice: Choice) => this.open.has(choice);

  /** Nothing where he can't know. */
  of = (choice: Choice): string | undefined =>
    this.wishes[choice] ?? (this.mayChange(choice) ? undefined : this.seen[choice]);

  /** All is quiet, and a page shows what is so; something may still come late. */
  see(seen: Choices, isAllKnown: boolean) {
    this.seen = seen;
    this.wishes = {};
    if (isAllKnown) this.open.clear();
  }
}
