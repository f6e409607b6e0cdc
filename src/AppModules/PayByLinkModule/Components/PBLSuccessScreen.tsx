/*
 * Shows how a payment link's order stands: a picture, a sentence, the order's number and amount
 * once it is paid, and a button for another look where the result is still open. The caller
 * decides the result, and everything on the screen is derived from that one value. On mounting it
 * reports an analytics event for the results listed in EVENTS, and it announces the sentence to
 * screen readers whenever the text changes. The button's busy state comes from the store, not from
 * the caller.
 */
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { PBL_VIEW_ID } from '#/AppModules/QuickCheckoutModule/PayByLinkConstants';
import { WAITING_ANIMATION } from '#/AppModules/SupportModule/Images/waitingAnimation';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import success from '#/K3VBaseModule/Images/Animations/success.json';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VButton } from '#/K3VBaseModule/UI/CustomUI/K3VButton/K3VButton';
import { K3VStatusBar } from '#/K3VBaseModule/UI/CustomUI/K3VStatusBar/K3VStatusBar';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { legibleOn } from '#/K3VBaseModule/UI/Theme/colorMath';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { getRoundedAmount } from '#/K3VBaseModule/Utils/Formatting';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { Animation } from '#/platform/ui/animation';
import { announce } from '#/platform/ui/announce';
import type { LinkNotice } from '../Utils/judgeLink';

const screenName = 'pbl_success_screen';

/** The others are no end of a payment. */
const EVENTS: Partial<Record<LinkNotice, string>> = {
  expiredLink: SEGMENT_EVENTS.RENDER_EXPIRED_LINK,
  expiredOrder: SEGMENT_EVENTS.RENDER_EXPIRED_ORDER,
  paid: SEGMENT_EVENTS.RENDER_ORDER_SUCCESS,
};

interface PBLSuccessScreenProps {
  readonly result: LinkNotice;
  /**
   * Goes into the analytics event for any result that has one, but is printed only for a paid
   * order.
   */
  readonly id?: LooseNumber | Missing;
  readonly total?: LooseNumber | Missing;
  /** Looks once more, where that can tell more. */
  readonly onCheck?: () => void;
}

/** The results that another look may change. */
const OPEN: readonly LinkNotice[] = ['uncertain', 'processing', 'failed'];

/**
 * Rendered only when there is a handler to call and the result is in OPEN. A failed result asks to
 * try again, the other two to check the payment.
 */
function CheckButton({ result, onCheck }: Pick<PBLSuccessScreenProps, 'result' | 'onCheck'>) {
  const styles = useStyles();
  const texts = useTexts();
  // While a check runs the button shows its loader and has no press handler, so repeated presses
  // don't start further checks.
  const isChecking = useAppSelector((state) => state.orderManagementState.showPBLOrderProcessing);
  return (
    <K3VButton
      screenName={screenName}
      id="check_button"
      title={result === 'failed' ? texts.TRY_AGAIN : texts.CHECK_PAYMENT}
      loading={isChecking}
      style={styles.button}
      // Disabled, it would lose the focus of whoever has pressed a key.
      onPress={isChecking ? undefined : onCheck}
    />
  );
}

function Picture({ result }: { readonly result: LinkNotice }) {
  const styles = useStyles();
  const { borderRed, iconColor } = useColors();
  // These two results play an animation once, without looping; the others get a still icon.
  if (result === 'paid' || result === 'expiredOrder')
    return (
      <Animation
        source={result === 'paid' ? success : WAITING_ANIMATION}
        loop={false}
        style={styles.animation}
      />
    );
  // A clock says that the outcome is still to come. What is left, namely cancelled, expiredLink
  // and failed, gets the red cross.
  const isWaiting = result === 'processing' || result === 'uncertain';
  return (
    <K3VIcon
      screenName={screenName}
      id="close_icon"
      icon={isWaiting ? FONT_ICON.CLOCK : FONT_ICON.WRONG}
      size={60}
      color={isWaiting ? iconColor : borderRed}
    />
  );
}

/** What has become of a payment link's order. */
export function PBLSuccessScreen({ result, id, total, onCheck }: PBLSuccessScreenProps) {
  const styles = useStyles();
  const texts = useTexts();
  const isPaid = result === 'paid';
  // An effect event reads the current result and id without making them dependencies of the effect
  // below. Results missing from EVENTS, such as processing, send nothing.
  const track = useEffectEvent(() => {
    const event = EVENTS[result];
    if (event) trackEvent(event, { orderId: id });
  });
  // The event is tied to mounting, so the renders that a running check causes don't send it again.
  useEffect(() => track(), []);

  // Each result has its sentence here, and a new LinkNotice needs one as well, or the notice would
  // be empty. The object is rebuilt on each render, but the lookup gives a string, which the
  // effect below compares by value, so an unchanged sentence isn't announced twice.
  const says = {
    paid: texts.PBL_PAYMENT_SUCCESS,
    cancelled: texts.YOUR_ORDER_CANCELLED,
    processing: texts.PROCESSING_PAYMENT,
    uncertain: texts.ORDER_MAY_BE_PLACED,
    expiredOrder: texts.PBL_EXPIRED_ERROR,
    expiredLink: texts.INVALID_LINK_ERROR,
    failed: texts.WENT_WRONG,
  }[result];
  // The notice takes the place of what a screen reader was on.
  useEffect(() => announce(says), [says]);
  // The number and the amount are tested separately, so a paid order that lacks one still shows
  // the other. Passing onCheck isn't enough for a button: with expiredLink it stays hidden, with
  // uncertain it appears.
  return (
    <View style={styles.view}>
      <K3VStatusBar />
      <Picture result={result} />
      <K3VText
        screenName={screenName}
        id={isPaid ? PBL_VIEW_ID.PBL_SUCCESS_TEXT : PBL_VIEW_ID.PBL_EXPIRED_ID}
        style={[styles.notice, isPaid && styles.success]}
      >
        {says}
      </K3VText>
      {isPaid && isValidString(id) && (
        <K3VText screenName={screenName} id={PBL_VIEW_ID.PBL_OPTION_ID} style={styles.fact}>
          {`${texts.ORDER_ID} #${id}`}
        </K3VText>
      )}
      {isPaid && isValidString(total) && (
        <K3VText screenName={screenName} id={PBL_VIEW_ID.PBL_AMOUNT_TEXT} style={styles.fact}>
          {`${texts.AMOUNT} ${getRoundedAmount(total)}`}
        </K3VText>
      )}
      {onCheck && OPEN.includes(result) && <CheckButton result={result} onCheck={onCheck} />}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  view: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    padding: 24,
    backgroundColor: colors.white,
  },
  animation: { width: '60%', maxWidth: 240, aspectRatio: 1 },
  notice: { ...typography('SEMI_BOLD', 18, 26), textAlign: 'center', color: colors.textMain },
  success: {
    ...typography('BOLD', 22, 30),
    color: legibleOn(colors.white, colors.successGreen),
  },
  button: { minHeight: 52, paddingHorizontal: 24 },
  fact: { ...typography('REGULAR', 16, 22), color: colors.textMain },
}));
