/*
 * Shows a line of text that invites the user to the app's beta and opens the join link when
 * pressed. It appears only while the order is pending, in the Yumvia app, and not on the web. The
 * whole line is one link, though its three parts are styled differently.
 */
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { buildKeys } from '#/platform/build/buildKeys';
import { VIEW_ID } from '../../OrderManagementViewIds';
import { handleJoinBetaClick } from '../../Utils/storeLinks';

export interface JoinBetaTextViewProps {
  readonly screenName: string;
  readonly isPendingOrder: boolean;
  /**
   * True unless stated, which gives the line the paddings of the order page. A caller that spaces
   * the line itself passes false.
   */
  readonly fromOrderStatus?: boolean;
}

/** Looks for testers of the marketplace's app among those who wait for an order. */
export function JoinBetaTextView({
  screenName,
  isPendingOrder,
  fromOrderStatus = true,
}: JoinBetaTextViewProps) {
  const styles = useStyles();
  const texts = useTexts();
  // All three conditions have to hold; otherwise nothing is drawn and no space is taken.
  if (!isPendingOrder || !isYumviaApp() || isWeb()) return null;
  // The parts are nested in one text so that they flow and wrap as a single sentence. JSX drops
  // the line breaks between them, so any space between the parts has to be within the words
  // themselves.
  return (
    <K3VTouchableOpacity
      role="link"
      style={fromOrderStatus && styles.onOrderPage}
      onPress={() => void handleJoinBetaClick()}
    >
      <K3VText screenName={screenName} id={VIEW_ID.WHATS_NEW_TEXT} style={styles.text}>
        {texts.WHATS_NEW_TEXT}
        <K3VText screenName={screenName} id={VIEW_ID.YUMVIA_CLICK_TEXT} style={styles.app}>
          {`${buildKeys.APP_NAME}${texts.CLICK_TEXT}`}
        </K3VText>
        <K3VText screenName={screenName} id={VIEW_ID.JOIN_BETA_TEXT} style={styles.link}>
          {texts.JOIN_BETA_TEXT}
        </K3VText>
      </K3VText>
    </K3VTouchableOpacity>
  );
}

const useStyles = makeStyles((colors) => ({
  onOrderPage: { paddingHorizontal: 16, paddingVertical: 12 },
  text: { ...typography('REGULAR', 14, 20), color: colors.textMain },
  app: { ...typography('SEMI_BOLD', 14, 20), color: colors.textMain },
  link: { ...typography('REGULAR', 14, 20), color: colors.blue },
}));
