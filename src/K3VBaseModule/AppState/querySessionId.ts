const CHARACTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789';

/** That many letters and digits; from an ordinary source, so never a secret. */
export const randomText = (length: number) =>
  Array.from({ length }, () => CHARACTERS[Math.floor(Math.random() * CHARACTERS.length)]).join('');

/** Tells the requests of one installation apart in the logs; it opens nothing, so it need not be secret. */
export const generateQuerySessionId = () => `${randomText(4)}-${randomText(4)}-${randomText(2)}`;
