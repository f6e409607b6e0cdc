import { useState, useSyncExternalStore } from 'react';
import type { RootState } from '#/App/rootReducer';
import {
  selectRecentOrders,
  selectRecentTakeawayOrders,
} from '#/AppModules/MenuModule/MenuSelectors';
import { ORDER_STATUS } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import type { OrderRecord } from '#/AppModules/OrderManagementModule/OrderManagementModels';
import { selectUserID } from '#/AppModules/ProfileModule/ProfileSelectors';
import { showQuickReviewFeedbackAction } from '#/K3VBaseModule/AppState/StartupActions';
import {
  getCurrentPageFromNavigation,
  navigationRef,
} from '#/K3VBaseModule/Navigation/NavigationService';
import { showQuickReviewFeedbackRoutes } from '#/K3VBaseModule/Navigation/RouterConstants';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import { showCustomerReview } from '#/K3VBaseModule/Utils/Takeaways';
import { useLeadingPress } from '#/K3VBaseModule/Utils/useLeadingPress';
import { useTimer } from '#/K3VBaseModule/Utils/useTimer';
import { browserPage } from '#/platform/page/browserPage';
import { selectIsReviewPosting } from '../../ReviewSelectors';
import { isAskedAbout } from '../../Utils/reviewableOrders';

const CLOSE_PAUSE_MS = 1500;
const FORGET_AFTER_MS = 100;
const CHAT = SCREEN_OPTIONS.CHAT.route_name;

/** The customer's recent orders: of all takeaways, or else of the one that is open. */
export const selectOrderResponse = (state: RootState) =>
  [selectRecentOrders(state)?.data, selectRecentTakeawayOrders(state)].find((list) => list?.length);

const isFinished = (order: OrderRecord | undefined) =>
  Number(order?.status) >= Number(ORDER_STATUS.HIDDEN);

interface HeldOrder {
  readonly list?: readonly OrderRecord[];
  readonly order?: OrderRecord;
  /** Whose it is: somebody else may sign in before he has answered. */
  readonly userId?: ReturnType<typeof selectUserID>;
}

/** Each new list brings its newest order, once that is finished; nothing else brings one back. */
function useNewestOrder() {
  const userId = useAppSelector(selectUserID);
  const list = useAppSelector(selectOrderResponse);
  const [held, setHeld] = useState<HeldOrder>({});
  const newest = list?.[0];
  if (list !== held.list && isFinished(newest)) setHeld({ list, order: newest, userId });
  /** The order itself, so that a newer one stays. */
  const forget = (order: OrderRecord | undefined) =>
    setHeld((now) => (now.order === order ? { list: now.list } : now));
  return { order: isSameId(held.userId, userId) ? held.order : undefined, forget };
}

const onRouteChange = (listener: () => void) => navigationRef.addListener('state', listener);

function useIsAskingPlace(): boolean {
  const route = useSyncExternalStore(onRouteChange, getCurrentPageFromNavigation);
  return showQuickReviewFeedbackRoutes.includes(route) && !browserPage.path().includes(CHAT);
}

/** Whether the screen in front, and what lies over it, leave room for the question. */
function useIsWelcome(): boolean {
  const isAskingPlace = useIsAskingPlace();
  const isFree = useAppSelector(
    (state) =>
      selectHasUserLoggedIn(state) &&
      !state.orderManagementState.showCancelPopup &&
      !state.uiState.isShowingSplashScreen &&
      !state.uiState.isShowingUpdateDialog &&
      showCustomerReview(selectStoreConfigResponse(state)?.feedback),
  );
  return isAskingPlace && isFree;
}

/** The order that the popup asks about, while it may ask. */
export function useReviewOrder() {
  const dispatch = useAppDispatch();
  const { order, forget } = useNewestOrder();
  const isWelcome = useIsWelcome();
  // A list that overtakes the review doesn't know of it yet.
  const isPosting = useAppSelector((state) => selectIsReviewPosting(state, order?.id));
  const closing = useTimer();

  const closePopUp = useLeadingPress(() => {
    closing.start(FORGET_AFTER_MS, () => {
      forget(order);
      dispatch(showQuickReviewFeedbackAction(false));
    });
  }, CLOSE_PAUSE_MS);

  // The list may be older than the review, or the flag that of another list.
  const isAsked = isWelcome && order && !isPosting && isAskedAbout(order);
  return { order: isAsked ? order : undefined, forget, closePopUp };
}
