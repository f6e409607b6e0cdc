import { takeLatest, takeLeading } from 'typed-redux-saga';
import { late } from '#/K3VBaseModule/Store/late';
import { LANDING_TYPE } from './LandingActions';

export function* LandingSaga() {
  yield* takeLatest(
    LANDING_TYPE.GET_COUNTRY_LIST,
    late(() => import('./Workers/makeCountryListCall')),
  );
  yield* takeLeading(
    LANDING_TYPE.CHOOSE_COUNTRY,
    late(() => import('./Workers/chooseCountry')),
  );
}
