import type { SaveFile } from './types';

/** Some browsers read the file only after the press has ended. */
const KEPT_MS = 60_000;

export const saveFile: SaveFile = (name, type, text) => {
  const address = URL.createObjectURL(new Blob([text], { type }));
  const link = document.createElement('a');
  link.href = address;
  link.download = name;
  // Beside the app, which would take the press for one of its own.
  document.body.append(link);
  link.click();
  link.remove();
  setTimeout(() => URL.revokeObjectURL(address), KEPT_MS);
};
