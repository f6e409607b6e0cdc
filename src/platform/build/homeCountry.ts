import type { BuildKeys } from './buildKeyTable.ts';

/** The back end's ids of the countries that have rules of their own. */
export const COUNTRY_IDS = { UK: 1, IRE: 2, AUS: 3, NZ: 4, US: 7, CA: 5 };

const { UK, IRE, AUS, NZ, US, CA } = COUNTRY_IDS;
const BY_REGION: Readonly<Record<string, number | undefined>> = {
  GB: UK,
  UK,
  IE: IRE,
  AU: AUS,
  NZ,
  CA,
  US,
};

/** The id of the country that a build is made for, or else the UK's; 0 for one without rules of its own. */
export const homeCountry = ({ DEFAULT_REGION = 'GB' }: Pick<BuildKeys, 'DEFAULT_REGION'>): number =>
  BY_REGION[DEFAULT_REGION.toUpperCase()] ?? (Number(DEFAULT_REGION) || 0);
