/*
 * Asks for a last consent before an amount is moved from the wallet to the card. The amount, order
 * and kind of transaction arrive as route params; on opening, the transaction's details are
 * requested for them. Cancel and the cross both go back without a transfer. Proceeding first puts
 * the wallet in place of the pages above it and then starts the withdrawal, unless a transfer is
 * running already.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleSafeGoBack, replaceTop } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { selectCurrencySymbol } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { CloseButton } from '#/K3VBaseModule/UI/CustomUI/CloseButton/CloseButton';
import { K3VButton } from '#/K3VBaseModule/UI/CustomUI/K3VButton/K3VButton';
import { usePageLock } from '#/K3VBaseModule/UI/CustomUI/K3VModalWrapper/usePageLock';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { ModalWrapper } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/ModalWrapper';
import { MODAL_TYPES } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/modalKinds';
import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { circle } from '#/K3VBaseModule/UI/Theme/circle';
import { sheetSurface } from '#/K3VBaseModule/UI/Theme/dialogLook';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { getRoundedAmount } from '#/K3VBaseModule/Utils/Formatting';
import { isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { getTransactionDetailsAction, postWalletWidthrawal } from '../WalletActions';
import { selectIsTransferring } from '../WalletSelectors';

/** This popup, the details below it, and the page from which these were opened. */
const REPLACED = 3;

/** Asks before money goes from the wallet to the card. */
export default function ConfirmTransactionPopup({
  navigation,
  route,
}: ScreenProps<'confirm_transaction_modal'>) {
  // The popup can be opened without params; the empty object keeps this line from throwing, and
  // all three values are then undefined.
  const { amount, orderId, transactionType } = route.params ?? {};
  const styles = useStyles();
  const texts = useTexts();
  const isWide = useIsWide();
  const { bottom } = useSafeAreaInsets();
  // The store itself is taken, not a selected value, so that the press handler can read the state
  // of that very moment without the popup rendering again at each change.
  const { dispatch, getState } = useAppStore();
  const symbol = useAppSelector(selectCurrencySymbol);
  usePageLock(true);

  // Runs on opening, and again if one of the params changes. An order that doesn't pass the check
  // sends no request, though the popup still shows its amount.
  useEffect(() => {
    if (isValidElement(orderId))
      dispatch(getTransactionDetailsAction(orderId, amount, transactionType ?? null));
  }, [dispatch, orderId, amount, transactionType]);

  // Shared by the cross and Cancel; it changes nothing in the store.
  const leave = () => void handleSafeGoBack(navigation);

  function proceed() {
    // Read at the press and not at the last render: a value from the render could be out of date
    // at a quick second press, and the money would be asked for twice.
    if (selectIsTransferring(getState())) return;
    // With wallet, details and this popup on top, all three give way to one wallet page. Going
    // back from there doesn't lead to the details or to this question again.
    replaceTop(REPLACED, { name: SCREEN_OPTIONS.WALLET.route_name });
    // The wallet opens after this press, and finds the money on its way.
    dispatch(postWalletWidthrawal({ amount, orderId, transactionType }));
  }

  // A press on the backdrop is switched off, so the question isn't dismissed by a touch beside it.
  // The lower inset is added to the padding: with an inset of 34 the buttons end 54 above the
  // edge.
  return (
    <ModalWrapper
      webType={MODAL_TYPES.AUTO}
      mobileType={MODAL_TYPES.BOTTOM_SHEET}
      onBackdropPress={false}
      aria-label={texts.TRANSACTION_POPUP_MESSAGE}
    >
      <View style={[styles.panel, !isWide && styles.sheet, { paddingBottom: 20 + bottom }]}>
        <View style={styles.head}>
          <K3VText role="heading" aria-level={2} style={styles.title}>
            {texts.TRANSACTION_POPUP_MESSAGE}
          </K3VText>
          <CloseButton size={20} style={styles.close} onPress={leave} />
        </View>
        <K3VText style={styles.amount}>{`${symbol}${getRoundedAmount(amount)}`}</K3VText>
        <View style={styles.buttons}>
          <K3VButton
            mode="outlined"
            uppercase
            title={texts.CANCEL}
            style={[styles.button, styles.cancel]}
            buttonTextStyle={styles.cancelText}
            onPress={leave}
          />
          <K3VButton uppercase title={texts.PROCEED} style={styles.button} onPress={proceed} />
        </View>
      </View>
    </ModalWrapper>
  );
}

/**
 * The sheet style must come after the panel's: its flexGrow of 0 undoes the 1, so that in a narrow
 * window the sheet is as high as its content, while in a wide one the panel fills the dialog.
 */
const useStyles = makeStyles((colors) => ({
  panel: { flexGrow: 1, justifyContent: 'space-between', gap: 16, padding: 20 },
  sheet: { ...sheetSurface(colors), flexGrow: 0 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { ...typography('BOLD', 18, 24), flex: 1, color: colors.textMain },
  close: { ...circle(36), backgroundColor: colors.grey },
  amount: { ...typography('BOLD', 34), textAlign: 'center', color: colors.textMain },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1, height: 52 },
  cancel: { borderWidth: 1, borderColor: brandText(colors), backgroundColor: colors.white },
  cancelText: { color: brandText(colors) },
}));
