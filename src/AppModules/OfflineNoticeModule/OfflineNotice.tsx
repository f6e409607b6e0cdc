import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { getNetworkStatus } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isIOS } from '#/K3VBaseModule/Utils/Platform';

interface OfflineNoticeProps {
  readonly isFullScreenView?: boolean;
  /** In place of the usual text. */
  readonly offlineMessage?: string;
}

/** A bar that says that the device is offline; nothing while it isn't. */
export default function OfflineNotice({
  isFullScreenView = true,
  offlineMessage,
}: OfflineNoticeProps) {
  const texts = useTexts();
  const styles = useStyles();
  const isConnected = useAppSelector(getNetworkStatus);
  return (
    <View aria-live="polite">
      {!isConnected && (
        <View style={[styles.bar, isFullScreenView ? styles.fullScreen : styles.inside]}>
          <K3VText style={[styles.text, isFullScreenView && styles.fullScreenText]}>
            {offlineMessage ?? texts.NO_INTERNET_CONNECTION}
          </K3VText>
        </View>
      )}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  bar: {
    width: '100%',
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
  },
  fullScreen: { marginTop: isIOS() ? 10 : 0, backgroundColor: colors.primaryColor },
  inside: { backgroundColor: colors.red },
  text: {
    ...typography('SEMI_BOLD', 14),
    textAlign: 'center',
    color: colors.defaultWhite,
  },
  fullScreenText: { color: colors.buttonTextColor },
}));
