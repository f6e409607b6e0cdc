type Goal = 'terms' | 'privacy' | 'support' | 'system' | 'call' | 'nowhere';

// A mail address may hold the words by which the pages are known.
const SCHEMES: readonly [RegExp, Goal][] = [
  [/^tel:/i, 'call'],
  [/^(?:mailto|sms|maps|geo|whatsapp):/i, 'system'],
];

const PAGES: readonly [RegExp, Goal][] = [
  [/terms-of-use|termsanduse/, 'terms'],
  [/^(?!.*google).*privacy/, 'privacy'],
  [/contactus|contact-us|support/, 'support'],
  [/tel|http|www/, 'call'],
];

/** What a link in a policy is about: another page of the app, or something outside of it. */
export const whereLinkLeads = (address: string): Goal =>
  [...SCHEMES, ...PAGES].find(([pattern]) => pattern.test(address))?.[1] ?? 'nowhere';
