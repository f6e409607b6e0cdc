/*
 * Composes the location search out of three hooks and draws it in one of two layouts. The route
 * parameters become a view, and that view steers the position lookup, the text search and the ways
 * out, whose results go down to the header and the result list. The position's coordinates live in
 * a ref that the text search reads and this component empties. One effect covers the time the
 * screen is mounted, another each spell of focus, and both clean up after themselves. The home
 * schedule layout is chosen when its popup is configured and takeaways are searched.
 */
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, type TextInputInstance, View } from 'react-native';
import OfflineNotice from '#/AppModules/OfflineNoticeModule/OfflineNotice';
import { updateIntialLocationFetch } from '#/K3VBaseModule/AppState/StartupActions';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { preloadRoute } from '#/K3VBaseModule/Navigation/preloadRoute';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectHomeSchedulePopup } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectLanguageKey } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { Card } from '#/K3VBaseModule/UI/CustomUI/Card/Card';
import { K3VAppBar } from '#/K3VBaseModule/UI/CustomUI/K3VAppBar/K3VAppBar';
import { ModalWrapper } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/ModalWrapper';
import { MODAL_TYPES } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/modalKinds';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { stackOptions } from '#/platform/ui/stackNavigator';
import { ADDRESS_FORM_TYPE } from '../../AddressConstants';
import { selectSavedAddress } from '../../AddressSelectors';
import { VIEW_ID } from '../../AddressViewConstants';
import { CollectionSwitch } from '../../Components/CollectionSwitch';
import { SearchHeader } from '../../Components/Search/SearchHeader';
import { resetAutoCompletePlaces, resetNearbyLocations } from '../../PlaceActions';
import { isHomeModalScreen } from '../../Utils/addressNavigation';
import { EnableLocationDialog } from './CurrentLocationRow';
import { HomeScheduleLayout } from './HomeScheduleLayout';
import { SearchResults } from './SearchResults';
import { type SearchScreenProps, screenName, searchViewOf } from './searchView';
import { useChoices } from './useChoices';
import { useCurrentLocation } from './useCurrentLocation';
import { useSearchText } from './useSearchText';

/** Embedded, it has a `sourceType` and neither route nor navigation. */
type Props = Partial<SearchScreenProps> & { readonly sourceType?: string };

/** The keyboard would otherwise rise while the screen still slides in. */
const UNTIL_FOCUS = 600;
const { EDIT, QC, CHECKOUT } = ADDRESS_FORM_TYPE;

/** Where the user says where: to find takeaways, or to begin an address. */
export default function LocationSearchScreen({ navigation, route, sourceType }: Props) {
  const store = useAppStore();
  const texts = useTexts();
  const ownRoute = useNavigation();
  const isWide = useIsWide();
  const searchConfig = useAppSelector(selectS3Response)?.search;
  const languageKey = useAppSelector(selectLanguageKey);
  const savedAddressList = useAppSelector(selectSavedAddress)?.data;
  const homeSchedulePopup = useAppSelector(selectHomeSchedulePopup);

  // Embedded there is no route, so the view is built from an empty object and sourceType alone
  // tells what the search is for.
  const view = searchViewOf(route?.params ?? {}, sourceType);
  const { viewType, forSearchTA, formLocationFetch, isEmbedded, addressText } = view;
  // The order of these three calls matters: the text search takes the coordinates ref of the
  // location, and the choices take the text search.
  const location = useCurrentLocation(view);
  const search = useSearchText(view, location.currentCoordinates);
  const choices = useChoices(view, search, navigation);
  const field = useRef<TextInputInstance>(null);
  const [showStartingCursorPosition, setShowStartingCursorPosition] = useState(false);
  // The initialiser runs once, so a configuration that arrives or changes later can't swap the
  // layout under someone who is typing.
  const [showHomeModal] = useState(() =>
    Boolean(homeSchedulePopup && (formLocationFetch || isHomeModalScreen(navigation))),
  );
  const isHomeSchedule = showHomeModal && forSearchTA;

  // As an effect event it reads current values without being a dependency, so the effect below can
  // run once per mount. What it returns is the cleanup for unmounting.
  const open = useEffectEvent(() => {
    if (homeSchedulePopup && forSearchTA) {
      ownRoute.setOptions(stackOptions({ transition: 'sheet', gestureEnabled: false }));
    }
    // Suggestions outlive the screen in the store. Left there, an earlier search would show its
    // places at once, in place of the nearby and saved addresses.
    if (store.getState().addressState.placesSuggestions) store.dispatch(resetAutoCompletePlaces());
    if (forSearchTA) preloadRoute(SCREEN_OPTIONS.TAKEAWAY_LIST_SCREEN.route_name);
    const timer = setTimeout(() => {
      // Without a navigation object the comparison is undefined !== false, so an embedded field
      // does take the focus. A screen that has lost focus within the 600 ms doesn't, and the
      // keyboard stays down over whatever covers it.
      if (navigation?.isFocused() !== false) field.current?.focus();
    }, UNTIL_FOCUS);
    // On unmount the first location fetch is marked as done and the nearby places are dropped. The
    // timer goes too, so it can't fire after the screen has gone.
    return () => {
      store.dispatch(updateIntialLocationFetch({ initialLocationFetch: true }));
      store.dispatch(resetNearbyLocations());
      clearTimeout(timer);
    };
  });
  useEffect(() => open(), []);

  // An address passed in for editing is searched again at each return to the screen, because
  // losing focus clears the text. The cursor flag stays set until the field itself gets focus.
  const gainFocus = useEffectEvent(() => {
    if (addressText) {
      search.handleSearchTextChange(addressText);
      setShowStartingCursorPosition(true);
      navigation?.setOptions({ headerTitle: texts.EDIT_ADDRESS });
    }
    return () => {
      search.clear();
      // The ref object is kept and only its content replaced, since the text search holds the same
      // ref.
      location.currentCoordinates.current = {};
    };
  });
  const isFocused = useIsFocused();
  // Returning the cleanup from gainFocus makes it run as soon as isFocused turns false, and not
  // only on unmount.
  useEffect(() => (isFocused ? gainFocus() : undefined), [isFocused]);

  const header = (
    <SearchHeader
      screenName={screenName}
      reference={field}
      autoFocus={isHomeSchedule}
      suggestion={search.suggestion}
      error={search.refusal}
      onChange={search.handleSearchTextChange}
      onSubmitEditing={choices.submit}
      onClear={() => {
        // Clearing by the button means that other text will follow, so the focus goes back to the
        // field.
        search.clear();
        field.current?.focus();
      }}
      onBack={choices.goBack}
      onFocus={() => setShowStartingCursorPosition(false)}
      showCancelButton={!formLocationFetch}
      showStartingCursorPosition={showStartingCursorPosition}
      searchType={searchConfig?.type}
      configSearchName={searchConfig?.name}
      languageKey={languageKey}
      savedAddressList={savedAddressList}
      isFromBasket={view.isFromBasket}
    />
  );
  const results = <SearchResults {...{ view, search, location, choices, showHomeModal }} />;

  // The home layout brings its own frame, so it returns before the title, the app bar and the
  // modal wrapper are worked out.
  if (isHomeSchedule) {
    return (
      <HomeScheduleLayout
        showClose={!formLocationFetch}
        onClose={choices.goBack}
        isTyping={search.isTextFieldEdit}
        header={header}
      >
        {results}
      </HomeScheduleLayout>
    );
  }

  // Editing wins over all of these: with viewType EDIT the title is EDIT_ADDRESS even where
  // isUntitled is true. Otherwise an untitled case gives undefined, and what remains is titled as
  // adding an address.
  const isUntitled = formLocationFetch || showHomeModal || forSearchTA || isEmbedded;
  const usualTitle = isUntitled ? undefined : texts.ADDRESS_FORM_ADD_ADDRESS;
  const title = viewType === EDIT ? texts.EDIT_ADDRESS : usualTitle;
  // Three separate signs of a basket bring up the collection switch, unless a formatted address is
  // being edited. Pressing the switch leaves the search just as going back does.
  const isForBasket = viewType === QC || view.isFromBasket || view.source === CHECKOUT;
  const headerArea = () => (
    <>
      {isEmbedded && (
        <K3VAppBar
          screenName={screenName}
          id={VIEW_ID.ADDRESS_REQUEST_POP_UP_APP_BAR}
          title={texts.DELIVERING_T0}
          showElevation={false}
          handleLeftActionPress={choices.goBack}
        />
      )}
      <View style={[styles.header, !title && styles.untitled]}>
        <CollectionSwitch
          screenName={screenName}
          show={Boolean(isForBasket) && !view.isEditFormattedAddress}
          onPress={choices.goBack}
        />
        {header}
      </View>
    </>
  );

  // An untitled screen still needs a name for assistive technology, hence the fallback for the
  // label.
  return (
    <ModalWrapper
      webType={MODAL_TYPES.WEB_MODAL_VERTICAL}
      aria-label={title ?? texts.SEARCH_ADDRESS}
      onBackdropPress={!isEmbedded}
      customBackDropPress={isEmbedded}
      backDropPressAction={choices.goBack}
    >
      <Card
        screenName={screenName}
        title={title}
        header={headerArea}
        radius="none"
        safeAreaInsets={!isWide}
        style={styles.card}
      >
        {results}
        {!isWeb() && <OfflineNotice />}
        <EnableLocationDialog location={location} />
      </Card>
    </ModalWrapper>
  );
}

/**
 * Without a title above it the header takes 16 of top padding in place of 2, as the later style in
 * the array wins.
 */
const styles = StyleSheet.create({
  card: { flex: 1 },
  header: { gap: 12, paddingHorizontal: 16, paddingTop: 2 },
  untitled: { paddingTop: 16 },
});
