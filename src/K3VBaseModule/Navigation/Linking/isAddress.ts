/** "https:…", "javascript:…" or "//…"; browsers pass over blanks and take "\" for "/". */
export function isAddress(value: string): boolean {
  const text = [...value].filter((character) => character > ' ').join('');
  return /^(?:[a-z][a-z0-9+.-]*:|[\\/]{2})/i.test(text);
}
