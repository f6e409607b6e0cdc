const LENGTH = 16;

const signsOf = (code: string) => code.replaceAll('-', '');

/** The code as its field shows it, in groups of four; nothing for a text that holds any other sign. */
export const typedCode = (text: string): string | undefined =>
  /^[a-z\d-]*$/i.test(text)
    ? (signsOf(text.toUpperCase()).match(/.{1,4}/g) ?? []).join('-')
    : undefined;

export const isWholeCode = (code: string) => signsOf(code).length === LENGTH;
