let tell: () => void = () => {};
const answered = new Promise<void>((resolve) => {
  tell = resolve;
});

/** Resolves once the service has told its gates, or can't: until then those at hand may be old. */
export const gatesAnswered = () => answered;

export const tellGatesAnswered = () => tell();
