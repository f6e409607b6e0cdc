/*
 * Frames the payment provider's page as a bottom sheet or, on the web, a vertical modal. The
 * address comes from the basket's state and not from the route, so the frame can stand with its
 * close button alone until `newCardUrl` is filled. The page is then mounted with the route's
 * params and that address. Close button and backdrop share one function, which leaves the decision
 * to the page if there is one.
 */
import { useRef } from 'react';
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleSafeGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { CloseButton } from '#/K3VBaseModule/UI/CustomUI/CloseButton/CloseButton';
import { ModalWrapper } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/ModalWrapper';
import { MODAL_TYPES } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/modalKinds';
import { circle } from '#/K3VBaseModule/UI/Theme/circle';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { WebViewPayment, type WebViewPaymentHandle } from './WebViewPayment';

const RADIUS = 20;

/** Opens with the press on pay; the provider's page follows once its address is known. */
export default function NewCardPaymentModal({
  navigation,
  route,
}: ScreenProps<'new_card_payment_modal'>) {
  const styles = useStyles();
  const texts = useTexts();
  const isWide = useIsWide();
  // Null as long as no address is known, because the page isn't mounted until then; `close` reads
  // it at the press.
  const payment = useRef<WebViewPaymentHandle>(null);
  const url = useAppSelector(({ basketState }) => basketState.newCardUrl);
  const close = () => {
    // With a page, its own question comes first. Without one there is nothing to ask about, so the
    // sheet goes back at once.
    if (payment.current) payment.current.handleBackPress();
    else handleSafeGoBack(navigation);
  };
  return (
    <ModalWrapper
      webType={MODAL_TYPES.WEB_MODAL_VERTICAL}
      mobileType={MODAL_TYPES.BOTTOM_SHEET}
      isSafeArea={false}
      customBackDropPress
      backDropPressAction={close}
      onBackdropPress={false}
      aria-label={texts.PAYMENT}
    >
      <View style={[styles.panel, !isWide && styles.sheet]}>
        {url ? (
          <WebViewPayment ref={payment} params={{ ...route.params, url }} style={styles.page} />
        ) : null}
        <CloseButton
          screenName={route.name}
          id="close_button"
          size={20}
          hitSlop={{ top: 10, right: 10, bottom: 10, left: 10 }}
          style={styles.close}
          onPress={close}
        />
      </View>
    </ModalWrapper>
  );
}

/**
 * `overflow: 'hidden'` cuts the page to the panel's shape. The panel's own corners are rounded in
 * the narrow layout only.
 */
const useStyles = makeStyles((colors) => ({
  panel: { flex: 1, overflow: 'hidden', backgroundColor: colors.white },
  sheet: { borderTopLeftRadius: RADIUS, borderTopRightRadius: RADIUS },
  page: { borderTopLeftRadius: RADIUS, borderTopRightRadius: RADIUS },
  close: {
    position: 'absolute',
    top: 12,
    right: 12,
    ...circle(35),
    backgroundColor: colors.smoothDark,
  },
}));
