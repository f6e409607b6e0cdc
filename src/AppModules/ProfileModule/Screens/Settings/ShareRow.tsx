/*
 * Draws the buttons that send an invitation with the referral link. ShareRow decides which ways
 * are offered, builds the message for each from its own text, and hands it to a device action on
 * press. ShareButton only draws a picture with a title and passes the press on.
 */
import { Image, View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import {
  openShareOption,
  shareMessageToMessageApp,
  shareMessageToWhatsApp,
} from '#/K3VBaseModule/Utils/DeviceActions';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { SCREEN_NAME, VIEW_ID } from '../../ProfileViewIds';
import { getShareImage } from './getShareImage';
import { useReferralStyle } from './useReferralStyle';

const SCREEN = SCREEN_NAME.REFERRAL_SCREEN;

interface ShareButtonProps {
  readonly id: string;
  /**
   * Serves twice: as the test id of the picture and, outside the web, as the key by which
   * getShareImage finds the file. A new way to share needs an entry in that map too.
   */
  readonly imageId: string;
  readonly textId: string;
  readonly title: string;
  readonly onPress: () => void;
}

/**
 * On the web the picture is the WhatsApp sign whatever `imageId` says. That holds because ShareRow
 * offers no other button there; a second web button would need its own icon. The image has an
 * empty `alt` since the title beside it already names the button.
 */
function ShareButton({ id, imageId, textId, title, onPress }: ShareButtonProps) {
  const { styles } = useReferralStyle();
  const { whatsappGreen } = useColors();
  return (
    <K3VTouchableOpacity screenName={SCREEN} id={id} style={styles.share} onPress={onPress}>
      {isWeb() ? (
        <K3VIcon
          screenName={SCREEN}
          id={imageId}
          icon={FONT_ICON.WHATSAPP_FILL}
          size={32}
          color={whatsappGreen}
        />
      ) : (
        <Image
          {...setTestId(SCREEN, imageId)}
          source={getShareImage(imageId)}
          alt=""
          style={styles.shareImage}
        />
      )}
      <K3VText screenName={SCREEN} id={textId} style={styles.shareText}>
        {title}
      </K3VText>
    </K3VTouchableOpacity>
  );
}

/** Ways to send an invitation that holds the link. Sites and wide screens offer WhatsApp alone. */
export function ShareRow({ link }: { readonly link: string }) {
  const texts = useTexts();
  const { styles, isWideLayout } = useReferralStyle();
  // Both conditions must hold: a site gets WhatsApp alone even in a narrow window, and so does an
  // installed app in the wide layout.
  const hasAllWays = !isWeb() && !isWideLayout;
  // Runs on press, so the message holds the link and texts of the latest render. `void` in the
  // handlers drops the result: nothing here waits for the sharing to end.
  const invite = (text: string) => texts.formatString(text, link);
  return (
    <View style={styles.shareRow}>
      {hasAllWays && (
        <ShareButton
          id={VIEW_ID.SHARE_MESSAGE_BUTTON}
          imageId={VIEW_ID.SHARE_MESSAGE_IMAGE}
          textId={VIEW_ID.SHARE_MESSAGE_TEXT}
          title={texts.MESSAGE}
          onPress={() => void shareMessageToMessageApp(invite(texts.REFERRAL_INFO_TEXT_FOR_SMS))}
        />
      )}
      <ShareButton
        id={VIEW_ID.SHARE_WHATSAPP_BUTTON}
        imageId={VIEW_ID.SHARE_WHATSAPP_IMAGE}
        textId={VIEW_ID.SHARE_WHATSAPP_TEXT}
        title={texts.WHATSAPP}
        onPress={() => void shareMessageToWhatsApp(invite(texts.REFERRAL_INFO_TEXT_FOR_WHATS_APP))}
      />
      {hasAllWays && (
        <ShareButton
          id={VIEW_ID.SHARE_OPTION_BUTTON}
          imageId={VIEW_ID.SHARE_OPTION_IMAGE}
          textId={VIEW_ID.SHARE_OPTION_TEXT}
          title={texts.SHARE}
          onPress={() => void openShareOption(invite(texts.REFERRAL_INFO_TEXT_FOR_SOCIAL_APP))}
        />
      )}
    </View>
  );
}
