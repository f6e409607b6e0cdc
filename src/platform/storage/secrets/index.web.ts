import type { SecretStore } from './types';

/** A browser has no key store. */
export const secrets: SecretStore | null = null;
