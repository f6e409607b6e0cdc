import type { BuildKeys } from './buildKeyTable.ts';

/** The back end's ids of the countries that have rules of their own. */
const IDS: Readonly<Record<string, number | undefined>> = {
  GB: 1,
  UK: 1,
  IE: 2,
  AU: 3,
  NZ: 4,
  CA: 5,
  US: 7,
};

/** The id of the country that a build is made for, or else the UK's; 0 for one without rules of its own. */
export const homeCountry = ({ DEFAULT_REGION = 'GB' }: Pick<BuildKeys, 'DEFAULT_REGION'>): number =>
  IDS[DEFAULT_REGION.toUpperCase()] ?? (Number(DEFAULT_REGION) || 0);
