/*
 * Shows the ways to pay in a dialog: a box on wide screens, a sheet from the bottom otherwise. The
 * chosen way comes from the store and is handed to PaymentOptionsScreen, which draws the options
 * inside a radio group; the modal itself only frames them, closes itself and hides the feedback
 * element while it would be covered.
 */
import { useEffect } from 'react';
import { Pressable, ScrollView, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { hideFeedbackOnOverlay } from '#/AppModules/AppFeedbackModule/AppFeedbackActions';
import { selectPaymentMode } from '#/AppModules/BasketModule/BasketPaymentSelectors';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleSafeGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { usePageLock } from '#/K3VBaseModule/UI/CustomUI/K3VModalWrapper/usePageLock';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { ModalWrapper } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/ModalWrapper';
import { MODAL_TYPES } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/modalKinds';
import { sheetSurface } from '#/K3VBaseModule/UI/Theme/dialogLook';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isLandscapeMode, isMobileBrowser } from '#/K3VBaseModule/Utils/ScreenModes';
import { PaymentSheetTitle } from '../../Components/Payment/PaymentSheetTitle';
import { VIEW_ID } from '../../QuickCheckoutViewIds';
import { PaymentOptionsScreen } from './PaymentOptionsScreen';

const screenName = SCREEN_OPTIONS.PAYMENT_METHOD.route_name;

/** Chooses how the order is paid. */
export default function PaymentOptionsModal({
  navigation,
}: ScreenProps<'get_payment_options_modal'>) {
  const styles = useStyles();
  const texts = useTexts();
  const dispatch = useAppDispatch();
  const { white } = useColors();
  const modes = useScreenModes();
  // Follows the window, so the sheet's limit of 65 percent adapts when the phone is turned: a
  // height of 800 allows 520, and a longer list scrolls within that.
  const { height } = useWindowDimensions();
  // Added to the list's margin of 16 to keep the last option clear of the system's bar: an inset
  // of 34 gives 50.
  const { bottom } = useSafeAreaInsets();
  const selected = useAppSelector(selectPaymentMode);
  const isWide = isLandscapeMode(modes);
  const coversFeedback = isWide || isMobileBrowser(modes);
  const close = () => void handleSafeGoBack(navigation);

  usePageLock(true);
  // The cleanup runs on closing and also when the screen mode changes, so feedback is shown again
  // before the effect decides anew. It dispatches false even if nothing was hidden.
  useEffect(() => {
    if (coversFeedback) dispatch(hideFeedbackOnOverlay(true));
    return () => void dispatch(hideFeedbackOnOverlay(false));
  }, [coversFeedback, dispatch]);

  // The whole title bar closes the sheet when pressed, but is kept out of the tab order and isn't
  // announced as a control, as PaymentSheetTitle gets a close handler of its own.
  return (
    <ModalWrapper
      webType={MODAL_TYPES.WEB_MODAL_FIT_CONTENT}
      mobileType={MODAL_TYPES.BOTTOM_SHEET}
      aria-label={texts.PAYMENT_OPTIONS}
    >
      <K3VView
        webID={VIEW_ID.PAYMENT_MODAL}
        style={isWide ? styles.box : [styles.sheet, { maxHeight: height * 0.65 }]}
      >
        <Pressable accessible={false} tabIndex={-1} onPress={close}>
          <PaymentSheetTitle
            screenName={screenName}
            title={texts.PAYMENT_OPTIONS}
            closeColor={white}
            onClose={close}
          />
        </Pressable>
        <ScrollView showsVerticalScrollIndicator={false}>
          <View
            role="radiogroup"
            aria-label={texts.PAYMENT_OPTIONS}
            style={[styles.list, { marginBottom: 16 + bottom }]}
          >
            <PaymentOptionsScreen selected={selected} navigation={navigation} />
          </View>
        </ScrollView>
      </K3VView>
    </ModalWrapper>
  );
}

/**
 * In the sheet, the hidden overflow cuts the content to the rounded top corners, and the grey
 * stands after the spread so that it replaces any background from sheetSurface.
 */
const useStyles = makeStyles((colors) => ({
  box: { flex: 1, backgroundColor: colors.grey },
  sheet: {
    ...sheetSurface(colors),
    overflow: 'hidden',
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: colors.grey,
  },
  list: {
    marginHorizontal: 16,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.borderColor,
    backgroundColor: colors.white,
  },
}));
