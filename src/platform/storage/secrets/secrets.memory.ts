import type { SecretStore } from './types';

const held = new Map<string, string>();

/** For tests. */
export const secrets: SecretStore | null = {
  get: async (key) => held.get(key) ?? null,
  set: async (key, text) => void held.set(key, text),
  remove: async (key) => void held.delete(key),
};
