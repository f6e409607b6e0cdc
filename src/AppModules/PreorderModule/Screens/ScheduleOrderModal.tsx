/*
 * Asks the user when the order is wanted and passes the answer on. ScheduleOrder draws the heading
 * and the slots and reports through callbacks, so it can also stand outside a modal;
 * ScheduleOrderModal wraps it, dispatches the answer, closes and tracks the change. The selectors
 * at the top decide whether "now" can be offered and how long the lead time is, from the takeaway
 * in view or the event. The chosen slot itself lives in the store, not in these components.
 */
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { RootState } from '#/App/rootReducer';
import { setIsASAPSlot } from '#/AppModules/EventOrderModule/EventOrderActions';
import { selectSelectedEventType } from '#/AppModules/EventOrderModule/EventOrderSelectors';
import { isOrderNowEvent } from '#/AppModules/EventOrderModule/Utils/isOrderNowEvent';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleSafeGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { selectTimeZone } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectIsEventOrder } from '#/K3VBaseModule/Selectors/EventSelectors';
import { selectOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import {
  preOrderSelectDateOnly,
  selectStoreConfigResponse,
  selectStoreId,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { CloseButton } from '#/K3VBaseModule/UI/CustomUI/CloseButton/CloseButton';
import { usePageLock } from '#/K3VBaseModule/UI/CustomUI/K3VModalWrapper/usePageLock';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { ModalWrapper } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/ModalWrapper';
import { MODAL_TYPES } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/modalKinds';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { useLeadingPress } from '#/K3VBaseModule/Utils/useLeadingPress';
import { PreOrderSlots, type SlotAnswer } from '../Components/PreOrderSlots';
import { useScheduleOrderStyle } from '../Components/scheduleOrderStyle';
import { updateUserSelectedPreorderSlotAction } from '../PreorderActions';
import { selectHasSlot, selectUserSelectedPreorderSlot } from '../PreorderSelectors';
import { checkIsASAPPossible } from '../Utils/checkIsASAPPossible';
import { getScheduledWaitingTime } from '../Utils/leadTime';

const screenName = SCREEN_OPTIONS.SCHEDULE_ORDER.route_name;
const CLOSE_PAUSE = 1000;
/** Room for the three days side by side. */
const SITE_WIDTH = 480;

/** An event that isn't on yet has no "now". */
const selectKnowsNow = (state: RootState): boolean =>
  !selectIsEventOrder(state) || isOrderNowEvent(selectSelectedEventType(state));

/**
 * An event that is on offers "now" without asking the takeaway's configuration. An event that
 * isn't on yet falls through to the same check as an ordinary order.
 */
function selectIsImmediate(state: RootState): boolean {
  if (selectIsEventOrder(state) && selectKnowsNow(state)) return true;
  const storeConfig = selectStoreConfigResponse(state);
  return checkIsASAPPossible({ storeConfig, orderType: selectOrderType(state) });
}

/**
 * The order type is a parameter because the picker gets the lead times of both types, whichever
 * one is selected. The time zone is looked up with the takeaway's configuration.
 */
function selectLeadTime(state: RootState, orderType: string) {
  const storeConfig = selectStoreConfigResponse(state);
  const timeZone = selectTimeZone(state, storeConfig);
  return getScheduledWaitingTime({ orderType, timeZone, storeConfig });
}

interface ScheduleOrderProps {
  /**
   * Called with the picked value; null, or an answer without a value, stands for as soon as
   * possible.
   */
  readonly onAnswer: (answer: SlotAnswer) => void;
  /** Left out, there is no button to close. */
  readonly onClose?: () => void;
}

/** Asks when the order is wanted. A time, or a day where only that is asked for, is the answer. */
export function ScheduleOrder({ onAnswer, onClose }: ScheduleOrderProps) {
  const styles = useScheduleOrderStyle();
  const texts = useTexts();
  const isWide = useIsWide();
  const { bottom } = useSafeAreaInsets();
  const isDateOnly = useAppSelector(preOrderSelectDateOnly);
  const isImmediate = useAppSelector(selectIsImmediate);
  // Goes by the current order type. Without slots for it, the heading and the close button stand
  // alone and no picker is drawn.
  const hasSlots = useAppSelector((state) => selectHasSlot(state, selectOrderType(state)));
  const deliveryTime = useAppSelector((state) => selectLeadTime(state, ORDER_TYPE.DELIVERY));
  const collectionTime = useAppSelector((state) => selectLeadTime(state, ORDER_TYPE.COLLECTION));
  // A wide screen has one fixed style. A narrow one gets a sheet, made tall only when times are
  // listed too; with days alone the `false` in the array is ignored by React Native.
  const frame = isWide ? styles.wide : [styles.sheet, !isDateOnly && styles.tall];
  // An inset of 0 falls back to 16, so there is space at the bottom on devices without an inset:
  // 34 gives 34, 0 gives 16.
  return (
    <K3VView webID="schedule_modal" style={[frame, { paddingBottom: bottom || 16 }]}>
      <View style={styles.headerRow}>
        <K3VText
          screenName={screenName}
          id="schedule_header_text"
          role="heading"
          aria-level={2}
          style={styles.title}
        >
          {texts.WHEN_WOULD_YOU_LIKE_HAVE_YOUR_ORDER}
        </K3VText>
        {onClose && (
          <CloseButton
            screenName={screenName}
            id="close_icon"
            size={20}
            style={styles.closeButton}
            onPress={onClose}
          />
        )}
      </View>
      {hasSlots && (
        <PreOrderSlots
          onPress={onAnswer}
          isPreOrderSelectDateOnly={isDateOnly}
          {...{ isImmediate, collectionTime, deliveryTime }}
        />
      )}
    </K3VView>
  );
}

export default function ScheduleOrderModal({ navigation }: ScreenProps<'schedule_order_modal'>) {
  const texts = useTexts();
  const store = useAppStore();
  const isDateOnly = useAppSelector(preOrderSelectDateOnly);
  usePageLock(true);
  // The close button, the backdrop and a given answer share this one function, and with it one
  // pause.
  const close = useLeadingPress(() => void handleSafeGoBack(navigation), CLOSE_PAUSE);

  // The order of steps matters: the old slot and the takeaway are read first, then the change is
  // dispatched, then the modal closes and the event is tracked.
  function answer(slotData: SlotAnswer) {
    // Read from the store at the press instead of through a hook, so the answer works with the
    // state of that moment. It is a snapshot: the dispatches below don't change it.
    const state = store.getState();
    // Has to come before the dispatch, as the worker is given both the new answer and the slot it
    // replaces.
    const before = selectUserSelectedPreorderSlot(state);
    store.dispatch(updateUserSelectedPreorderSlotAction(slotData, before, selectStoreId(state)));
    // The check is also true for an order outside events, so the dispatch is skipped only for an
    // event that isn't on yet.
    if (selectKnowsNow(state)) store.dispatch(setIsASAPSlot(false));
    close();
    // An answer without a value is tracked as the ASAP order type, so the event has a value for
    // that choice too. The order type comes from the snapshot taken before the change.
    trackEvent(SEGMENT_EVENTS.PREORDER_SLOT_CHANGED, {
      selected: slotData?.value ?? ORDER_TYPE.ASAP,
      order_type: selectOrderType(state),
    });
  }

  // The smallest width is set on the web only, where three days are to fit side by side. A press
  // on the backdrop closes without an answer, so the slot stays as it was.
  return (
    <ModalWrapper
      webType={isDateOnly ? MODAL_TYPES.AUTO : MODAL_TYPES.WEB_MODAL_FIT_CONTENT}
      mobileType={MODAL_TYPES.BOTTOM_SHEET}
      smallestWidth={isWeb() ? SITE_WIDTH : undefined}
      customBackDropPress
      backDropPressAction={close}
      aria-label={texts.WHEN_WOULD_YOU_LIKE_HAVE_YOUR_ORDER}
    >
      <ScheduleOrder onAnswer={answer} onClose={close} />
    </ModalWrapper>
  );
}
