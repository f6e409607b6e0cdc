/*
 * Connects the country list request and the choice of a country to workers loaded through `late`,
 * the first under the `latest` policy, the second under `leading`.
 */
import { late } from '#/K3VBaseModule/Store/late';
import { latest, leading } from '#/K3VBaseModule/Store/policies';
import { LANDING_TYPE } from './LandingActions';

export const landingWorkers = late(() => import('./LandingWorkers'));

// The start runs this, so it comes alone.
const countryList = late(() => import('./Workers/makeCountryListCall'));

export function* LandingSaga() {
  yield* latest(LANDING_TYPE.GET_COUNTRY_LIST, countryList('makeCountryListCall'), 'background');
  yield* leading(LANDING_TYPE.CHOOSE_COUNTRY, landingWorkers('chooseCountry'), 'anyone');
}
