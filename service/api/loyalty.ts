import type { LoyaltyPoints } from '#/AppModules/BasketModule/BasketModels';
import type { Outcome, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import { json } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import { POINTS_PER_UNIT, REDEEMABLE_FROM } from '../data/loyalty.ts';
import type { Api, Call } from '../endpoints.ts';
import { invalid } from '../input.ts';

const TIERS = [
  { tierName: 'Bronze', rangeStartsFrom: 0, rangeEndsAt: 499, tierBonuses: [] },
  { tierName: 'Silver', rangeStartsFrom: 500, rangeEndsAt: 1999, tierBonuses: [] },
  { tierName: 'Gold', rangeStartsFrom: 2000, rangeEndsAt: null, tierBonuses: [] },
];

/** Points in both schemes: the newer one first has to take a customer over. */
export function addLoyaltyEndpoints(api: Api, { loyalty, people, purses }: BackEnd) {
  /** Nobody sees or moves another's points; the apps say "null" while they don't know who it is. */
  function checkOwner(call: Call, customerId: string) {
    const own = String(people.callerOf(call)?.id);
    if (customerId !== own && customerId !== 'null') throw invalid('customerId');
  }

  api.post('/consumer/lookup/loyalty_points', (call) => {
    const points = purses.points(people.signedIn(call).id);
    return json<LoyaltyPoints>({
      loyalty_point_available: points,
      message: `${points} points available`,
    });
  });

  api.get('/yumvia/loyalty/v1/:kind/:id/configurations', (call) => {
    const customerId = call.req.query('customerId') ?? '';
    checkOwner(call, customerId);
    return json<{ data: ServerRecord }>({
      data: {
        globalConfig: {
          loyaltyStatus: 'ENABLED',
          redeemAt: REDEEMABLE_FROM,
          pointsPerValueToRedeem: POINTS_PER_UNIT,
          valuePerPoint: 1 / POINTS_PER_UNIT,
        },
        customerData: {
          customerId,
          availablePoints: purses.points(Number(customerId)),
          spentPoints: 0,
          isProfileMigrationCompleted: Number(loyalty.hasMoved(customerId)),
        },
        tiers: TIERS,
      },
    });
  });

  api.post('/loyalty/v1/loyalty_schemes/customer/:store/customers/:customer/transfer', (call) => {
    const { customer } = call.req.param();
    checkOwner(call, customer);
    loyalty.move(customer);
    return json<Outcome & ServerRecord>({ outcome: 'success', data: [] });
  });
}
