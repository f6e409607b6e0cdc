import { View } from 'react-native';
import { getWhatsAppShareURL } from '#/AppModules/MenuModule/Utils/menuLinks';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VDivider } from '#/K3VBaseModule/UI/CustomUI/K3VDivider/K3VDivider';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { copyToClipboard, openShareOption } from '#/K3VBaseModule/Utils/DeviceActions';
import { openLink } from '#/K3VBaseModule/Utils/openLink';
import { useGroupOrderingStyle } from './groupOrderingStyle';

const screenName = SCREEN_OPTIONS.GROUP_ORDERING.route_name;

interface GroupOrderingShareViewProps {
  readonly groupURL: string;
  /** The link with a few words around it. */
  readonly message: string;
  readonly isLandScapeScreen: boolean;
}

/** The group's link, and the ways to send it. */
export function GroupOrderingShareView(props: GroupOrderingShareViewProps) {
  const { groupURL, message, isLandScapeScreen } = props;
  const styles = useGroupOrderingStyle();
  const texts = useTexts();
  const { defaultWhite } = useColors();
  const whatsApp = (
    <K3VTouchableOpacity
      screenName={screenName}
      id="whatsapp"
      aria-label={texts.WHATSAPP}
      style={[styles.shareButton, styles.whatsApp, isLandScapeScreen && styles.whatsAppBeside]}
      onPress={() => void openLink(getWhatsAppShareURL(message))}
    >
      <K3VIcon icon={FONT_ICON.WHATSAPP_FILL} size={32} color={defaultWhite} />
    </K3VTouchableOpacity>
  );
  return (
    <View style={styles.share}>
      <K3VText role="heading" aria-level={2} style={styles.title}>
        {texts.GO_SHARE_LINK}
      </K3VText>
      <View style={styles.linkRow}>
        <View style={styles.linkBox}>
          <K3VText screenName={screenName} id="group_link" numberOfLines={1} style={styles.link}>
            {groupURL}
          </K3VText>
          <K3VTouchableOpacity
            screenName={screenName}
            id="copy_link"
            hitSlop={16}
            onPress={() => void copyToClipboard(groupURL)}
          >
            <K3VText style={styles.copy}>{texts.GO_COPY_LINK}</K3VText>
          </K3VTouchableOpacity>
        </View>
        {isLandScapeScreen && whatsApp}
      </View>
      {!isLandScapeScreen && (
        <>
          <K3VDivider />
          <K3VText style={styles.title}>{texts.SHARE_THIS_LINK}</K3VText>
          <View style={styles.shareButtons}>
            {whatsApp}
            <K3VTouchableOpacity
              screenName={screenName}
              id="share"
              aria-label={texts.SHARE}
              style={styles.shareButton}
              onPress={() => void openShareOption(message)}
            >
              <K3VIcon icon={FONT_ICON.SHARE_FILL} size={28} />
            </K3VTouchableOpacity>
          </View>
        </>
      )}
    </View>
  );
}
