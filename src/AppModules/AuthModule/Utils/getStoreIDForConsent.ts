import type { CountryRecord } from '#/K3VBaseModule/Config/CountryModels';
import type { EnvConfigData } from '#/K3VBaseModule/Config/EnvConfigurator';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { getCountryBasedYumviaStoreID } from '#/K3VBaseModule/Utils/EnvironmentHosts';
import { isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';

/** Consents are given to the brand, which stands in the back end's books as a store of its own. */
export const getStoreIDForConsent = (
  country: CountryRecord | Missing,
  environment?: EnvConfigData,
): LooseNumber | Missing =>
  isYumviaApp()
    ? getCountryBasedYumviaStoreID(country?.country?.id, environment)
    : country?.config?.franchise?.store_id || undefined;
