import { delay, fork, race, take } from 'typed-redux-saga';
import { constructTierBonuses } from '#/AppModules/LoyaltyModule/Utils/constructTierBonuses';
import { isAdvanceLoyaltySchemeForceMigration } from '#/AppModules/LoyaltyModule/Utils/loyaltyRules';
import { MENU_TYPE } from '#/AppModules/MenuModule/MenuActions';
import { selectMenuResponse } from '#/AppModules/MenuModule/MenuSelectors';
import { makeGetMenuApiCall } from '#/AppModules/MenuModule/Workers/makeGetMenuApiCall';
import type { LoyaltyScheme } from '#/AppModules/ProfileModule/ProfileModels';
import { ProfileNetwork } from '#/AppModules/ProfileModule/ProfileNetwork';
import {
  selectHasOldLoyaltyScheme,
  selectLoyaltyMember,
} from '#/AppModules/ProfileModule/Utils/selectLoyaltyMember';
import { makeLookupLoyaltyTransactionsCall } from '#/AppModules/ProfileModule/Workers/makeLookupLoyaltyTransactionsCall';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import {
  selectAdvanceLoyaltySchemeForceMigrationStatus,
  selectStoreConfigResponse,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { guarded } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isValidNumber } from '#/K3VBaseModule/Utils/Guards';
import type { lookupLoyaltyPointsAction } from '../BasketCheckoutActions';
import { BasketNetwork } from '../BasketNetwork';
import {
  lookupLoyaltyPointsSuccessAction,
  loyaltyPointsAdditionalDataAction,
  loyaltyPointsStatusAction,
} from '../BasketResultActions';
import { makeLoyaltyMigrationCall } from './makeLoyaltyMigrationCall';

function* lookUpOldScheme() {
  const answer = yield* apiCall(BasketNetwork.makeLookupLoyaltyPointsCall);
  if (answer) yield* put(lookupLoyaltyPointsSuccessAction(answer));
}

function* fetchScheme() {
  const member = yield* select(selectLoyaltyMember);
  if (!member) return undefined;
  return (yield* apiCall(ProfileNetwork.getFranchiseLoyaltyPointsNew, member))?.data;
}

/** Moves the points of the older scheme, once for each run. Tells whether it tried. */
function* moveOldPoints({ customerData }: LoyaltyScheme, mayForce: boolean) {
  const isForced = isAdvanceLoyaltySchemeForceMigration(
    yield* select(selectAdvanceLoyaltySchemeForceMigrationStatus),
  );
  const hasOldPoints = Number(customerData?.isProfileMigrationCompleted ?? 1) === 0;
  const store = yield* select(selectStoreConfigResponse);
  const customerId = customerData?.customerId;
  if (!isCustomerApp() || !customerId || !store?.id) return false;
  if (!hasOldPoints && !(isForced && mayForce)) return false;
  yield* makeLoyaltyMigrationCall(customerId, store.id, store.name, isForced);
  yield* fork(guarded, makeLookupLoyaltyTransactionsCall, { refresh: true });
  return true;
}

function* storeScheme({ globalConfig, customerData, tiers }: LoyaltyScheme) {
  const loyalty_point_available = customerData?.availablePoints;
  const available = loyalty_point_available ?? 0;
  if (isValidNumber(available)) {
    yield* put(
      loyaltyPointsStatusAction({
        message: LOCALIZATION_STRINGS.formatString(
          LOCALIZATION_STRINGS.POINTS_AVAILABLE,
          Number(available),
        ),
        loyalty_point_available: Number(available),
        status: globalConfig?.loyaltyStatus,
      }),
    );
  }
  const menu = yield* select(selectMenuResponse);
  yield* put(
    loyaltyPointsAdditionalDataAction({
      points: {
        redeemAt: globalConfig?.redeemAt,
        loyalty_point_available,
        spentPoints: customerData?.spentPoints ?? 0,
        pointsPerValueToRedeem: globalConfig?.pointsPerValueToRedeem,
        valuePerPoint: globalConfig?.valuePerPoint,
      },
      tiers: tiers?.map(({ tierName, rangeStartsFrom, rangeEndsAt, tierBonuses }) => ({
        tierName,
        rangeStartsFrom,
        rangeEndsAt,
        tierBonuses: constructTierBonuses(tierBonuses, menu),
      })),
    }),
  );
}

const LONGEST_MENU_WAIT = 3000;

/** The bonuses of the tiers name dishes. */
function* loadMenu() {
  const storeConfigResponse = yield* select(selectStoreConfigResponse);
  yield* makeGetMenuApiCall({ storeConfigResponse });
  // As a site opens it loads the menu too, and a later load takes this one's place.
  if (!(yield* select(selectMenuResponse)))
    yield* race({ menu: take(MENU_TYPE.GET_MENU_SUCCESS), late: delay(LONGEST_MENU_WAIT) });
}

function* lookUpNewScheme(mayForce: boolean) {
  if (isCustomerApp() && !(yield* select(selectMenuResponse))) yield* loadMenu();
  if (!(yield* select(selectLoyaltyMember))) return;
  const found = yield* fetchScheme();
  if (!found) {
    yield* put(loyaltyPointsAdditionalDataAction({}));
    return;
  }
  const hasMoved = yield* moveOldPoints(found, mayForce);
  yield* storeScheme((hasMoved ? yield* fetchScheme() : undefined) ?? found);
}

/**
 * Fetches the user's loyalty points. Only a direct call, without an action, moves points that have
 * moved before.
 */
export function* makeLookupLoyaltyPointsCall(
  action?: ReturnType<typeof lookupLoyaltyPointsAction>,
) {
  try {
    if (yield* select(selectHasOldLoyaltyScheme)) yield* lookUpOldScheme();
    else yield* lookUpNewScheme(!action);
  } catch (failure) {
    reportUnexpected(failure);
  }
}
