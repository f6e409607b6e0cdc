import {
  makeGetOrderListAction,
  updateReviewActionLocally,
} from '#/AppModules/OrderManagementModule/OrderManagementActions';
import { postReviewAction } from '#/AppModules/ReviewModule/ReviewActions';
import { act } from '#/testing/checkout';
import { inTheUK } from '#/testing/links';
import { breakEveryRequest, type Leg } from '#/testing/road';
import { type App, startApp } from '#/testing/startApp';
import { V3_STORE_ID } from '../../../service/data/storesAllNight';

const UNRATED = 880010;
const RATING = { order_info_id: UNRATED, order_review: 4, message: 'Crisp.' };

const shownReview = ({ store }: App) =>
  store.getState().orderManagementState.orderListObject?.[UNRATED]?.review;
const keptReview = ({ service }: App) => service.backEnd.orders.placed(UNRATED)?.review;

const rateLeg: Leg = {
  async start() {
    const app = inTheUK(await startApp());
    await app.signIn();
    await act(app, makeGetOrderListAction());
    return app;
  },
  goOn({ store }) {
    store.dispatch(postReviewAction(RATING, V3_STORE_ID));
    store.dispatch(updateReviewActionLocally(RATING, V3_STORE_ID));
  },
  isThere: (app) => Number(keptReview(app)?.value) === 4 && Number(shownReview(app)?.value) === 4,
};

breakEveryRequest(rateLeg, {
  requests: ['POST /consumer/v2/review', 'GET /consumer/orders'],
  check: (app) => expect(shownReview(app)).toMatchObject({ message: RATING.message }),
});
