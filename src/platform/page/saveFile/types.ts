/** Lets the browser download a text as a file. Fails on phones, which have no page. */
export type SaveFile = (name: string, type: string, text: string) => void;
