const TRADITIONAL_LETTERS = '/fonts/traditional.css';

let letters: HTMLLinkElement | undefined;

function loadLetters() {
  const link = document.createElement('link');
  Object.assign(link, { rel: 'stylesheet', href: TRADITIONAL_LETTERS });
  document.head.append(link);
  return link;
}

export function setPageLanguage(code: string) {
  // Screen readers choose their voice by it, browsers the shapes of Chinese letters.
  document.documentElement.lang = code;
  const isTraditional = code === 'zh-hant';
  if (isTraditional) letters ??= loadLetters();
  if (letters) letters.media = isTraditional ? 'all' : 'not all';
}
