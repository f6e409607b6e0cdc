/*
 * Shows the takeaway's events as cards and starts an order for the one that is pressed. The list
 * comes from the store; while it is empty, NoEvents stands in its place, asks for it where needed
 * and offers another try after a failure. Pressing a card clears what belonged to a different
 * event, sends the new one with its kind and moves on to the tables. The kind is worked out from
 * the record when its row is drawn.
 */
import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { Animated, FlatList, View } from 'react-native';
import { resetBasket } from '#/AppModules/BasketModule/BasketActions';
import { tellOfLeftBasket } from '#/AppModules/BasketModule/Utils/leftBasket';
import { UI_STATE_TYPES } from '#/K3VBaseModule/Constants/Constants';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { selectSelectedEventId } from '#/K3VBaseModule/Selectors/EventSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppDispatch, useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { K3VFastImage } from '#/K3VBaseModule/UI/CustomUI/K3VFastImage/K3VFastImage';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { FailedView } from '#/K3VBaseModule/UI/CustomUI/Screen/FailedView';
import { Spinner } from '#/K3VBaseModule/UI/CustomUI/Spinner/Spinner';
import { useGlideIn } from '#/K3VBaseModule/UI/Theme/useGlideIn';
import { boolValue } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { EventCard } from '../Components/EventCard';
import { EventOrderBackground } from '../Components/EventOrderBackground';
import {
  getEventOrderInfo,
  isEventTableFromBasketFlag,
  resetEventIds,
  setEventDetails,
} from '../EventOrderActions';
import { EVENT_TYPE, type EventType, SCREEN_NAME, VIEW_ID } from '../EventOrderConstants';
import type { EventRecord } from '../EventOrderModels';
import { selectEventOrderList } from '../EventOrderSelectors';
import { useEventOrderStyle } from '../Styles/eventOrderStyle';
import { getEventOrderType } from '../Utils/getEventOrderType';

const screenName = SCREEN_NAME.EVENT_ORDER;

function TakeawayLogo() {
  const styles = useEventOrderStyle();
  // Nullish until the configuration has loaded, hence the optional chains below; the logo's fixed
  // size holds its place meanwhile.
  const store = useAppSelector(selectStoreConfigResponse);
  return (
    <K3VView
      screenName={screenName}
      id={VIEW_ID.LOGO_VIEW}
      role="heading"
      aria-level={1}
      style={styles.logoView}
    >
      <K3VFastImage
        screenName={screenName}
        id={VIEW_ID.TA_LOGO}
        source={{ uri: isWeb() ? store?.website_logo_url : store?.logo_url }}
        resizeMode="contain"
        aria-label={store?.name}
        style={styles.logo}
      />
    </K3VView>
  );
}

/** In place of events: they are on their way, or can be asked for again. */
function NoEvents() {
  const styles = useEventOrderStyle();
  const dispatch = useAppDispatch();
  const loadState = useAppSelector(({ eventOrderState }) => eventOrderState.loadState);
  const store = useAppSelector(selectStoreConfigResponse);
  // A link asks for them as soon as it knows the takeaway.
  const isAwaited = !store || boolValue(store.is_event_ordering_enabled);
  // True once the takeaway is known to take event orders but loadState stands at INITIAL, as
  // RESET_EVENT_ORDER_DETAILS leaves it. Any other loadState makes it false, which keeps the
  // effect from asking again.
  const isForgotten = loadState === UI_STATE_TYPES.INITIAL && Boolean(store) && isAwaited;
  // A stack navigator keeps covered pages mounted. Without the focus, a reset made on a later page
  // would load the list while this one is hidden.
  const isFocused = useIsFocused();
  // Who left his event has left the list too, and may come back to this page.
  useEffect(() => {
    if (isForgotten && isFocused) dispatch(getEventOrderInfo());
  }, [isForgotten, isFocused, dispatch]);
  // INITIAL counts as loading only while events are expected. With event ordering switched off
  // this component doesn't ask for them, and the spinner would have nothing to wait for.
  const isLoading =
    loadState === UI_STATE_TYPES.LOADING || (loadState === UI_STATE_TYPES.INITIAL && isAwaited);
  // A finished load without events draws nothing, nor does a takeaway without event ordering.
  if (!isLoading && loadState !== UI_STATE_TYPES.FAILURE) return null;
  return (
    <View style={styles.choiceCard}>
      {isLoading ? (
        <Spinner size="large" />
      ) : (
        <FailedView onRetry={() => dispatch(getEventOrderInfo())} />
      )}
    </View>
  );
}

/** The takeaway's events. One is chosen here, then a table and a time. */
export default function EventOrder() {
  const styles = useEventOrderStyle();
  const store = useAppStore();
  const { dispatch } = store;
  const events = useAppSelector(selectEventOrderList);
  // They grow when the page opens.
  const scale = useGlideIn(0.5, 1, 300);

  // Reads the chosen event from the store at the press, not at the render, so the callback needn't
  // change with the choice and can't compare with an old one.
  const choose = useCallback(
    (event: EventRecord, kind: EventType) => {
      // Choosing the same event again keeps its basket, table and slot. With event 7 chosen,
      // pressing 7 skips this block and pressing 9 runs it.
      if (event.event_store_id !== selectSelectedEventId(store.getState())) {
        // Comes before the resets, since it is given the state in which the old event and its
        // basket still stand.
        tellOfLeftBasket(store.getState());
        dispatch(resetEventIds());
        dispatch(resetBasket());
      }
      // Names the event by event_store_id, the id compared above; the list's keys use id instead.
      dispatch(setEventDetails(event.event_store_id, kind));
      // A slot may be left from the same event. With the flag still set, the table page would then
      // go back instead of on to the slots.
      dispatch(isEventTableFromBasketFlag(false));
      handleNavigation('table_selection');
    },
    [dispatch, store],
  );

  return (
    <EventOrderBackground screenName={screenName}>
      <FlatList
        data={events}
        keyExtractor={(event) => String(event.id)}
        ListHeaderComponent={<TakeawayLogo />}
        ListEmptyComponent={<NoEvents />}
        contentContainerStyle={styles.list}
        renderItem={({ item }) => {
          const kind = getEventOrderType(item);
          // An event that is over stays in the data. Returning before the row's view also drops
          // its margin, so no gap is left.
          if (kind === EVENT_TYPE.END) return null;
          return (
            <Animated.View style={[styles.eventRow, { transform: [{ scale }] }]}>
              <EventCard event={item} kind={kind} onChoose={choose} />
            </Animated.View>
          );
        }}
      />
    </EventOrderBackground>
  );
}
