/**
 * Compares two names, given as text or as objects, so that those beginning with a number come
 * first and the others go by their words.
 */
type Entry = string | { readonly name?: string | null };

const textOf = (entry: Entry) => (typeof entry === 'string' ? entry : (entry.name ?? ''));

/** Nothing for a text that doesn't begin with a number. */
function leadingNumber(text: string): number | undefined {
  const number = Number.parseInt(text, 10);
  return Number.isNaN(number) ? undefined : number;
}

/** The order of tables: 2, 12B, Bar, Table 2, Table 10. */
export function customSort(first: Entry, second: Entry): number {
  const [a, b] = [textOf(first), textOf(second)];
  const [numberOfA, numberOfB] = [leadingNumber(a), leadingNumber(b)];
  // "12" and "12B" both read as 12 and tie, so a stable sort keeps their order.
  if (numberOfA !== undefined && numberOfB !== undefined) return numberOfA - numberOfB;
  if (numberOfA !== undefined) return -1;
  if (numberOfB !== undefined) return 1;

  const [headA = '', nextA] = a.split(' ');
  const [headB = '', nextB] = b.split(' ');
  // "Table 2" and "Table 10" go on to compare "2" with "10", giving -8; as text, 10 would come
  // first.
  const sharesHead = nextA !== undefined && nextB !== undefined && !headA.localeCompare(headB);
  return sharesHead ? customSort(nextA, nextB) : a.localeCompare(b);
}
