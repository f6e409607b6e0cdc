const randomDigit = () => Math.floor(Math.random() * 16);

/** Ties requests together, in the form of a version-4 UUID; from an ordinary source, so never a secret. */
export const randomSessionToken = (): string =>
  'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, (place) =>
    (place === 'x' ? randomDigit() : 8 + (randomDigit() % 4)).toString(16),
  );
