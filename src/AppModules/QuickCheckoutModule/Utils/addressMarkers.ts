/** Pages carry the addresses that they will lead to, encoded once or twice. */
function decoded(text: string): string {
  try {
    const once = decodeURIComponent(text);
    return once === text ? text : decoded(once);
  } catch {
    return text;
  }
}

const isAddress = (value: string) => /^(https?:)?\/\//i.test(decoded(value));

/** The address without the other addresses in its query. */
function ownPart(address: string): string {
  const [path = '', ...queries] = address.split('?');
  const fields = queries.join('?').split('&');
  const own = fields.filter((field) => !isAddress(field.slice(field.indexOf('=') + 1)));
  return [path, ...own].join('?');
}

/** Whether a payment page has reached an address with one of the marks, and not only names it. */
export const hasMarker = (address: string, ...markers: readonly string[]): boolean => {
  const own = ownPart(address);
  return markers.some((marker) => own.includes(marker));
};
