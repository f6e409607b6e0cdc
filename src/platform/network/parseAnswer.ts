/** The back end writes a missing text now as null, now as "null". */
const MISSING_TEXT = /:\s*"null"/g;
const GAP = /[[,]\s*null\s*[,\]]/;

const withoutGaps = (_name: string, value: unknown): unknown =>
  Array.isArray(value) ? value.filter((row) => row !== null) : value;

/** Reads what the back end has written as JSON. A missing row doesn't cost the others of its list. */
export const parseAnswer = (text: string): unknown =>
  JSON.parse(text.replace(MISSING_TEXT, ':null'), GAP.test(text) ? withoutGaps : undefined);
