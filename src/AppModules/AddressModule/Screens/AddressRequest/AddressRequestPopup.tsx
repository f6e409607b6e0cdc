/*
 * Lets the customer pick a saved address for the basket, add a new one or switch to collection, in
 * a bottom sheet or a vertical web modal. The selection starts from the basket's delivery address
 * and follows it; the list shows and sets it. Meanwhile a hook watches the store and gives way to
 * the minimum-order popup once the selected address is known to be short. A new address leads to
 * the form if a starting place is known, else to the location search. Both the hand-over and the
 * new address close this popup before they navigate.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { hideFeedbackOnOverlay } from '#/AppModules/AppFeedbackModule/AppFeedbackActions';
import { selectDeliveryAddress } from '#/AppModules/BasketModule/BasketSelectors';
import { allItemsMissing } from '#/AppModules/OrderManagementModule/OrderManagementSelectors';
import { redirectRouteAction } from '#/K3VBaseModule/AppState/StartupActions';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation, handleSafeGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { useAppDispatch, useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { CloseButton } from '#/K3VBaseModule/UI/CustomUI/CloseButton/CloseButton';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { usePageLock } from '#/K3VBaseModule/UI/CustomUI/K3VModalWrapper/usePageLock';
import { K3VProgressBar } from '#/K3VBaseModule/UI/CustomUI/K3VProgressBar/K3VProgressBar';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { ModalWrapper } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/ModalWrapper';
import { MODAL_TYPES } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/modalKinds';
import { circle } from '#/K3VBaseModule/UI/Theme/circle';
import { sheetSurface } from '#/K3VBaseModule/UI/Theme/dialogLook';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isSameId, isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { isLandscapeScreen, isWeb } from '#/K3VBaseModule/Utils/Platform';
import { isLandscapeMode, isMobileBrowser } from '#/K3VBaseModule/Utils/ScreenModes';
import { ADDRESS_FORM_TYPE } from '../../AddressConstants';
import type { AddressRecord } from '../../AddressModels';
import { minimumOrderPopupFor } from '../../Components/AddressRows/minimumOrderPopup';
import { RenderAddressLIst } from '../../Components/AddressRows/RenderAddressLIst';
import { CollectionSwitch } from '../../Components/CollectionSwitch';
import { resetAddressFromLocationAction, setAddressFromLocationAction } from '../../PlaceActions';
import { addressToStartFrom, isCustomerPhone } from './knownLocation';
import { LocationRow } from './LocationRow';
import { SectionHeader } from './SectionHeader';

const { ADD_ADDRESS_FORM_SCREEN, CHECKOUT, LOCATION_SEARCH_SCREEN, MINIMUM_ORDER_POPUP } =
  SCREEN_OPTIONS;
const SCREEN = SCREEN_OPTIONS.BASKET_LOCATION_REQUEST_MODAL.route_name;
/** For this popup to be gone before the search opens. */
const SEARCH_DELAY = 100;

/** An address that a check accepts gets its popup from that check; this is for one known to be short from before. */
function useMinimumOrderHandOver(selected: AddressRecord | Missing, close: () => void) {
  const store = useAppStore();
  // Reduces the state to one boolean, so that the effect below runs when the verdict flips and not
  // at every store change.
  const isDue = useAppSelector((state) => {
    const { isDeliveryLookupProgress, deliveryLookupStatus, nonDeliverableId } = state.addressState;
    const isAnswered = [deliveryLookupStatus?.address?.id, nonDeliverableId].some((id) =>
      isSameId(id, selected?.id),
    );
    // Stays false while a lookup runs, and for an address it has already answered. With 7 selected
    // and 7 as the id in deliveryLookupStatus or as nonDeliverableId, isAnswered is true and no
    // second popup comes from here.
    if (isDeliveryLookupProgress || isAnswered || allItemsMissing(state)) return false;
    return minimumOrderPopupFor(state, selected) !== undefined;
  });
  // An effect event sees selected and close of the latest render. The effect can therefore depend
  // on isDue alone, and does not fire again when the selection changes while isDue stays true.
  const handOver = useEffectEvent(() => {
    // Worked out again from the current store, because the selector passes on only whether there
    // is a popup, not its contents.
    const popup = minimumOrderPopupFor(store.getState(), selected);
    // Goes back before navigating, so that the minimum-order popup replaces this one instead of
    // stacking on it.
    close();
    handleNavigation(MINIMUM_ORDER_POPUP.route_name, {
      ...popup,
      screenName: SCREEN,
      isFromBasket: true,
    });
  });
  useEffect(() => {
    if (isDue) handOver();
  }, [isDue]);
}

/** Asks where a delivery order goes, when the basket has no address that will do. */
export default function AddressRequestPopup({
  navigation,
  route,
}: ScreenProps<'basket_location_request_modal'>) {
  // The popup may be opened without params; the list then navigates on, as isNextScreenTransfer
  // defaults to true.
  const { viewType, isNextScreenTransfer = true, isAtNewPlace } = route.params ?? {};
  const styles = useStyles();
  const colors = useColors();
  const texts = useTexts();
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const modes = useScreenModes();
  const isWide = isLandscapeScreen(modes);
  const { height } = useWindowDimensions();
  const { bottom } = useSafeAreaInsets();
  const isChecking = useAppSelector(({ addressState }) => addressState.isDeliveryLookupProgress);
  // An address without a valid id counts as none, so the list then starts with nothing selected.
  const current = useAppSelector((state) => {
    const address = selectDeliveryAddress(state);
    return isValidElement(address?.id) ? address : null;
  });
  const [selected, setSelected] = useState(current);
  // One that is corrected from here becomes the order's, maybe under a new id.
  useEffect(() => {
    // When current turns null, the choice made in the list is kept.
    if (current) setSelected(current);
  }, [current]);
  const close = () => void handleSafeGoBack(navigation);
  useMinimumOrderHandOver(selected, close);

  // One condition drives both the page lock and the hiding of feedback, so the two start and end
  // together.
  const coversPage = isLandscapeMode(modes) || isMobileBrowser(modes);
  usePageLock(coversPage);
  useEffect(() => {
    if (!coversPage) return;
    dispatch(hideFeedbackOnOverlay(true));
    // Undoes the hiding when the popup unmounts or coversPage turns false; without it the feedback
    // would stay hidden afterwards.
    return () => void dispatch(hideFeedbackOnOverlay(false));
  }, [coversPage, dispatch]);

  // The next screen gets QC as its viewType in either case, so isFromOrderTypeModal is what keeps
  // the origin. Opened with QC, this popup passes false, and useSave turns that into isFromQC:
  // true; opened with another viewType, it passes true and isFromQC becomes false.
  function addAddress(withLocation: boolean) {
    const isFromCheckout = viewType === ADDRESS_FORM_TYPE.QC;
    const params = { viewType: ADDRESS_FORM_TYPE.QC, isFromOrderTypeModal: !isFromCheckout };
    // Null if the delivery address already has a valid id, whatever withLocation says: a further
    // address then begins with the search.
    const start = addressToStartFrom(store.getState(), withLocation);
    close();
    if (start) {
      // The place goes into the store before the form opens, so that the form can start from it.
      dispatch(setAddressFromLocationAction(start));
      handleNavigation(ADD_ADDRESS_FORM_SCREEN.route_name, params);
    } else {
      // Clears a place left from an earlier entry, so that the search does not begin with it.
      dispatch(resetAddressFromLocationAction());
      setTimeout(() => handleNavigation(LOCATION_SEARCH_SCREEN.route_name, params), SEARCH_DELAY);
    }
    // Dispatched in the same turn, so ahead of the search, which waits for its timer.
    if (isFromCheckout) dispatch(redirectRouteAction(CHECKOUT.route_name));
  }

  // In the customer app on a phone the general question is asked even if isAtNewPlace is set.
  const question =
    isAtNewPlace && !isCustomerPhone() ? texts.NEW_LOCATION_MESSAGE : texts.CHOOSE_DELIVERY_ADDRESS;
  // Off the web the list is capped by the window: at a height of 800 it gets at most 240 when wide
  // and 480 otherwise. The progress box is drawn even without its bar, so the list does not jump
  // when a check starts or ends.
  return (
    <ModalWrapper
      webType={MODAL_TYPES.WEB_MODAL_VERTICAL}
      mobileType={MODAL_TYPES.BOTTOM_SHEET}
      customBackDropPress
      backDropPressAction={close}
      aria-label={question}
    >
      <View style={isWide ? styles.box : [styles.sheet, { paddingBottom: bottom }]}>
        <View style={styles.header}>
          <K3VIcon name={FONT_ICON.INFO_ICON_UNFILLED} size={22} color={colors.textMain} />
          <K3VText role="heading" screenName={SCREEN} id="description" style={styles.question}>
            {question}
          </K3VText>
          <CloseButton
            screenName={SCREEN}
            id="delete_popup_modal_close_icon"
            size={20}
            style={styles.close}
            onPress={close}
          />
        </View>
        <CollectionSwitch screenName={SCREEN} containerStyle={styles.collection} onPress={close} />
        <LocationRow onPress={addAddress} />
        <SectionHeader screenName={SCREEN} sectionName={texts.SAVED_ADDRESS} />
        <View style={styles.progress}>
          {isChecking && <K3VProgressBar color={colors.primaryColor} />}
        </View>
        <RenderAddressLIst
          listStyle={[styles.list, !isWeb() && { maxHeight: height * (isWide ? 0.3 : 0.6) }]}
          selectedAddress={selected}
          setSelectedAddress={setSelected}
          isFromBasket
          isDoNavigation={isNextScreenTransfer}
          viewType={viewType}
        />
      </View>
    </ModalWrapper>
  );
}

/**
 * The sheet grows with its content between 70% and 92% of the height, and the list may shrink
 * inside it, though not below 60.
 */
const useStyles = makeStyles((colors) => ({
  box: { flex: 1 },
  sheet: { ...sheetSurface(colors), width: '100%', minHeight: '70%', maxHeight: '92%' },
  header: { flexDirection: 'row', alignItems: 'center', gap: 10, padding: 16, paddingBottom: 8 },
  question: { ...typography('BOLD', 16, 22), flex: 1 },
  close: {
    ...circle(40),
    backgroundColor: colors.grey,
  },
  collection: { marginHorizontal: 16, marginVertical: 8 },
  progress: { height: 4 },
  list: { minHeight: 60, flexShrink: 1, paddingHorizontal: 16, paddingTop: 8 },
}));
