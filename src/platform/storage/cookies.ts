/** The page's cookies; a phone has none. */
const all = () => (typeof document === 'undefined' ? '' : document.cookie);

function write(name: string, value: string, expires?: Date) {
  if (typeof document === 'undefined') return;
  const end = expires ? `; expires=${expires.toUTCString()}` : '';
  // biome-ignore lint/suspicious/noDocumentCookie: the cookie store API is missing in some browsers
  document.cookie = `${name}=${encodeURIComponent(value)}; path=/; SameSite=Lax${end}`;
}

function decode(text: string) {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

export const cookies = {
  all: (): Readonly<Record<string, string>> =>
    Object.fromEntries(
      all()
        .split('; ')
        .filter(Boolean)
        .map((pair) => {
          const [name = '', ...value] = pair.split('=');
          return [name, decode(value.join('='))];
        }),
    ),
  set: write,
  remove: (name: string) => write(name, '', new Date(0)),
};
