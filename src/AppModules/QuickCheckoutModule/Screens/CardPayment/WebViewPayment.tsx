/*
 * Shows the provider's page in a web view and lays over it what the app has to say: a notice of
 * failure, and a question before the payment is given up. `useCardPage` keeps the state: the
 * page's addresses and messages go into it, and the flags for both layers and the paid order's id
 * come out. The hardware back button and the owner of the ref end in the same `handleBackPress`,
 * so neither gets past the question.
 */
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VButton } from '#/K3VBaseModule/UI/CustomUI/K3VButton/K3VButton';
import { K3VModal } from '#/K3VBaseModule/UI/CustomUI/K3VModal/K3VModal';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { KeyboardAvoidWebView } from '#/K3VBaseModule/UI/CustomUI/KeyboardAvoidWebView/KeyboardAvoidWebView';
import { PageSpinner } from '#/K3VBaseModule/UI/CustomUI/Spinner/PageSpinner';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { onHardwareBack } from '#/platform/device/hardwareBack';
import type { WebViewHandle } from '#/platform/ui/webView';
import { userAgent } from '../../PayByLinkConstants';
import { type CardPageParams, useCardPage } from './useCardPage';

/** A raw data page, such as an error of the service, gives its text to the app. */
const SEND_DATA = `{
  const data = document.querySelector('pre');
  if (data) window.ReactNativeWebView.postMessage(data.textContent);
}`;

/**
 * Names the page, the button and the dialog alike, whether they stand in the sheet or on the
 * screen.
 */
const SCREEN = 'webview_payment';

/**
 * A surrounding close or back button has to go through this handle; navigating away by itself
 * would skip the question.
 */
export interface WebViewPaymentHandle {
  /** Asks before the payment is given up. */
  handleBackPress(): void;
}

interface WebViewPaymentProps {
  readonly ref?: Ref<WebViewPaymentHandle>;
  /**
   * Without params or an address nothing is drawn, and the hardware back press isn't claimed.
   */
  readonly params: CardPageParams | undefined;
  readonly style?: StyleProp<ViewStyle>;
  /** Tells the screen around it which order is being paid. */
  readonly onOrder?: (id: unknown) => void;
}

/** The payment provider's page, watched until the payment has come to an end. */
export function WebViewPayment({ ref, params, style, onOrder }: WebViewPaymentProps) {
  const styles = useStyles();
  const texts = useTexts();
  const isWide = useIsWide();
  const page = useRef<WebViewHandle>(null);
  const payment = useCardPage(params, page);
  const { handleBackPress, paidId } = payment;
  // There is no dependency list, so the handle is renewed with each committed render and never
  // keeps an outdated `handleBackPress`.
  useImperativeHandle(ref, () => ({ handleBackPress }));

  // As an effect event it sees the latest params and handler, although the effect below subscribes
  // only once. False leaves the press to others when there is no page; true keeps it from closing
  // the screen during a payment.
  const claimBack = useEffectEvent(() => {
    if (!params?.url) return false;
    handleBackPress();
    return true;
  });
  useEffect(() => onHardwareBack(() => claimBack()), []);
  // Reads `onOrder` outside the effect's dependencies: a parent that passes a new function at each
  // render causes no further call. The parent is told once on mount, whatever the id is then, and
  // again when the id changes.
  const tellOrder = useEffectEvent(() => onOrder?.(paidId));
  useEffect(() => {
    tellOrder();
  }, [paidId]);

  // Has to stay below the hooks, which React needs in the same order at every render, with or
  // without an address.
  if (!params?.url) return null;
  // Notice and dialog are siblings of the web view, which stays mounted beneath them. Whoever
  // answers NO finds the page as he left it.
  return (
    <View style={styles.page}>
      <KeyboardAvoidWebView
        ref={page}
        screenName={SCREEN}
        id="webview"
        title={texts.PAYMENT}
        url={params.url}
        userAgent={userAgent}
        script={SEND_DATA}
        loadingView={<PageSpinner />}
        onAddress={payment.followAddress}
        onMessage={payment.takeMessage}
        style={style}
      />
      {payment.hasFailed && (
        <View style={styles.failure}>
          <K3VText role="alert" style={styles.failureText}>
            {texts.PAYMENT_FAILED}
          </K3VText>
          <K3VButton
            screenName={SCREEN}
            id="try_again"
            title={texts.TRY_AGAIN}
            style={styles.again}
            onPress={payment.leave}
          />
        </View>
      )}
      <K3VModal
        isVisible={payment.isLeaving}
        screenName={SCREEN}
        descriptionId="webview_modal"
        title=""
        description={texts.WEBVIEW_CANCEL_DESCRIPTION}
        positiveButtonText={texts.YES}
        positiveButtonClicked={payment.leave}
        negativeButtonText={texts.NO}
        negativeButtonClicked={payment.stay}
        requestClose={payment.stay}
        modalContainerStyle={isWide && styles.wideDialog}
      />
    </View>
  );
}

/**
 * In `failure`, `top: 60` has to follow the spread, whose own `top` of 0 would win otherwise.
 */
const useStyles = makeStyles((colors) => ({
  page: { flex: 1, backgroundColor: colors.white },
  // The page's own top stays in view.
  failure: {
    ...StyleSheet.absoluteFill,
    top: 60,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 24,
    padding: 24,
    backgroundColor: colors.white,
  },
  failureText: { ...typography('SEMI_BOLD', 16), textAlign: 'center' },
  again: { minWidth: 200 },
  wideDialog: { width: '40%', alignSelf: 'center' },
}));
