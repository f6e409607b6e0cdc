import { isValidElement } from '#/K3VBaseModule/Utils/Guards';

/** The form in which the key of a next page is sent back. */
export const convertLastEvaluatedKeyToString = (key: unknown): string | null =>
  isValidElement(key) ? encodeURIComponent(JSON.stringify(key)) : null;
