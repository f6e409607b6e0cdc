import type { RootState } from '#/App/rootReducer';
import type { AddressState } from '#/AppModules/AddressModule/AddressModels';
import { getselectedDineInTableId } from '#/AppModules/DineInModule/DineInSelectors';
import type { GiftCardState } from '#/AppModules/GiftCardModule/GiftCardModels';
import { selectUserID } from '#/AppModules/ProfileModule/ProfileSelectors';
import type { AppState } from '#/K3VBaseModule/AppState/AppModels';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { selectCountryId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { isArrayNonEmpty } from '#/K3VBaseModule/Utils/Guards';
import { isDeepEqual } from '#/K3VBaseModule/Utils/records';
import type { BasketState } from '../BasketState';
import { AT_REST } from '../Utils/atRest';
import { typeOfGroup } from '../Utils/isDelivery';

/** Where its dishes can be had: in one country, and at a table only there. */
const selectPlace = (state: RootState) => ({
  countryId: selectCountryId(state),
  tableId: state.dineInState.showDineIn ? (getselectedDineInTableId(state) ?? null) : null,
});

type Place = ReturnType<typeof selectPlace>;

/** The basket of a customer whose session has ended, until he signs in again. */
export interface WaitingBasket {
  /** Nobody else gets it. */
  readonly ownerId: LooseNumber;
  readonly place: Place;
  /** The basket, and what it goes by in other slices. */
  readonly slices: {
    readonly basketState: BasketState;
    readonly appState: Pick<AppState, 'prevStoreConfigResponse'>;
    readonly addressState: Pick<AddressState, 'selectedOrderType'>;
    readonly giftCardstate: GiftCardState;
  };
}

/** The payment and the account went with the session. */
const OF_SESSION = {
  showOrderProcessingLoader: false,
  inValidCvvErrorMsg: null,
  newCardUrl: null,
  user_selected_card: null,
  lookupLoyaltyPointsResponse: null,
  loyaltyTransactions: null,
  loyaltyPointDetails: {},
  loyaltyPointsAdditionalData: {},
} satisfies Partial<BasketState>;

const isOrder = ({ cartItems, groupOrdering }: BasketState) =>
  groupOrdering || isArrayNonEmpty(cartItems);

/** A sign-out has reset the order type that the user sees, but not what the basket notes of it. */
function typeOf({ groupParticipant, groupOrderData, move, orderType }: BasketState) {
  if (groupParticipant && groupOrderData) return typeOfGroup(groupOrderData);
  if (move.at === 'rest') return orderType ?? null;
  // A change that is under way goes on.
  return move.at === 'asked' ? move.to : move.to.orderType;
}

/** What waits once this session has ended. */
export function selectBasketToKeep(state: RootState): WaitingBasket | null {
  const ownerId = selectUserID(state);
  if (!ownerId) return state.waitingBasketState.basket;
  // While an order is placed again, the basket from before is still the user's.
  const held = { ...state, ...state.orderManagementState.earlierBasket };
  const { appState, giftCardstate } = held;
  const basketState = {
    ...held.basketState,
    ...AT_REST,
    ...OF_SESSION,
    // A phone forgets with its launch that its user has joined.
    groupParticipant: held.basketState.groupOrderParticipantBasket,
  };
  if (!basketState.createBasketResponse?.resource_id || !isOrder(basketState)) return null;
  return {
    ownerId,
    place: selectPlace(state),
    slices: {
      basketState,
      appState: { prevStoreConfigResponse: appState.prevStoreConfigResponse },
      addressState: { selectedOrderType: typeOf(basketState) },
      giftCardstate,
    },
  };
}

/** Whether the waiting basket can take its place again: the one that was begun since is newer. */
export const selectHasRoomFor = (state: RootState, { place }: WaitingBasket): boolean =>
  !isOrder(state.basketState) && isDeepEqual(place, selectPlace(state));
