import { isNonEmptyString, isValidObject, safeArray } from '#/K3VBaseModule/Utils/Guards';
import { customSort } from './customSort';

export interface Table {
  readonly id: number;
  readonly name: string;
}

const isTable = (entry: unknown): entry is Table =>
  isValidObject(entry) &&
  'id' in entry &&
  typeof entry.id === 'number' &&
  'name' in entry &&
  isNonEmptyString(entry.name);

/** In their order; a table without a name or a number can't be chosen. */
export const usableTables = (entries: unknown): readonly Table[] =>
  safeArray(entries).filter(isTable).sort(customSort);
