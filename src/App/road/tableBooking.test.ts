import {
  getTableReservationSlotsAction,
  postTableReservationAction,
} from '#/AppModules/TableReservationModule/TableReservationActions';
import { inTheUK } from '#/testing/links';
import { showTakeaway } from '#/testing/menus';
import { breakEveryRequest, type Leg } from '#/testing/road';
import { startApp } from '#/testing/startApp';
import { CUSTOMER_STORE_ID } from '../../../service/data/stores';

const DAY = '2026-06-08';

const bookLeg: Leg = {
  async start() {
    const app = inTheUK(await startApp({ flavour: 'customer' }));
    await showTakeaway(app, CUSTOMER_STORE_ID);
    return app;
  },
  async goOn({ store, pass }) {
    store.dispatch(getTableReservationSlotsAction(DAY));
    await pass(20_000);
    const [time] = store.getState().tableReservationState.timeSlots;
    if (!time) return;
    const guest = ['Ada', 'Marsh', DAY, time, '07400123456', 'ada@post.test', '', '2'] as const;
    store.dispatch(postTableReservationAction(...guest));
  },
  isThere: ({ store }) => store.getState().tableReservationState.tableReserved,
  says: ({ tableReservationState }) => tableReservationState.errorMsg,
};

breakEveryRequest(bookLeg, {
  requests: ['POST /consumer/table_booking/slots', 'POST /consumer/table_booking'],
  check({ service }) {
    expect(service.backEnd.bookings.all().length).toBeGreaterThan(0);
  },
});
