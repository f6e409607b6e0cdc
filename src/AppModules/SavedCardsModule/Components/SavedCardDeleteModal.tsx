/*
 * Puts the question whether to delete a card into the app's common dialog, with the card's number
 * as its description. Nothing is deleted or closed here: both answers go to the parent, which must
 * also hide the dialog after a yes.
 */
import { StyleSheet } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VModal } from '#/K3VBaseModule/UI/CustomUI/K3VModal/K3VModal';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';

interface SavedCardDeleteModalProps {
  readonly isVisible: boolean;
  /** The card, as its row names it. */
  readonly card: string;
  readonly onDelete: () => void;
  readonly onClose: () => void;
}

/** Asks before a saved card is removed. */
export default function SavedCardDeleteModal({
  isVisible,
  card,
  onDelete,
  onClose,
}: SavedCardDeleteModalProps) {
  const texts = useTexts();
  const isWide = useIsWide();
  return (
    <K3VModal
      isVisible={isVisible}
      title={texts.MODAL_DELETE_MESSAGE}
      titleTextStyle={styles.title}
      description={card}
      positiveButtonText={texts.YES}
      positiveButtonClicked={onDelete}
      negativeButtonText={texts.NO}
      negativeButtonClicked={onClose}
      requestClose={onClose}
      modalContainerStyle={isWide ? styles.wide : styles.narrow}
    />
  );
}

/**
 * On wide windows the minimum counts up to 1280: a quarter of 1000 is 250, so the dialog is 320
 * wide.
 */
const styles = StyleSheet.create({
  title: { ...typography('SEMI_BOLD', 16), marginTop: 15 },
  narrow: { width: '75%', alignSelf: 'center' },
  wide: { width: '25%', minWidth: 320, alignSelf: 'center' },
});
