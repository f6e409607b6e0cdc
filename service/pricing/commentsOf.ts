import type { Cart } from '../state/carts.ts';

/** Apps must not rely on what stands between notes and answers. */
export const BETWEEN = [', ', '. ', '', ' | ', '\n', ' - ', '; '] as const;

/** As the kitchen reads it: the customer's notes, and behind them his answers to its questions. */
export function commentsOf({ id, comments, answers = [] }: Cart): string {
  if (answers.length === 0) return comments;
  const info = answers.map(({ label, value }) => `${label}: ${value}`).join(', ');
  return `Instruction: ${comments}${BETWEEN[id % BETWEEN.length]}Additional Info: ${info}`;
}
