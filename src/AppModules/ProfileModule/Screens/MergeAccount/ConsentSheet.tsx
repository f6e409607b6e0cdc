/*
 * Shows the points of consent over the merge screen and lets them be closed again. The parent owns
 * the visibility: the backdrop, the system's request to close and the close button all end in the
 * same onClose. Nothing is recorded or dispatched here, so opening or closing the sheet doesn't
 * agree to anything by itself.
 */
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { CloseButton } from '#/K3VBaseModule/UI/CustomUI/CloseButton/CloseButton';
import { K3VModalWrapper } from '#/K3VBaseModule/UI/CustomUI/K3VModalWrapper/K3VModalWrapper';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { SCREEN_NAME, VIEW_ID } from '../../ProfileViewIds';
import { useMergeStyles } from './useMergeStyles';

/** What the user agrees to by merging, in this order. */
export const MEREG_CONSENTS = [
  'MERGE_ACCOUNT_CONSENT_1',
  'MERGE_ACCOUNT_CONSENT_2',
  'MERGE_ACCOUNT_CONSENT_3',
  'MERGE_ACCOUNT_CONSENT_4',
] as const;

/**
 * The parent must set isVisible to false in answer to onClose, as the sheet keeps no state of its
 * own and would otherwise stay open.
 */
interface ConsentSheetProps {
  readonly isVisible: boolean;
  readonly onClose: () => void;
}

export function ConsentSheet({ isVisible, onClose }: ConsentSheetProps) {
  const texts = useTexts();
  const styles = useMergeStyles();
  const isWide = useIsWide();
  // Narrow layouts get a sheet that slides in from the bottom edge; wide ones pass undefined,
  // which leaves animation and placing to the wrapper, and draw a centred box. Each point is a row
  // with the bullet in a text of its own, so that a long point wraps beside the bullet and not
  // under it.
  return (
    <K3VModalWrapper
      isVisible={isVisible}
      onBackdropPress={onClose}
      onRequestClose={onClose}
      animationIn={isWide ? undefined : 'slideInUp'}
      style={isWide ? undefined : styles.sheetPlace}
      aria-label={texts.MEREGE_CONSENT_TITLE}
    >
      <View style={isWide ? styles.box : styles.sheet}>
        <View style={styles.sheetHeader}>
          <K3VText role="heading" aria-level={2} style={styles.sheetTitle}>
            {texts.MEREGE_CONSENT_TITLE}
          </K3VText>
          <CloseButton
            screenName={SCREEN_NAME.MERGE_ACCOUNT}
            id={VIEW_ID.MERGE_CLOSE_BUTTON}
            size={20}
            style={styles.close}
            onPress={onClose}
          />
        </View>
        <K3VText style={styles.sheetText}>{texts.MEREG_CONSENT_DESCRIPTION}</K3VText>
        <K3VText role="heading" aria-level={3} style={styles.sheetHeading}>
          {texts.MERGE_ACCOUNT_UNDERSTANDINGS}
        </K3VText>
        {MEREG_CONSENTS.map((key) => (
          <View key={key} style={styles.point}>
            <K3VText style={styles.sheetText}>{'•   '}</K3VText>
            <K3VText style={[styles.sheetText, { flex: 1 }]}>{texts[key]}</K3VText>
          </View>
        ))}
      </View>
    </K3VModalWrapper>
  );
}
