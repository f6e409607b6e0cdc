import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectHelpOption } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import {
  selectGuestUserToken,
  selectHasUserLoggedIn,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { SCREEN_NAME, VIEW_ID } from '../../OrderManagementViewIds';
import { openReceiptHelp } from './openReceiptHelp';
import type { HelpInPane } from './ReceiptHelp';
import type { ReceiptRoute } from './receiptRoute';

const screenName = SCREEN_NAME.VIEW_ORDER;

interface ReceiptHelpLinkProps {
  readonly route: ReceiptRoute;
  /** Given in a pane, where the help takes the receipt's place. */
  readonly showInPane?: (help: HelpInPane) => void;
}

/** Leads to the help for the order, which only customers with an account have. */
export function ReceiptHelpLink({ route, showInPane }: ReceiptHelpLinkProps) {
  const styles = useStyles();
  const store = useAppStore();
  const { HELP } = useTexts();
  const isOffered = useAppSelector(
    (state) =>
      selectHelpOption(state) &&
      selectHasUserLoggedIn(state) &&
      selectGuestUserToken(state) === null,
  );
  if (!isOffered) return null;
  return (
    <K3VTouchableOpacity
      screenName={screenName}
      id={VIEW_ID.LIVE_CHAT_VIEW}
      hitSlop={8}
      style={styles.press}
      onPress={() => openReceiptHelp(store, route, showInPane)}
    >
      <K3VText screenName={screenName} id={VIEW_ID.LIVE_CHAT} style={styles.text}>
        {HELP}
      </K3VText>
    </K3VTouchableOpacity>
  );
}

const useStyles = makeStyles((colors) => ({
  press: { minHeight: 32, justifyContent: 'center', paddingHorizontal: 12 },
  text: { ...typography('SEMI_BOLD', 16, 23), color: brandText(colors) },
}));
