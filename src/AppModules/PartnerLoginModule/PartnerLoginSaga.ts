import { late } from '#/K3VBaseModule/Store/late';
import { latest } from '#/K3VBaseModule/Store/policies';
import { PARTNER_LOGIN } from './PartnerLoginActions';

export const partnerWorkers = late(() => import('./PartnerLoginWorkers'));

export function* PartnerLoginSaga() {
  yield* latest(PARTNER_LOGIN.REQUEST, partnerWorkers('loginPartner'));
  yield* latest(PARTNER_LOGIN.UPDATE, partnerWorkers('updatePartnerLogin'));
  yield* latest(PARTNER_LOGIN.CHECK_STATUS, partnerWorkers('checkPartnerStatus'));
}
