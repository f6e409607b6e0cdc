import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { isDelivery } from '#/AppModules/BasketModule/Utils/isDelivery';
import {
  getSelectedAddressFromAFP,
  showSelectAddressPopupAction,
} from '#/AppModules/MenuModule/MenuActions';
import { VIEW_ID } from '#/AppModules/MenuModule/MenuViewIds';
import { TOGGLE_STATUS } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { SelectOrderTime } from '#/AppModules/PreorderModule/Components/OrderTime/SelectOrderTime';
import { showQuickReviewFeedbackAction } from '#/K3VBaseModule/AppState/StartupActions';
import { googleBotUserAgent } from '#/K3VBaseModule/Constants/Constants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectCountryId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VButton } from '#/K3VBaseModule/UI/CustomUI/K3VButton/K3VButton';
import { K3VModalWrapper } from '#/K3VBaseModule/UI/CustomUI/K3VModalWrapper/K3VModalWrapper';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { dialogSurface } from '#/K3VBaseModule/UI/Theme/dialogLook';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isUKApp } from '#/K3VBaseModule/Utils/CountryFields';
import { boolValue } from '#/K3VBaseModule/Utils/Guards';
import { browserPage } from '#/platform/page/browserPage';
import OrderTypeToggle from '#/YumviaApp/TakeawayListModule/Components/OrderType/OrderTypeToggle';
import { takeawayListClickAction } from '#/YumviaApp/TakeawayListModule/TakeawayListActions';
import { resetPostcodeLookup } from '../../AddressActions';
import { AddressField } from './AddressField';
import { useOrderTime } from './useOrderTime';
import { usePostcodeCheck } from './usePostcodeCheck';

interface AskForPostcodeModalProps {
  readonly isVisible: boolean;
  readonly onClose: () => void;
}

const SCREEN = SCREEN_OPTIONS.ASK_FOR_POSTCODE_MODAL.route_name;

/** The question for a rating waits until this one is answered; returns how to let it through. */
function useHeldFeedback() {
  const dispatch = useAppDispatch();
  const isDue = useAppSelector(({ appState }) => appState.showQuickReviewFeedbackPopup);
  const hold = useRef<'waiting' | 'held' | 'released'>('waiting');
  useEffect(() => {
    if (!isDue || hold.current === 'released') return;
    hold.current = 'held';
    dispatch(showQuickReviewFeedbackAction(false));
  }, [isDue, dispatch]);
  return function release() {
    if (hold.current !== 'held') return;
    hold.current = 'released';
    dispatch(showQuickReviewFeedbackAction(true));
  };
}

/** Lies over a takeaway's menu until the customer has said how, where and when they want the order. */
export function AskForPostcodeModal({ isVisible, onClose }: AskForPostcodeModalProps) {
  const styles = useStyles();
  const texts = useTexts();
  const dispatch = useAppDispatch();
  const isWide = useIsWide();
  const isFocused = useIsFocused();
  const storeConfig = useAppSelector(selectStoreConfigResponse);
  const isUK = isUKApp(useAppSelector(selectCountryId));
  const order = useOrderTime();
  const isDelivering = isDelivery(order.orderType);
  const postcode = usePostcodeCheck(isDelivering, onClose);
  const releaseFeedback = useHeldFeedback();

  const delivers = boolValue(storeConfig?.show_delivery);
  const handsOut = boolValue(storeConfig?.show_collection);
  const onlyType = delivers ? texts.DELIVERY : handsOut && texts.COLLECTION;
  const title =
    delivers && handsOut ? texts.CHOOSE_YOUR_ORDER_TYPE : onlyType && `${onlyType} ${texts.ONLY}`;
  const needsAddress =
    isDelivering &&
    storeConfig?.['POSTCODE-SEARCH-ADDRESS']?.toUpperCase() === TOGGLE_STATUS.ENABLED;
  const isDisabled = order.lacksTime || (needsAddress && (!postcode.text || postcode.isRefused));
  const isCrawler = googleBotUserAgent.test(browserPage.userAgent());
  const fieldLabel = isUK ? texts.ENTER_YOUR_POSTCODE : texts.SEARCH_ADDRESS;

  function openSearch() {
    postcode.forget();
    dispatch(showSelectAddressPopupAction(true));
  }

  function confirm() {
    order.storeTime();
    if (needsAddress) postcode.check();
    else {
      onClose();
      dispatch(getSelectedAddressFromAFP({}));
    }
    if (!isDelivering) dispatch(resetPostcodeLookup());
    releaseFeedback();
    dispatch(takeawayListClickAction(storeConfig, false, order.time ?? undefined));
  }

  return (
    <K3VModalWrapper
      isVisible={isVisible && isFocused && !isCrawler}
      style={isWide ? styles.centre : styles.bottom}
      aria-label={title || fieldLabel}
    >
      <View style={[styles.sheet, isWide && styles.box]}>
        {title ? (
          <K3VText
            role="heading"
            screenName={SCREEN}
            id={VIEW_ID.CHOOSE_ORDER_TYPE_TEXT}
            style={styles.title}
          >
            {title}
          </K3VText>
        ) : null}
        <ScrollView contentContainerStyle={styles.body}>
          {delivers && handsOut && (
            <OrderTypeToggle
              screenName={SCREEN}
              orderType={order.orderType}
              onPressToggle={order.changeOrderType}
              isDeliveryAvailbale={order.selectable.delivery}
              isCollectionAvailable={order.selectable.collection}
              isLandscapeTabletWebDevice={isWide}
              customToggleStyle={styles.toggle}
            />
          )}
          {needsAddress && (
            <AddressField
              screenName={SCREEN}
              id={VIEW_ID.ENTER_POSTCODE_INPUT}
              label={fieldLabel}
              text={postcode.text}
              error={postcode.isRefused ? postcode.message || texts.WENT_WRONG : undefined}
              onPress={openSearch}
            />
          )}
          {order.offersSlots && (
            <SelectOrderTime
              selectedPreOrder={order.time}
              isASAPPossible={order.isAsapPossible}
              isPreorderAvailable
              isPreorderDisabled={false}
              isPreOrderSelectDateOnly={order.isDateOnly}
              onChange={order.changeTime}
            />
          )}
        </ScrollView>
        <K3VButton
          screenName={SCREEN}
          id={VIEW_ID.CONFIRM_BUTTON}
          title={texts.CONFIRM_OTP_CONFIRM}
          uppercase
          disabled={isDisabled}
          showAsDisabled={false}
          opacity={isDisabled ? 0.3 : 1}
          onPress={confirm}
        />
      </View>
    </K3VModalWrapper>
  );
}

const useStyles = makeStyles((colors) => ({
  bottom: { margin: 0, justifyContent: 'flex-end' },
  centre: { margin: 0, alignItems: 'center' },
  sheet: { ...dialogSurface(colors), maxHeight: '93%', gap: 16, padding: 20, borderRadius: 10 },
  box: { width: '33%', minWidth: 360 },
  title: { ...typography('BOLD', 16), textAlign: 'center', textTransform: 'uppercase' },
  // The page would cut off the ring around a focused toggle.
  body: { gap: 16, paddingTop: 2 },
  toggle: { height: 50, backgroundColor: colors.greyDark },
}));
