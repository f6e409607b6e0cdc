/*
 * Decides whether an order can be placed again before anything is copied. check turns away a
 * blocked takeaway first, then points requests at the order's takeaway and loads its
 * configuration, menu and slots into the store. findObstacle judges from that state, so it must
 * run after the loading. The result is a modal for a closed takeaway, a modal for switching the
 * order type, or the call that fills the basket.
 */
import { delay } from 'typed-redux-saga';
import type { RootState } from '#/App/rootReducer';
import { setICPaymentSelectedAction } from '#/AppModules/BasketModule/BasketCheckoutActions';
import { persistOrderTypeAction } from '#/AppModules/BasketModule/BasketResultActions';
import { makeGetMenuApiCall } from '#/AppModules/MenuModule/Workers/makeGetMenuApiCall';
import { resetPreorderSlot } from '#/AppModules/PreorderModule/PreorderActions';
import { selectNextAvailableDaysSlots } from '#/AppModules/PreorderModule/PreorderSelectors';
import { isPreorderAvailable } from '#/AppModules/PreorderModule/Utils/isPreorderAvailable';
import { getPreorderSlotFromAPI } from '#/AppModules/PreorderModule/Workers/getPreorderSlotFromAPI';
import { appBase } from '#/AppModules/StartupModule/AppNetwork';
import {
  isForThisSite,
  storeConfiguration,
} from '#/AppModules/StartupModule/Workers/storeConfiguration';
import { dispatch as moveTo } from '#/K3VBaseModule/Navigation/NavigationService';
import { unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { usableRecord } from '#/K3VBaseModule/Network/usableRecord';
import { selectResetSlotOnTASwitch } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { selectSelectedEventOrderFlow } from '#/K3VBaseModule/Selectors/EventSelectors';
import {
  isCollectionAvailableSelector,
  isDeliveryAvailableSelector,
} from '#/K3VBaseModule/Selectors/StoreAvailabilitySelectors';
import { selectIsStoreAccessible } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { besideLate } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { showInformationAlert } from '#/K3VBaseModule/Utils/informationAlert';
import { updateStoreID } from '#/YumviaApp/TakeawayListModule/Workers/updateStoreID';
import { ORDER_TYPE } from '../../OrderManagementConstants';
import { updateReorderStoreConfigAction } from '../../OrderResultActions';
import {
  disableReorderButtonAction,
  giveUpReOrderAction,
  type reOrderAction,
  showSwitchOrderTypeModalAction,
  showTakeawayClosedModal,
} from '../../ReOrderActions';
import { selectBlockedMessage, selectIsBlocked } from './blocked';
import { makeReOrderCall } from './makeReOrderCall';
import { whileWanted } from './whileWanted';

type ReOrder = ReturnType<typeof reOrderAction>;

/** The takeaway as it is today, with its menu and its slots. */
function* loadTakeaway() {
  // The call names no takeaway: it goes to the one that updateStoreID has set, which is why check
  // does that first.
  const store = usableRecord(yield* apiCall(appBase.makeStoreConfigCall));
  if (!store) throw unreadableAnswer();
  // An event's time is no takeaway's, and nothing would choose it again.
  const isEvent = yield* select(selectSelectedEventOrderFlow);
  if (!isEvent && (yield* select(selectResetSlotOnTASwitch))) yield* put(resetPreorderSlot(true));
  // For a configuration that isn't for this site nothing is stored here, and takeNewBasket then
  // falls back on the takeaway that is shown.
  if (isForThisSite(store)) {
    yield* besideLate(
      () => import('#/AppModules/StartupModule/Workers/logStoreConfigResponse'),
      'logStoreConfigResponse',
    );
    // Kept apart from the configuration of the shown takeaway until takeNewBasket makes it the
    // current one, so giving up before that leaves the shown one in place.
    yield* put(updateReorderStoreConfigAction(yield* storeConfiguration(store)));
  }
  // The menu's version is read from the stored configuration.
  yield* makeGetMenuApiCall({ storeConfigResponse: store });
  // findObstacle reads slots from the store to see whether the order can be served later.
  yield* getPreorderSlotFromAPI({ storeConfigId: { storeId: store.id, host: store.host } });
}

/** What keeps the takeaway from taking an order of the type. */
function findObstacle(state: RootState, orderType: string | undefined) {
  // Whatever isn't delivery, a missing type included, is judged by collection.
  const isDelivery = orderType === ORDER_TYPE.DELIVERY;
  const delivers = isDeliveryAvailableSelector(state);
  const hasCollection = isCollectionAvailableSelector(state);
  const isServedNow = isDelivery ? delivers : hasCollection;
  const nextNearBySlot = selectNextAvailableDaysSlots(state);
  const isServedLater = isPreorderAvailable({ orderType, nextNearBySlot });
  const other = isDelivery ? ORDER_TYPE.COLLECTION : ORDER_TYPE.DELIVERY;
  // Counts both order types, now or later. Take a delivery order where only collection is offered
  // now: isOpen is true, but isServedNow and isServedLater are false, so the result is 'otherType'
  // and not 'closed'.
  const isOpen =
    delivers ||
    hasCollection ||
    isServedLater ||
    isPreorderAvailable({ orderType: other, nextNearBySlot });
  // A takeaway that isn't accessible counts as closed even when it serves the order type.
  if (!isOpen || !selectIsStoreAccessible(state)) return 'closed';
  return isServedNow || isServedLater ? undefined : 'otherType';
}

function* check(action: ReOrder) {
  const { storeID, sending } = action;
  // The press that starts it has more to change.
  yield* delay(0);
  // Comes before the first change and the first request, so a blocked takeaway leaves the current
  // one selected.
  if (yield* select(selectIsBlocked, storeID)) {
    const message = yield* select(selectBlockedMessage, storeID);
    moveTo(showInformationAlert('', message));
    yield* put(giveUpReOrderAction());
    return;
  }
  // Without an id the requests stay with the takeaway that is already set.
  if (isValidElement(storeID)) yield* updateStoreID({ storeID });
  yield* put(setICPaymentSelectedAction(false));
  // makeReOrderCall enables the button again when it is through.
  yield* put(disableReorderButtonAction(true));
  yield* loadTakeaway();

  const obstacle = yield* select(findObstacle, sending);
  if (obstacle === 'closed') yield* put(showTakeawayClosedModal(true));
  else if (obstacle === 'otherType') yield* put(showSwitchOrderTypeModalAction(true));
  else {
    // Stored only once the type is known to be served; a missing type is stored as null.
    yield* put(persistOrderTypeAction(sending ?? null));
    // Called directly, because check already runs inside whileWanted. prePareForReOrder adds that
    // wrapper for those who start at this step.
    yield* makeReOrderCall(action);
  }
}

/** Checks whether the takeaway takes the order today, and fills the basket with it. */
export function* initiateReOrder(action: ReOrder) {
  yield* whileWanted(check, action);
}
