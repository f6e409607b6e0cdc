import type { CountryRecord } from '#/K3VBaseModule/Config/CountryModels';
import { isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { isValidElement } from '#/K3VBaseModule/Utils/Guards';
import type { CountryList } from '#/YumviaApp/LandingPage/LandingModels';

type Countries = CountryList | readonly [] | null | undefined;

/** The ids must be equal as they are: a list with "1" doesn't support 1. */
export const isSupportedCountry = (countryId: unknown, countryList: Countries): boolean =>
  Boolean(
    countryList && 'data' in countryList && countryList.data?.some(({ id }) => id === countryId),
  );

/** Whether the app can go by this record: a country that is complete and, in the marketplace, served. */
export function isValidS3Response(
  record: CountryRecord | null | undefined,
  countryList: Countries,
): record is CountryRecord {
  if (!record || record.error) return false;
  const { id, iso, name } = record.country ?? {};
  const isComplete = [id, iso, name].every(isValidElement);
  return isComplete && (!isYumviaApp() || isSupportedCountry(id, countryList));
}
