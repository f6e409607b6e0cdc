import { updateBasketAction } from '#/AppModules/BasketModule/BasketActions';
import { basketUnavailableStatusAction } from '#/AppModules/BasketModule/BasketChangeActions';
import { BASKET_UPDATE_TYPE } from '#/AppModules/BasketModule/BasketConstants';
import { selectUnavailable } from '#/AppModules/BasketModule/Utils/selectUnavailable';
import { selectMenuResponse } from '#/AppModules/MenuModule/MenuSelectors';
import { selectIsMenuDue } from '#/AppModules/MenuModule/Utils/menuVersion';
import { unreadableAnswer } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { reportUnexpected } from '#/K3VBaseModule/Network/reportUnexpected';
import { usableRecord } from '#/K3VBaseModule/Network/usableRecord';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { callLate } from '#/K3VBaseModule/Store/beside';
import { put, select } from '#/K3VBaseModule/Store/effects';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import { appBase } from '../AppNetwork';
import { isForThisSite, storeConfiguration } from './storeConfiguration';

/** On the way to paying: is the takeaway's menu still the one that the basket was filled from? */
export function* getStoreAndSyncLatestMenu() {
  try {
    const fetched = usableRecord(yield* apiCall(appBase.makeStoreConfigCall));
    const held = yield* select(selectStoreConfigResponse);
    if (!fetched || !held) throw unreadableAnswer();
    // The user may have turned to another takeaway meanwhile.
    if (!isForThisSite(fetched) || !isSameId(fetched.id, held.id)) return;

    const current = yield* storeConfiguration(fetched);
    // The menu is checked against the new version: the old one would bring the old menu back.
    const hasMenu = Boolean(yield* select(selectMenuResponse));
    const isChanged =
      current.syncMenu !== held.syncMenu || (hasMenu && (yield* select(selectIsMenuDue, current)));
    if (isChanged)
      yield* callLate(
        () => import('#/AppModules/MenuModule/Workers/makeGetMenuApiCall'),
        'makeGetMenuApiCall',
        { storeConfigResponse: current, validateCart: true },
      );
    else if (hasMenu)
      yield* callLate(
        () => import('#/AppModules/PreorderModule/Workers/showMenuForSlot'),
        'checkBasketForNow',
      );
    const unavailable = yield* select(selectUnavailable);
    yield* put(basketUnavailableStatusAction(unavailable));
    // Prices may have changed too. With dishes missing, the user's answer brings the new ones.
    if (isChanged && !unavailable) yield* put(updateBasketAction(BASKET_UPDATE_TYPE.VIEW));
  } catch (failure) {
    reportUnexpected(failure);
    console.error('GET_STORE_AND_SYNC_MENU_FAILED', failure);
  }
}
