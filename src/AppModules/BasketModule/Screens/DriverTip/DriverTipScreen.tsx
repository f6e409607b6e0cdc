/*
 * Draws a picture above the tip choices, with wording and picture that depend on whether the order
 * is collected or delivered. Closing it always means no tip: the refusal is stored first, then the
 * page leaves, and the start of the checkout is logged later unless the user only came to edit the
 * tip. Opened from a site's basket on a wide screen, it stores that refusal at once if nothing was
 * chosen before. The choices themselves are handled by DriverTips, which gets no props from here.
 */
import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { Image, ScrollView, useWindowDimensions, View } from 'react-native';
import { ORDER_TYPE } from '#/AppModules/OrderManagementModule/OrderManagementConstants';
import { logBeginCheckoutEvent } from '#/AppModules/QuickCheckoutModule/QuickCheckoutActions';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import {
  handleBack,
  handleNavigation,
  handleSafeGoBack,
} from '#/K3VBaseModule/Navigation/NavigationService';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { selectOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { CloseButton } from '#/K3VBaseModule/UI/CustomUI/CloseButton/CloseButton';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { ModalWrapper } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/ModalWrapper';
import { MODAL_TYPES } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/modalKinds';
import { circle } from '#/K3VBaseModule/UI/Theme/circle';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useIsDark } from '#/K3VBaseModule/UI/Theme/useColors';
import { isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import {
  resetDriverTips,
  selectedDriverTipsItem,
  updateDriverTips,
} from '../../BasketCheckoutActions';
import { SCREEN_NAME } from '../../BasketConstants';
import { VIEW_ID } from '../../BasketViewIds';
import { DriverTips } from '../../Components/Tips/DriverTips';
import caDriverTip from '../../Images/ca_driver_tip.png';
import driverTip from '../../Images/driver_tip.png';
import restaurantTip from '../../Images/restaurant_tip.png';

const screenName = SCREEN_NAME.DRIVER_TIP_SCREEN;
/**
 * Counted from the moment of closing. The timer isn't cleared when the page unmounts, so the event
 * still goes out after the page is gone.
 */
const LOG_AFTER_MS = 1500;
const SLOP = { top: 30, right: 30, bottom: 30, left: 30 };

/**
 * The body grows to fill a tall window and still scrolls in a short one. On a wide site both parts
 * start from their content's height and share what is left 1 to 5: of 600 spare pixels the
 * picture's part gets 100, the choices 500.
 */
const useStyles = makeStyles((colors) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 15,
    backgroundColor: colors.white,
  },
  title: { ...typography('BOLD', 18), flexShrink: 1, color: colors.textMain },
  close: {
    ...circle(38),
    backgroundColor: colors.grey,
  },
  page: { flex: 1, backgroundColor: colors.grey },
  body: { flexGrow: 1 },
  // Halves of the page, unless one of them needs more
  upper: { flexGrow: 1, flexBasis: '50%', alignItems: 'center', backgroundColor: colors.white },
  lower: { flexGrow: 1, flexBasis: '50%' },
  upperOnSite: { flexGrow: 1, flexBasis: 'auto' },
  lowerOnSite: { flexGrow: 5, flexBasis: 'auto' },
}));

/**
 * Collection decides before flavour and theme do. For a delivery, driverTip needs both the Yumvia
 * app and light colours, and every other case gets caDriverTip. The theme hook stays above the
 * early return, since hooks must run in the same order when the order type changes.
 */
function usePicture(isCollection: boolean) {
  const isDark = useIsDark();
  if (isCollection) return restaurantTip;
  return isYumviaApp() && !isDark ? driverTip : caDriverTip;
}

/** The page where only the tip is chosen; no flow leads here, but a link can. */
export default function DriverTipScreen({ navigation, route }: ScreenProps<'driver_tip_modal'>) {
  // A link may bring no params at all; then every flag is falsy and closing takes the ordinary way
  // out.
  const { isFromWebBasket, isFromEditTip, isFromReOrder = false } = route.params ?? {};
  const styles = useStyles();
  const texts = useTexts();
  const store = useAppStore();
  const { width } = useWindowDimensions();
  const isWide = useIsWide();
  const isWideSite = isWide && isWeb();
  // While the order type is unknown the comparison is false, so the page speaks of a driver.
  const isCollection = useAppSelector(
    (state) => selectOrderType(state)?.toLowerCase() === ORDER_TYPE.COLLECTION,
  );
  const picture = usePicture(isCollection);
  const title = isCollection ? texts.ADD_TIP_FOR_RESTAURANT : texts.ADD_A_TIP_FOR_YOUR_DRIVER;

  // Reads the store at the moment it runs, without subscribing to it. Only null counts as not
  // chosen, so an earlier choice, even of no tip, is left alone.
  const declineFirst = useEffectEvent(() => {
    const hasChosen = store.getState().basketState.selectedDriverTips !== null;
    if (isFromWebBasket && isWide && !hasChosen)
      store.dispatch(resetDriverTips(0, texts.NOT_NOW_TEXT, 0));
  });
  // Runs on mount only: a window that becomes wide later doesn't decline the tip.
  useEffect(() => declineFirst(), []);
  // A layout effect sets the header's title before the page is painted, so no other title flashes
  // up.
  useLayoutEffect(() => navigation.setOptions({ headerTitle: title }), [navigation, title]);

  // A second press while the page is already leaving finds it out of focus and does nothing, which
  // keeps the step back and the log from happening twice. The refusal is stored before any
  // navigation, so each way out below leaves with index 0.
  function close() {
    if (!navigation.isFocused()) return;
    store.dispatch(updateDriverTips(0));
    store.dispatch(selectedDriverTipsItem(texts.NOT_NOW_TEXT, 0));
    // Editing a tip isn't the start of a checkout, so this way returns before the log.
    if (isFromEditTip) return void handleSafeGoBack(navigation);
    // Opened by its address, the page has none below: then the basket takes its place.
    if (handleBack(navigation, 'basket')) handleNavigation('basket');
    setTimeout(() => store.dispatch(logBeginCheckoutEvent(isFromReOrder)), LOG_AFTER_MS);
  }
  const side = isWideSite ? 300 : 200;
  // The wide picture is square, 300 on a site and 200 elsewhere. The narrow one keeps a fixed size
  // and is pushed down by a fifth of the window's width: 80 for a window of 400.
  const size = isWide ? { width: side, height: side } : { width: 240, height: 237 };
  // Only a wide page draws its own heading and Close button; a narrow one has just the title
  // handed to the navigation header.
  return (
    <ModalWrapper webType={MODAL_TYPES.WEB_MODAL_REGULAR} aria-label={title}>
      {isWide && (
        <View style={styles.header}>
          <K3VText role="heading" aria-level={1} style={styles.title}>
            {title}
          </K3VText>
          <CloseButton
            screenName={screenName}
            id={VIEW_ID.DRIVER_TIP_CLOSE_ICON}
            size={18}
            hitSlop={SLOP}
            style={styles.close}
            onPress={close}
          />
        </View>
      )}
      <ScrollView style={styles.page} contentContainerStyle={styles.body}>
        <K3VView
          screenName={screenName}
          id={VIEW_ID.DRIVER_TIP_IMAGE_VIEW}
          style={[styles.upper, isWideSite && styles.upperOnSite]}
        >
          <Image
            aria-hidden
            testID={`${screenName}_${VIEW_ID.DRIVER_TIP_IMAGE}`}
            source={picture}
            resizeMode="contain"
            style={[size, !isWide && { marginTop: width / 5 }]}
          />
        </K3VView>
        <View style={[styles.lower, isWideSite && styles.lowerOnSite]}>
          <DriverTips />
        </View>
      </ScrollView>
    </ModalWrapper>
  );
}
