import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { device } from '#/platform/device/info';

/** What the help screens of an order share. */
export const useOrderHelpViewStyle = makeStyles((colors) => {
  const indent = 20;
  const answer = {
    ...typography('REGULAR', 14, 21),
    paddingHorizontal: indent,
    color: colors.textGrey,
  };
  return {
    container: { flexGrow: 1, flexShrink: 1, backgroundColor: colors.white },
    /** The bar of a help screen that stands in a host's pane. */
    webHeaderContainer: { backgroundColor: colors.grey },
    expandViewStyle: { marginTop: -10, paddingBottom: 20 },
    expandContentStyle: answer,
    cancelTextStyle: { ...answer, textAlign: 'justify' },
    /** A phone number that a press dials. */
    commonLinkTextStyle: { ...typography('MEDIUM', 14, 21), color: colors.blue },
    buttonView: {
      flexDirection: 'row',
      justifyContent: 'space-evenly',
      marginTop: 16,
      ...(device.isTablet ? undefined : { width: '100%' as const }),
      // On the site the buttons share the row.
      ...(isWeb() && { paddingHorizontal: indent, gap: 12 }),
    },
    customButtonView: { marginLeft: isWeb() ? 0 : indent, justifyContent: 'space-between' },
  };
});
