/*
 * Shows a sheet at the bottom of the screen with a field for the customer's own tip and the
 * order's total, which follows the typing. It keeps no state: the amount comes in as `customTip`,
 * each change goes out through `onChangeTip`, and the caller decides when the sheet is visible.
 * Submitting and closing are separate ways out, and only closing gives the typed amount up.
 */
import { Keyboard, KeyboardAvoidingView, StatusBar, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectTotalWithoutDiscount } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { CloseButton } from '#/K3VBaseModule/UI/CustomUI/CloseButton/CloseButton';
import { K3VButton } from '#/K3VBaseModule/UI/CustomUI/K3VButton/K3VButton';
import { K3VModalWrapper } from '#/K3VBaseModule/UI/CustomUI/K3VModalWrapper/K3VModalWrapper';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { SCREEN_NAME } from '../../BasketConstants';
import { VIEW_ID } from '../../BasketViewIds';
import { grandTotalWithMarketFee } from '../../Utils/tips';
import { useDriverTipsStyle } from './driverTipsStyle';
import { TipInput } from './TipInput';

interface DriverTipsModalProps {
  readonly modalVisible: boolean;
  /**
   * The text as typed, not yet in the basket. It may be empty.
   */
  readonly customTip: string;
  /**
   * Gets the text after `TipInput` has put it through `formatTipValue`, so a typed 7,50 arrives as
   * 7.50.
   */
  readonly onChangeTip: (tip: string) => void;
  readonly currency: string;
  /**
   * Called by the button and by the keyboard's "done" key. The button isn't disabled for an empty
   * field, so the handler has to cope with one.
   */
  readonly onSubmit: () => void;
  readonly onCloseHandler: () => void;
}

const screenName = SCREEN_NAME.DRIVER_TIP_SCREEN;

/** Where a tip of the customer's own is typed on upright screens. */
export function DriverTipsModal({
  modalVisible,
  customTip,
  onChangeTip,
  currency,
  onSubmit,
  onCloseHandler,
}: DriverTipsModalProps) {
  const styles = useDriverTipsStyle();
  const texts = useTexts();
  const { bottom } = useSafeAreaInsets();
  // Worked out again for each typed character, as the selector closes over the present
  // `customTip`. An empty field counts as 0, because `Number('')` is 0. An order of £7.99 with
  // 7.50 typed reads £15.49.
  const total = useAppSelector((state) =>
    grandTotalWithMarketFee(state, selectTotalWithoutDiscount(state), Number(customTip)),
  );
  // Shared by the close button and the wrapper's own request to close, so that both put the amount
  // back and take the keyboard away.
  function close() {
    onCloseHandler();
    Keyboard.dismiss();
  }
  // The frame pushes the sheet to the bottom edge, where the keyboard would cover it, hence the
  // avoiding view. `StatusBar.currentHeight` has a value on Android only, so elsewhere the offset
  // is 0. The bottom inset is added to the sheet's padding of 20: an inset of 34 makes 54.
  return (
    <K3VModalWrapper
      isVisible={modalVisible}
      animationIn="slideInUp"
      style={styles.sheetFrame}
      onRequestClose={close}
      aria-label={texts.ENTER_TIP}
    >
      <KeyboardAvoidingView
        behavior="padding"
        keyboardVerticalOffset={StatusBar.currentHeight ?? 0}
      >
        <K3VView
          screenName={screenName}
          id={VIEW_ID.CUSTOM_TIP_MODAL}
          style={[styles.sheet, { paddingBottom: 20 + bottom }]}
        >
          <View style={styles.header}>
            <K3VText
              screenName={screenName}
              id={VIEW_ID.ENTER_TIP}
              role="heading"
              aria-level={2}
              style={styles.sheetTitle}
            >
              {texts.ENTER_TIP}
            </K3VText>
            <CloseButton
              screenName={screenName}
              id={VIEW_ID.MODAL_CLOSE_ICON}
              size={22}
              style={styles.sheetClose}
              onPress={close}
            />
          </View>
          <View style={styles.sheetEntry}>
            <K3VText screenName={screenName} id={VIEW_ID.CURRENCY} style={styles.currency}>
              {currency}
            </K3VText>
            <TipInput
              value={customTip}
              onChange={onChangeTip}
              onSubmit={onSubmit}
              placeholder={texts.ENTER_TIP_AMOUNT}
              style={styles.amount}
            />
          </View>
          <K3VText screenName={screenName} id={VIEW_ID.YOUR_ORDER_IS} style={styles.total}>
            {`${texts.YOUR_ORDER_IS}${currency}${total}`}
          </K3VText>
          <K3VButton
            screenName={screenName}
            id={VIEW_ID.ADD_TIP_BUTTON}
            uppercase
            title={texts.ADD_TIP}
            onPress={onSubmit}
          />
        </K3VView>
      </KeyboardAvoidingView>
    </K3VModalWrapper>
  );
}
