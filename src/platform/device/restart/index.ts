import { reloadAppAsync } from 'expo';

/** Starts the app's scripts again, with what was stored. */
export const restart = (): void => void reloadAppAsync();
