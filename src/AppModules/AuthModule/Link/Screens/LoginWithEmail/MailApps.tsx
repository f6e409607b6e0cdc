import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { showFailedPress } from '#/K3VBaseModule/Messages/FlashMessages';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { openLink } from '#/K3VBaseModule/Utils/openLink';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { openMailApp } from '#/platform/device/mailApp';
import { Vector } from '#/platform/ui/vector';
import { GMAIL_URL, OUTLOOK_URL, SCREEN_NAME, VIEW_ID } from '../../../AuthConstants';
import { useAuthStyle } from '../../../Styles/useAuthStyle';
import { INBOX_LOGOS } from './mailPictures';

const INBOXES = [
  { name: 'Gmail', address: GMAIL_URL, logo: INBOX_LOGOS.gmail },
  { name: 'Outlook', address: OUTLOOK_URL, logo: INBOX_LOGOS.outlook },
];

async function openInbox() {
  if (!(await openMailApp())) showFailedPress();
}

/** Ways to the mail: inboxes of the web on wide screens, the device's own app on phones. */
export function MailApps() {
  const texts = useTexts();
  const styles = useAuthStyle();
  const colors = useColors();
  const isWide = useIsWide();
  return (
    <>
      {isWide && (
        <View style={styles.mailIconContainer}>
          {INBOXES.map(({ name, address, logo }) => (
            <K3VTouchableOpacity
              key={name}
              role="link"
              screenName={SCREEN_NAME.LOGIN_SCREEN}
              id={VIEW_ID.SIGN_UP_BUTTON}
              style={styles.mailIconPadding}
              onPress={() => openLink(address)}
            >
              <Vector svg={logo} {...styles.mailIcons} />
              <K3VText style={styles.mailIconTxtStyle}>
                {texts.formatString(texts.OPEN_INBOX, name)}
              </K3VText>
            </K3VTouchableOpacity>
          ))}
        </View>
      )}
      {!isWeb() && (
        <K3VTouchableOpacity
          screenName={SCREEN_NAME.EMAIL_CONFIRMATION_SCREEN}
          id="open_email_app"
          style={[styles.openEmailStyle, { alignItems: 'center' }]}
          onPress={openInbox}
        >
          <K3VIcon icon={FONT_ICON.EMAIL_FILL} size={45} color={colors.blue} />
          <K3VText style={styles.mailIconTxtStyle}>{texts.OPEN_EMAIL_APP}</K3VText>
        </K3VTouchableOpacity>
      )}
    </>
  );
}
