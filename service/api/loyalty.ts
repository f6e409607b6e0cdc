/*
 * Serves the points a customer can spend, the configuration of the newer scheme, and the step that
 * takes a customer over into it. Balances come from the purses in both schemes, while the loyalty
 * state is asked only who has moved, so the two report the same points. The calls that name a
 * customer go through checkOwner before they read or change anything.
 */
import type { LoyaltyPoints } from '#/AppModules/BasketModule/BasketModels';
import type { LoyaltyScheme } from '#/AppModules/ProfileModule/ProfileModels';
import type { Outcome, ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import { json } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import { POINTS_PER_UNIT, REDEEMABLE_FROM, WITHOUT_SCHEME } from '../data/loyalty.ts';
import { findStore } from '../data/stores.ts';
import type { Api, Call } from '../endpoints.ts';
import { invalid } from '../input.ts';
import { loyaltyTiers } from './loyaltyTiers.ts';

/** Points in both schemes: the newer one first has to take a customer over. */
export function addLoyaltyEndpoints(api: Api, { loyalty, menus, people, purses }: BackEnd) {
  /** Nobody sees or moves another's points; the apps say "null" while they don't know who it is. */
  function checkOwner(call: Call, customerId: string) {
    // A caller who is not known becomes the text "undefined" here, which equals no numeric id.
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
    // A call without this parameter is refused by checkOwner, since the text is then neither an id
    // nor "null".
    const customerId = call.req.query('customerId') ?? '';
    checkOwner(call, customerId);
    const { kind, id } = call.req.param();
    // Only the kind "customer" names a single takeaway. For another kind, such as a franchise, the
    // store stays undefined, no menu is looked up, and the tiers come without lists of dishes.
    const store = kind === 'customer' ? findStore(id) : undefined;
    return json<{ data: LoyaltyScheme }>({
      data: {
        globalConfig: {
          loyaltyStatus: WITHOUT_SCHEME.includes(Number(customerId)) ? 'DISABLED' : 'ENABLED',
          redeemAt: REDEEMABLE_FROM,
          pointsPerValueToRedeem: POINTS_PER_UNIT,
          valuePerPoint: 1,
        },
        customerData: {
          customerId,
          availablePoints: purses.points(Number(customerId)),
          spentPoints: purses.spentPoints(Number(customerId)),
          isProfileMigrationCompleted: Number(loyalty.hasMoved(customerId)),
        },
        tiers: loyaltyTiers(store && menus.of(store)),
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
