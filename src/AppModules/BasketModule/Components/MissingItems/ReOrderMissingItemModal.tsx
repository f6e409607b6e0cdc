/*
 * Shows what keeps an earlier order from being placed again and carries out the answer. Four flags
 * of orderManagementState open a dialog each: some dishes missing, all missing, takeaway closed,
 * order type not offered. A fifth has no dialog and makes an effect delete the present cart,
 * handing over the details of the order. Handlers look at their flag in the store before they run,
 * and refusals share cancelReOrder. While the page that asks where to deliver is current, nothing
 * is drawn and no cart is deleted.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { getMinOrderQtyMissingItems } from '#/AppModules/OrderManagementModule/OrderManagementSelectors';
import { VIEW_ID } from '#/AppModules/OrderManagementModule/OrderManagementViewIds';
import {
  acceptPartialOrderAction,
  giveUpReOrderAction,
  prepareForReOrderAction,
  showBasketReplaceModelAction,
  showSwitchOrderTypeModalAction,
} from '#/AppModules/OrderManagementModule/ReOrderActions';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { getCurrentPageFromNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import type { ParamsOf } from '#/K3VBaseModule/Navigation/RouteTypes';
import { selectBasketStoreID } from '#/K3VBaseModule/Selectors/SliceSelectors';
import {
  selectIsStoreAccessible,
  selectStoreConfigResponse,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { K3VModal } from '#/K3VBaseModule/UI/CustomUI/K3VModal/K3VModal';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { useTimer } from '#/K3VBaseModule/Utils/useTimer';
import { deleteCartAction } from '../../BasketActions';
import { createCustomClosedMessage } from '../../Utils/closedTexts';
import { cancelReOrder, switchOrderType } from './answerReOrder';
import { MissingNames } from './MissingNames';

interface ReOrderMissingItemModalProps {
  /** The order that is placed again. */
  readonly reOrder: NonNullable<ParamsOf<'basket'>['reOrderActionParams']>;
  /** The customer's instructions, as they are on the screen. */
  readonly notes: string;
  /** Opens the takeaway's menu. */
  readonly goToOrderNowpage: () => void;
}

type Flag =
  | 'showOneOfItemMissingModal'
  | 'showAllItemsMissingModal'
  | 'showTakeawayClosedModal'
  | 'showSwitchOrderTypeModal'
  | 'showReplaceBasketModal';

/** The dialog with the question has left the screen by then. */
const RETRY_DELAY = 700;
const { DELIVERY, COLLECTION } = ORDER_TYPE;

/** What stands in the way of placing an order again, and what to do about it. */
export function ReOrderMissingItemModal({
  reOrder,
  notes,
  goToOrderNowpage,
}: ReOrderMissingItemModalProps) {
  const texts = useTexts();
  const store = useAppStore();
  const screen = useNavigation();
  const isWide = useIsWide();
  const { dispatch, getState } = store;
  const { orderId, storeID, navigation, sending } = reOrder;
  const flags = useAppSelector((state) => state.orderManagementState);
  const names = useAppSelector(getMinOrderQtyMissingItems);
  const takeaway = useAppSelector(selectStoreConfigResponse);
  const isStoreAccessible = useAppSelector(selectIsStoreAccessible);
  const retry = useTimer();

  // The focus changes as that screen comes and goes.
  useIsFocused();
  const isAskingWhere = getCurrentPageFromNavigation() === 'basket_location_request_modal';
  // As an effect event it reads the latest `reOrder` without being a dependency, so new props
  // alone don't delete a cart again.
  const replace = useEffectEvent(() => {
    // Lowering the flag turns isReplacing false, which lets a later request start the effect anew.
    dispatch(showBasketReplaceModelAction(false));
    // Read from the store at this moment, before the deletion below can take the basket and its
    // takeaway away.
    const basketStoreID = selectBasketStoreID(getState());
    const again = { orderId, storeID, navigation, sending, isFromReOrder: true, basketStoreID };
    dispatch(deleteCartAction(again));
  });
  // A request raised while the user is asked for the place isn't lost: the flag stays up, and
  // isReplacing turns true with the first redraw after that page has gone.
  const isReplacing = flags.showReplaceBasketModal && !isAskingWhere;
  useEffect(() => {
    if (isReplacing) replace();
  }, [isReplacing]);
  // Stands below all the hooks, since React needs the same hooks on each draw, and an earlier
  // return would skip some.
  if (isAskingWhere) return null;

  /** One answer for each question: the buttons are still there while the dialog leaves. */
  const answer = (flag: Flag, run: () => void) => () => {
    // Asks the store and not `flags`, which a dialog already drawn keeps from its last draw. A
    // second press is stopped once the first run has lowered the flag.
    if (getState().orderManagementState[flag]) run();
  };
  const leave = (flag: Flag) => answer(flag, () => cancelReOrder(store, screen));
  const giveUp = leave('showAllItemsMissingModal');
  const decline = leave('showOneOfItemMissingModal');
  const leaveClosed = leave('showTakeawayClosedModal');
  const keepType = leave('showSwitchOrderTypeModal');
  const openMenu = answer('showSwitchOrderTypeModal', () => {
    // It takes this page's place. Its takeaway is known only until the basket from before is back.
    goToOrderNowpage();
    dispatch(giveUpReOrderAction());
  });
  // Whatever isn't collection counts as delivery, both in the text and in the choice of the other
  // type.
  const wasCollected = sending === COLLECTION;
  // For an order sent as collection this selects delivery, lowers the flag, which closes the
  // dialog and blocks a second press, and 700 ms later prepares the same order again with
  // delivery. The new type is passed on explicitly, as `sending` still holds the old one.
  const takeOtherType = answer('showSwitchOrderTypeModal', () => {
    const orderType = wasCollected ? DELIVERY : COLLECTION;
    switchOrderType(store, orderType);
    dispatch(showSwitchOrderTypeModalAction(false));
    retry.start(RETRY_DELAY, () =>
      dispatch(prepareForReOrderAction(orderId, storeID, navigation, orderType)),
    );
  });

  const dialog = { screenName: 'basket', descriptionId: VIEW_ID.REORDER_DESC_TXT };
  // The description goes in twice: as the dialog's own text and as the message of the custom view,
  // which adds the names.
  const listing = (description: string) => ({
    ...dialog,
    title: texts.HEY_THERE.toUpperCase(),
    description,
    customView: () => <MissingNames message={description} names={names} />,
  });
  // Names decide the wording for both missing dialogs. With ['Coleslaw'] the text is about the
  // minimum quantity and the list has one line; with none it is the general text without a list.
  const isBelowMinimum = names.length > 0;
  const oldType = wasCollected ? texts.COLLECTION : texts.DELIVERY;
  const notOffered = texts.formatString(
    texts.ORDER_TYPE_NOT_AVAILABLE,
    oldType.toLocaleLowerCase(),
  );
  // In the dialogs for missing dishes and the closed takeaway, closing means the same as refusing.
  // In the last one they differ: a close request cancels and goes through cancelReOrder, while
  // CANCEL opens the takeaway's menu.
  return (
    <>
      <K3VModal
        {...listing(
          isBelowMinimum ? texts.MIN_ORDER_QTY_SOME_ITEMS_MISSING : texts.SOME_ITEMS_MISSING,
        )}
        isVisible={Boolean(flags.showOneOfItemMissingModal)}
        requestClose={decline}
        positiveButtonText={texts.YES}
        positiveButtonClicked={answer('showOneOfItemMissingModal', () =>
          dispatch(acceptPartialOrderAction(notes, isWide)),
        )}
        negativeButtonText={texts.NO}
        negativeButtonClicked={decline}
      />
      <K3VModal
        {...listing(
          isBelowMinimum ? texts.MIN_ORDER_QTY_ALL_ITEMS_MISSING : texts.ALL_ITEMS_MISSING,
        )}
        isVisible={Boolean(flags.showAllItemsMissingModal)}
        requestClose={giveUp}
        positiveButtonText={texts.OK}
        positiveButtonClicked={giveUp}
      />
      <K3VModal
        {...dialog}
        isVisible={flags.showTakeawayClosedModal}
        description={createCustomClosedMessage({ ...takeaway, isStoreAccessible })}
        requestClose={leaveClosed}
        positiveButtonText={texts.OK}
        positiveButtonClicked={leaveClosed}
      />
      <K3VModal
        {...dialog}
        isVisible={flags.showSwitchOrderTypeModal}
        description={`${notOffered}\n${texts.SWITCH_ORDER_TYPE}`}
        requestClose={keepType}
        positiveButtonText={texts.OK}
        positiveButtonClicked={takeOtherType}
        negativeButtonText={texts.CANCEL}
        negativeButtonClicked={openMenu}
      />
    </>
  );
}
