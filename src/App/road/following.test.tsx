import { drawInApp, inFront } from '#/testing/drawInApp';
import { inTheUK } from '#/testing/links';
import { placeOrder } from '#/testing/orders';
import { breakEveryRequest, type Leg } from '#/testing/road';
import { type App, startApp } from '#/testing/startApp';
import { textsOf } from '#/testing/textsOf';

// No native player runs here, and no picture loads.
jest.mock('#/platform/ui/animation', () => ({ Animation: () => null }));
jest.mock('#/platform/ui/picture', () => ({
  ...jest.requireActual('#/platform/ui/picture'),
  measurePicture: () => new Promise(() => {}),
}));

const ORDER = 770001;
let says = () => '';

/** Opens the page of the order, as its link does, and leaves the one that was open. */
async function open(app: App) {
  const { default: OrderStatus } = await import(
    '#/AppModules/OrderManagementModule/Screens/OrderStatus/OrderStatus'
  );
  const route = { key: 'page', name: 'order_tracking', params: { orderId: ORDER } } as const;
  const page = await drawInApp(app, <OrderStatus navigation={inFront} route={route} />);
  // The road lets time pass by itself.
  Object.assign(globalThis, { IS_REACT_ACT_ENVIRONMENT: false });
  says = () => textsOf(page.toJSON()).join(' ');
}

const followLeg: Leg = {
  async start() {
    says = () => '';
    const app = inTheUK(await startApp());
    await app.signIn();
    placeOrder(app, ORDER);
    app.service.backEnd.desk.hold(ORDER);
    const { OrderStatusLazyWrapper } = await import('#/Navigation/LazyScreens');
    await app.load(OrderStatusLazyWrapper);
    // By then the device holds the account.
    await app.pass(2000);
    return app;
  },
  goOn: open,
  isThere: () => says().includes(`Order ID: ${ORDER}`),
};

breakEveryRequest(followLeg, {
  requests: ['GET /consumer/orders/*', 'GET /consumer/orders/*/receipt'],
  check() {},
});
