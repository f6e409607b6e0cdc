/*
 * Orders an earlier dinner once more. The customer is signed in and his addresses are asked for
 * before the reorder is dispatched; the leg has arrived when the basket is filled and the reorder
 * has let go of the earlier one.
 */
import { getAddressAction } from '#/AppModules/AddressModule/AddressActions';
import { reOrderAction } from '#/AppModules/OrderManagementModule/ReOrderActions';
import { act } from '#/testing/checkout';
import { inTheUK } from '#/testing/links';
import { DINNER } from '#/testing/orders';
import { breakEveryRequest, type Leg } from '#/testing/road';
import { startApp } from '#/testing/startApp';
import { V3_STORE_ID } from '../../../service/data/storesAllNight';

const againLeg: Leg = {
  async start() {
    const app = inTheUK(await startApp());
    await app.signIn();
    await act(app, getAddressAction());
    return app;
  },
  goOn: ({ store }) => void store.dispatch(reOrderAction(DINNER, V3_STORE_ID, 'to')),
  isThere({ store }) {
    const { basketState, orderManagementState } = store.getState();
    // Lines in the basket aren't enough. While earlierBasket is still set, the lines don't count
    // as the outcome of the reorder.
    return (
      Boolean(basketState.viewBasketResponse?.item?.length) && !orderManagementState.earlierBasket
    );
  },
};

breakEveryRequest(againLeg, {
  requests: [
    'POST /consumer/reorder/*',
    'GET /consumer/store',
    'GET /consumer/store/*/menu/yumvia/v3/friday.json',
    'GET /consumer/store/*/addons/v3/all.json',
    'GET /files.yumvia.test/lookup/slots/production/*.json',
    'GET /consumer/wallet/provider',
    'GET /consumer/profile',
    'POST /consumer/lookup/account/verify',
    'PUT /consumer/cart/*',
  ],
  check() {},
});
