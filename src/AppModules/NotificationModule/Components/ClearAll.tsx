/*
 * Offers to empty the inbox, but only after a yes. Pressing the button does no more than set a
 * local flag that shows the modal, and the positive answer is the one path to deletion. The button
 * depends on the store having rows, while the modal depends on the flag alone.
 */
import { useState } from 'react';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VModal } from '#/K3VBaseModule/UI/CustomUI/K3VModal/K3VModal';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { legibleOn } from '#/K3VBaseModule/UI/Theme/colorMath';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { SMALLEST_TARGET } from '#/K3VBaseModule/UI/Theme/pressTarget';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { SCREEN_NAME, VIEW_ID } from '../NotificationConstants';
import { selectHasInboxRows } from '../NotificationSelectors';
import { useInboxActions } from '../useInboxActions';

/** The header's button and the question that it asks. */
export function ClearAll() {
  const styles = useStyles();
  const texts = useTexts();
  const hasRows = useAppSelector(selectHasInboxRows);
  const { clearAll } = useInboxActions();
  const [isAsking, setIsAsking] = useState(false);

  const close = () => setIsAsking(false);
  // Hides the question first, then clears, so the modal is told to close without waiting for the
  // deletion.
  function confirm() {
    close();
    clearAll();
  }

  // The modal stands outside the condition on rows. If the rows vanish while it is open, it stays
  // mounted and can still be closed in the normal way.
  return (
    <>
      {hasRows && (
        <K3VTouchableOpacity
          screenName={SCREEN_NAME.NOTIFICATION_LIST}
          id={VIEW_ID.CLEAR_ALL_ITEM}
          onPress={() => setIsAsking(true)}
          style={styles.button}
        >
          <K3VText style={styles.title}>{texts.CLEAR_ALL}</K3VText>
        </K3VTouchableOpacity>
      )}
      <K3VModal
        isVisible={isAsking}
        requestClose={close}
        title={texts.DELETE_ALL}
        description={texts.DELETE_ALL_CONFIRM_TEXT}
        positiveButtonText={texts.YES}
        positiveButtonClicked={confirm}
        negativeButtonText={texts.NO}
        negativeButtonClicked={close}
      />
    </>
  );
}

/**
 * The blue is passed through legibleOn with white as its ground, so the title's colour may differ
 * from the theme's plain blue.
 */
const useStyles = makeStyles((colors) => ({
  button: { minHeight: SMALLEST_TARGET, justifyContent: 'center', paddingHorizontal: 16 },
  title: { ...typography('SEMI_BOLD', 14), color: legibleOn(colors.white, colors.blue) },
}));
