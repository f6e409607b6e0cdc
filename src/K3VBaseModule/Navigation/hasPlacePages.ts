import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { isUKApp } from '#/K3VBaseModule/Utils/CountryFields';
import { isTarnbyApp, isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';

/** Whether there are pages that list all towns and all cuisines. */
export const hasPlacePages = (countryId: LooseNumber | Missing): boolean =>
  (isYumviaApp() && isUKApp(countryId)) || isTarnbyApp();
