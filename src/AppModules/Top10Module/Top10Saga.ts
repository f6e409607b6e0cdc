/*
 * Ties the request for picks to its worker, which a dynamic import supplies, under the latest
 * policy.
 */
import { late } from '#/K3VBaseModule/Store/late';
import { latest } from '#/K3VBaseModule/Store/policies';
import { TOP10_TYPES } from './Top10Actions';

const top10Workers = late(() => import('./Workers/getTop10List'));

export function* Top10Saga() {
  yield* latest(TOP10_TYPES.GET_TOP_10_LIST, top10Workers('getTop10List'), 'background');
}
