/*
 * Goes from a restaurant's list of events to the menu of one of them. The leg fetches the events,
 * picks 'Open Kitchen' with a table, and has confirmTime press the button on the real slot page
 * instead of dispatching an action. It has arrived once the menu screen is opened, and the check
 * then reads the chosen table and time from the store.
 */
import {
  getEventOrderInfo,
  selectedTableID,
  setEventDetails,
} from '#/AppModules/EventOrderModule/EventOrderActions';
import { getStoreConfig } from '#/K3VBaseModule/AppState/StartupActions';
import { UI_STATE_TYPES } from '#/K3VBaseModule/Constants/Constants';
import { act } from '#/testing/checkout';
import { drawInApp } from '#/testing/drawInApp';
import { inTheUK } from '#/testing/links';
import { breakEveryRequest, type Leg } from '#/testing/road';
import { type App, startApp } from '#/testing/startApp';

/** Confirms the first time that the event has left, on its page. */
async function confirmTime(app: App) {
  const { default: SlotSelection } = await import(
    '#/AppModules/EventOrderModule/Screens/SlotSelection'
  );
  const page = await drawInApp(app, <SlotSelection />);
  page.fireEvent.press(page.getByText('CONFIRM'));
  page.unmount();
  // The road lets time pass by itself.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
}

/** From the home of a restaurant with events to the menu of the one that is on. */
const eventLeg: Leg = {
  async start() {
    const settings = { 'takeaways.tavola.is_event_ordering_enabled': true };
    const app = inTheUK(await startApp({ flavour: 'customer', settings }));
    await app.signIn();
    await act(app, getStoreConfig());
    return app;
  },
  async goOn(app) {
    app.store.dispatch(getEventOrderInfo());
    await app.pass(20_000);
    const { eventOrderList } = app.store.getState().eventOrderState;
    const event = eventOrderList.find(({ name }) => name === 'Open Kitchen');
    // If the list hasn't come, there is no event to choose and goOn ends here. No menu is opened
    // then, so isThere doesn't hold on account of this try.
    if (!event) return;
    await act(app, setEventDetails(event.event_store_id, 'ORDER NOW'), selectedTableID(309, '12B'));
    await confirmTime(app);
  },
  isThere: (app) => app.opened().includes('menu_screen'),
  says: ({ eventOrderState }) => eventOrderState.loadState === UI_STATE_TYPES.FAILURE,
};

breakEveryRequest(eventLeg, {
  requests: ['GET /v2/consumer/preorderevent'],
  // The table must be exactly the 309 chosen in goOn, while of the time only its being a text is
  // checked, since the leg takes whichever slot the page offers first.
  check: ({ store }) =>
    expect(store.getState().eventOrderState).toMatchObject({
      selectedTableId: 309,
      selectedSlotTime: { slot: expect.any(String) },
    }),
});
