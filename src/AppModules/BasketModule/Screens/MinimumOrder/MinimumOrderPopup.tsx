/*
 * Shows how much the basket lacks and offers two ways out: cancel, or go to the menu for more.
 * Both run through one leave callback, which closes the popup and, when more is wanted, first
 * schedules openMenuForMore. The route params are split here: the screen name and the lacking
 * amount are for display, the rest travels untouched to the menu step. The layout is a bottom
 * sheet or a wider dialog depending on the width.
 */
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { VIEW_ID } from '#/AppModules/QuickCheckoutModule/QuickCheckoutViewIds';
import { HapticFrom } from '#/K3VBaseModule/Constants/Constants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleSafeGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { selectCurrencyFromBasket } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectCountryBaseFeatureGateSelector } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { CloseButton } from '#/K3VBaseModule/UI/CustomUI/CloseButton/CloseButton';
import { K3VButton } from '#/K3VBaseModule/UI/CustomUI/K3VButton/K3VButton';
import { usePageLock } from '#/K3VBaseModule/UI/CustomUI/K3VModalWrapper/usePageLock';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { ModalWrapper } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/ModalWrapper';
import { MODAL_TYPES } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/modalKinds';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { makeHapticFeedback } from '#/K3VBaseModule/Utils/DeviceActions';
import { useLeadingPress } from '#/K3VBaseModule/Utils/useLeadingPress';
import { useMinOrderPopupStyle } from './MinOrderPopupStyle';
import { openMenuForMore } from './openMenuForMore';

/** For the popup to be gone before the menu opens. */
const MENU_DELAY = 50;
/** A second press would close the page below too. */
const PRESS_PAUSE = 1000;

/** The basket is too small for the address that was picked: says by how much. */
export default function MinimumOrderPopup({
  navigation,
  route,
}: ScreenProps<'minimum_order_popup_modal'>) {
  // The params may be missing altogether, hence the empty object. What remains in params is the
  // takeaway, the reorder details and the picked address, which openMenuForMore takes apart.
  const { screenName, orderMoreValue = '', ...params } = route.params ?? {};
  const styles = useMinOrderPopupStyle();
  const texts = useTexts();
  const store = useAppStore();
  const isWide = useIsWide();
  // The bottom inset is added to the panel's own padding of 16, so an inset of 34 gives 50 and the
  // buttons stay clear of the system's bar.
  const { bottom } = useSafeAreaInsets();
  const currency = useAppSelector(selectCurrencyFromBasket);
  usePageLock(true);

  // One guard covers every way out. With a guard for each button, a press on cancel followed
  // quickly by one on add items would go back twice.
  const leave = useLeadingPress((wantsMore: boolean) => {
    if (wantsMore) {
      // Read from the store at the press, so the popup needn't draw again when the gates change.
      const gates = selectCountryBaseFeatureGateSelector(store.getState());
      makeHapticFeedback(gates, HapticFrom.ITEM_ADDED);
      // Scheduled before going back but run after it, as the timer can't fire until this handler
      // ends. It isn't cleared when the popup unmounts, because the popup is expected to be gone
      // by then; clearing it would keep the menu from opening. It therefore uses only the store
      // and values captured at the press.
      setTimeout(() => openMenuForMore(store, params, isWide), MENU_DELAY);
    }
    // Runs for both answers; cancelling does nothing else.
    handleSafeGoBack(navigation);
  }, PRESS_PAUSE);
  // Shared by the backdrop, the close button and the cancel button.
  const cancel = () => leave(false);

  return (
    <ModalWrapper
      webType={MODAL_TYPES.AUTO}
      mobileType={MODAL_TYPES.BOTTOM_SHEET}
      customBackDropPress
      backDropPressAction={cancel}
      aria-label={texts.MIN_ORDER_HEADER}
    >
      <View style={[styles.panel, !isWide && styles.sheet, { paddingBottom: 16 + bottom }]}>
        <View style={styles.headerRow}>
          <K3VText
            screenName={screenName}
            id={VIEW_ID.MIN_ORDER_HEADER_TEXT}
            role="heading"
            aria-level={2}
            style={styles.minOrderHeader}
          >
            {texts.MIN_ORDER_HEADER}
          </K3VText>
          <CloseButton
            screenName={screenName}
            id={VIEW_ID.CANCEL_BUTTON}
            size={20}
            style={styles.closeButton}
            onPress={cancel}
          />
        </View>
        <K3VText screenName={screenName} id={VIEW_ID.ORDER_MORE_TEXT} style={styles.minOrderText}>
          {texts.Order}
          <K3VText style={styles.orderMoreValueText}>{` ${currency}${orderMoreValue} `}</K3VText>
          {texts.MORE_TO_CHECKOUT}
        </K3VText>
        <K3VText
          screenName={screenName}
          id={VIEW_ID.ORDER_MORE_DESCRIPTION}
          style={styles.minOrderText}
        >
          {texts.MIN_ORDER_ERROR_MSG}
        </K3VText>
        <View style={styles.bottomButtonView}>
          <K3VButton
            screenName={screenName}
            id={VIEW_ID.CANCEL_BUTTON}
            mode="outlined"
            uppercase
            title={texts.CANCEL}
            style={[styles.button, styles.cancelButtonStyle]}
            buttonTextStyle={styles.cancelButtonText}
            onPress={cancel}
          />
          <K3VButton
            screenName={screenName}
            id={VIEW_ID.ADD_ITEM_BUTTON}
            uppercase
            title={texts.ADD_ITEM}
            style={styles.button}
            onPress={() => leave(true)}
          />
        </View>
      </View>
    </ModalWrapper>
  );
}
