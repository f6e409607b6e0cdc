export const LONGEST_CVV = 4;

export const withoutBlanks = (text: string): string => text.replace(/\s/g, '');

/**
 * The CVV after an edit of its field. On sites the field shows stars: those that are left stand for
 * the digits at their place, and what was typed, pasted or filled in comes between them.
 */
export function nextCvv(current: string, text: string): string {
  const [, before = '', typed = '', after = ''] =
    /^(\**)(.*?)(\**)$/.exec(withoutBlanks(text)) ?? [];
  const kept = current.slice(current.length - Math.min(after.length, current.length));
  return `${current.slice(0, before.length)}${typed}${after && kept}`.slice(0, LONGEST_CVV);
}
