/*
 * Lists the saved cards, lets the user delete one after a question, and offers to add another.
 * `useCards` asks for the cards through actions and reads the answer from the profile state, so
 * the list changes only when the store does. While there is nothing to list, `NoCardsYet` chooses
 * between spinner, failure and the empty page by how the loading went. Both ways to delete, the
 * button and the swipe, only set `cardToDelete`; the action is sent once the dialog is answered
 * with yes.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import type { RootState } from '#/App/rootReducer';
import { AccountWrapper } from '#/AppModules/ProfileModule/Components/AccountWrapper';
import {
  deleteCardDetailsAction,
  getCardDetailsAction,
} from '#/AppModules/ProfileModule/ProfileActions';
import { SAVED_CARD_FROM_SCREEN } from '#/AppModules/ProfileModule/ProfileConstants';
import type { SavedCard } from '#/AppModules/ProfileModule/ProfileModels';
import { SCREEN_NAME } from '#/AppModules/ProfileModule/ProfileViewIds';
import { formatExpiryDate, isCardExpired } from '#/AppModules/QuickCheckoutModule/Utils/savedCards';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logEvent, logScreen } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { selectCountryBaseFeatureGateResponse } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppDispatch, useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import {
  HiddenDelete,
  swipeToDelete,
} from '#/K3VBaseModule/UI/CustomUI/K3VPaginatedFlatList/HiddenDelete';
import { K3VPaginatedFlatList } from '#/K3VBaseModule/UI/CustomUI/K3VPaginatedFlatList/K3VPaginatedFlatList';
import { K3VRefreshControl } from '#/K3VBaseModule/UI/CustomUI/K3VRefreshControl/K3VRefreshControl';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { EmptyView } from '#/K3VBaseModule/UI/CustomUI/Screen/EmptyView';
import { FailedView } from '#/K3VBaseModule/UI/CustomUI/Screen/FailedView';
import { useListFrame } from '#/K3VBaseModule/UI/CustomUI/Screen/Screen';
import { PageSpinner } from '#/K3VBaseModule/UI/CustomUI/Spinner/PageSpinner';
import { legibleOn } from '#/K3VBaseModule/UI/Theme/colorMath';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isArrayNonEmpty, isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { getPaymentProvider } from '#/K3VBaseModule/Utils/Payments';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { browserPage } from '#/platform/page/browserPage';
import { MetaTagsWeb } from '#/Web/Seo/MetaTagsWeb';
import { CustomerCardDetails } from '../Components/CustomerCardDetails';
import SavedCardDeleteModal from '../Components/SavedCardDeleteModal';
import { addNewCardAction } from '../SavedCardsActions';

const SCREEN = SCREEN_NAME.SAVED_CARD_DETAILS;
/**
 * How long the empty page turns its spinner after a pull, whatever the request does.
 */
const SPINNER_MS = 2000;

const keyOf = ({ id }: SavedCard) => String(id);

const selectProvider = (state: RootState) =>
  getPaymentProvider(selectStoreConfigResponse(state)?.payment_provider);
/**
 * A gate that is missing or not loaded counts as closed.
 */
const selectCanAddCard = (state: RootState): boolean =>
  selectCountryBaseFeatureGateResponse(state)?.add_new_card?.enable === true;

/** He comes from where cards are added, and the service may need a while to list a new one. */
const selectIsCardAwaited = ({ profileState }: RootState) => profileState.isFromAddCardScreen;

/** Loads the cards when the screen shows; on phones also each time that it comes back. */
function useCards() {
  // The store itself is taken, not a selected value: the provider is read at the moment of each
  // request, and `load` stays the same function. A selected provider would run the effects below
  // again with each change.
  const { dispatch, getState } = useAppStore();
  const load = useCallback(
    (isLater: boolean) => {
      const provider = selectProvider(getState());
      dispatch(getCardDetailsAction(provider, SAVED_CARD_FROM_SCREEN.PROFILE, isLater));
    },
    [dispatch, getState],
  );
  // Drops whatever arguments a list or button may pass, so that none of them is taken for
  // `isLater`.
  const refresh = useCallback(() => load(false), [load]);
  useEffect(() => {
    function come() {
      if (isWeb()) load(false);
      // An awaited card is asked for in addition to the plain load. On the web both requests go
      // out, first the plain one, then the later one.
      if (selectIsCardAwaited(getState())) load(true);
    }
    come();
    // Covers a browser page that is shown again without being mounted anew; the returned function
    // ends this with the screen.
    return browserPage.onShownAgain(come);
  }, [load, getState]);
  useFocusEffect(
    useCallback(() => {
      // Focus also comes with the first showing, so this is the phone's first load too. The web
      // has loaded in `come` already, and would ask twice without the check.
      if (!isWeb()) refresh();
    }, [refresh]),
  );
  return {
    cards: useAppSelector(({ profileState }) => profileState.savedCardDetails),
    refresh,
    // Takes nothing out of the list itself: the row stays until `savedCardDetails` changes.
    remove(id: LooseNumber) {
      logEvent(ANALYTICS_SCREENS.SAVED_CARDS, ANALYTICS_EVENTS.DELETE_CARD_DETAILS);
      dispatch(deleteCardDetailsAction(id, selectProvider(getState())));
    },
  };
}

/** The cards that the account keeps for paying. */
export default function SavedCardDetails({ navigation }: ScreenProps<'saved_card_details'>) {
  const texts = useTexts();
  const isWide = useIsWide();
  const frame = useListFrame({ columnWidth: 960 });
  const { cards, refresh, remove } = useCards();
  // Null means that the dialog is closed. The whole card is kept, as the dialog needs its number
  // and the deletion its id.
  const [cardToDelete, setCardToDelete] = useState<SavedCard | null>(null);
  // With the last digits 4242 this gives the mask, a space and "4242"; without digits, the mask
  // and the space alone.
  const numberOf = ({ last_4_digits }: SavedCard) =>
    `${texts.MASKED_CARD_NUMBER} ${last_4_digits ?? ''}`;

  // Once for each mounting, and not again when the screen comes back into focus.
  useEffect(() => {
    logScreen(ANALYTICS_SCREENS.SAVED_CARDS);
    logEvent(ANALYTICS_SCREENS.PROFILE, ANALYTICS_EVENTS.GET_SAVED_CARDS);
  }, []);
  useEffect(() => {
    navigation.setOptions({ headerTitle: texts.SAVED_CARDS });
  }, [navigation, texts]);

  // The `key` changes with the width because React Native's `FlatList` can't change `numColumns`
  // while it is mounted; a new key builds the list anew with one or two columns. Swiping is for
  // the single column only, so on wide windows both the hidden button and the left swipe are off.
  // An empty list and one that hasn't come yet both lead to `NoCardsYet`.
  return (
    <AccountWrapper screenName="saved_card_details">
      <MetaTagsWeb page="saved_card_details" />
      {isArrayNonEmpty(cards) ? (
        <K3VPaginatedFlatList
          {...setTestId(SCREEN, 'saved_card_flat_list')}
          key={String(isWide)}
          style={frame.style}
          contentContainerStyle={isWide ? frame.contentContainerStyle : undefined}
          ListHeaderComponent={isWide ? <WideTitle /> : null}
          ListFooterComponent={<AddCardLink />}
          data={cards}
          numColumns={isWide ? 2 : 1}
          keyExtractor={keyOf}
          screenName={SCREEN}
          showsVerticalScrollIndicator={false}
          onRefresh={refresh}
          {...swipeToDelete}
          disableLeftSwipe={isWide}
          renderItem={({ item }) => (
            <CustomerCardDetails
              cardType={item.card_type}
              number={numberOf(item)}
              expiry={formatExpiryDate(item.expiry_date)}
              isExpired={isCardExpired(item.expiry_date)}
              onDelete={() => setCardToDelete(item)}
            />
          )}
          renderHiddenItem={
            isWide
              ? undefined
              : ({ item }, rows) => (
                  <HiddenDelete
                    screenName={SCREEN}
                    id="delete_button"
                    titleId="delete_text"
                    onPress={() => {
                      // The list registers its rows by the same key as `keyExtractor` gives. The
                      // row is closed before the question comes up, or it would still stand open
                      // after a no.
                      rows[keyOf(item)]?.closeRow();
                      setCardToDelete(item);
                    }}
                  />
                )
          }
        />
      ) : (
        <NoCardsYet onRefresh={refresh} />
      )}
      <SavedCardDeleteModal
        isVisible={cardToDelete !== null}
        card={cardToDelete ? numberOf(cardToDelete) : ''}
        onClose={() => setCardToDelete(null)}
        onDelete={() => {
          // The service's id may be missing; nothing is sent then, but the dialog closes all the
          // same.
          if (isValidElement(cardToDelete?.id)) remove(cardToDelete.id);
          setCardToDelete(null);
        }}
      />
    </AccountWrapper>
  );
}

/**
 * Stands in the list as its header on wide windows only.
 */
function WideTitle() {
  const styles = useStyles();
  const texts = useTexts();
  return (
    <K3VText
      role="heading"
      aria-level={1}
      screenName={SCREEN}
      id="address_book_title"
      style={styles.title}
    >
      {texts.SAVED_CARDS}
    </K3VText>
  );
}

function AddCardLink() {
  const styles = useStyles();
  const texts = useTexts();
  const { backgroundGrey, blue } = useColors();
  const dispatch = useAppDispatch();
  // This hook must run at each render, so it stands in the condition itself; further hooks belong
  // above this line, as the early return would skip them.
  if (!useAppSelector(selectCanAddCard)) return null;
  // The link stands on the grey page, so its blue is fitted to that background.
  const color = legibleOn(backgroundGrey, blue);
  return (
    <K3VTouchableOpacity style={styles.add} onPress={() => dispatch(addNewCardAction())}>
      <K3VIcon icon={FONT_ICON.ADD_CIRCLE_FILL} size={22} color={color} />
      <K3VText style={[styles.addText, { color }]}>{texts.ADD_NEW_CARD}</K3VText>
    </K3VTouchableOpacity>
  );
}

interface NoCardsProps {
  readonly onRefresh: () => void;
}

/** Nobody is told that he has no cards before that is known. */
function NoCardsYet({ onRefresh }: NoCardsProps) {
  const load = useAppSelector(({ profileState }) => profileState.savedCardsLoad);
  const isCardAwaited = useAppSelector(selectIsCardAwaited);
  // While a new card is awaited, an empty answer isn't final and the spinner goes on.
  if (load === 'DONE' && !isCardAwaited) return <NoCards onRefresh={onRefresh} />;
  // A failure is shown even when a card is awaited, so that there is a way to try again. Every
  // other state, also before the first request, is the spinner.
  return load === 'FAILED' ? <FailedView onRetry={onRefresh} /> : <PageSpinner />;
}

/**
 * Has its own scroll view so that the empty page can be pulled to refresh as well.
 */
function NoCards({ onRefresh }: NoCardsProps) {
  const texts = useTexts();
  const isWide = useIsWide();
  const dispatch = useAppDispatch();
  // The header is taken out because the rest is spread onto a `ScrollView`, which knows no such
  // prop.
  const { ListHeaderComponent: _, ...frame } = useListFrame({ columnWidth: 960 });
  const canAddCard = useAppSelector(selectCanAddCard);
  const [isRefreshing, setIsRefreshing] = useState(false);
  // `onRefresh` returns nothing to wait for, so a timer ends the spinner. A second pull meanwhile
  // doesn't start it anew, as the state is true already. The cleanup stops the timer if the page
  // gives way to the list first.
  useEffect(() => {
    if (!isRefreshing) return;
    const timer = setTimeout(() => setIsRefreshing(false), SPINNER_MS);
    return () => clearTimeout(timer);
  }, [isRefreshing]);
  // One line where there is room, two on narrow windows.
  const hint = [texts.SAVED_CARD_NOT_ADDED, texts.PLEASE_ADD_SAVED_CARD].join(isWide ? ' ' : '\n');
  // Who can't add cards gets another title, and neither hint nor button, since both would point to
  // something that he can't do.
  return (
    <ScrollView
      {...frame}
      refreshControl={
        <K3VRefreshControl
          refreshing={isRefreshing}
          onRefresh={() => {
            setIsRefreshing(true);
            onRefresh();
          }}
        />
      }
    >
      <EmptyView
        icon={FONT_ICON.CARD_FILL}
        screenName={SCREEN}
        title={canAddCard ? texts.NO_SAVED_CARD_ADDED : texts.SAVED_CARDS_NO_CARD_AVAILABLE}
        titleId="no_card_text"
        message={canAddCard ? hint : undefined}
        messageId="card_not_added_text"
        button={
          canAddCard
            ? {
                title: texts.ADD_NEW_CARD.toUpperCase(),
                onPress: () => dispatch(addNewCardAction()),
              }
            : undefined
        }
      />
    </ScrollView>
  );
}

/**
 * The link is half as wide as its container, which matches one of the two columns on wide windows.
 */
const useStyles = makeStyles(() => ({
  title: {
    ...typography('BOLD', 22),
    textTransform: 'uppercase',
    marginHorizontal: 8,
    paddingVertical: 16,
  },
  add: {
    width: '50%',
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
  },
  addText: typography('SEMI_BOLD', 15),
}));
