/*
 * Slides up the feedback panel and shows either the form or the thanks in it. The text and the
 * open state belong to the parent: edits and closing are passed up to it, and isFeedbackSubmitted
 * comes down to choose the content. On submit the parent is told first and the comment is sent
 * after that, without anything here waiting for the result.
 */
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { CloseButton } from '#/K3VBaseModule/UI/CustomUI/CloseButton/CloseButton';
import { ModalPresentation } from '#/K3VBaseModule/UI/CustomUI/K3VModalWrapper/ModalPresentation';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { circle } from '#/K3VBaseModule/UI/Theme/circle';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { APP_FEEDBACK_CONFIG, APP_FEEDBACK_CONSTANTS as ID } from '../AppFeedbackConstants';
import { AppFeedbackSuccess } from './AppFeedbackSuccess';
import { FeedbackForm } from './FeedbackForm';
import { useSendFeedback } from './useSendFeedback';

interface AppFeedbackModalProps {
  readonly isOpen: boolean;
  /**
   * May turn false again after a loss; the form then comes back, filled from comment.
   */
  readonly isFeedbackSubmitted: boolean;
  readonly comment: string;
  readonly onEdit: (comment: string) => void;
  readonly onUpdateFeedbackSubmission: () => void;
  readonly onClose: () => void;
}

export function AppFeedbackModal(props: AppFeedbackModalProps) {
  const { isOpen, comment, onClose } = props;
  const styles = useStyles();
  const colors = useColors();
  const { LEAVE_YOUR_COMMENTS } = useTexts();
  const isWide = useIsWide();
  const sendFeedback = useSendFeedback();

  // The parent notes its loss count before the sending starts, so a loss that follows is told
  // apart from earlier ones. Thanks can thus appear at once, while the picture of the page is
  // still being taken.
  function submit() {
    props.onUpdateFeedbackSubmission();
    // Not awaited: a picture that fails is handled inside and the comment goes out without it.
    void sendFeedback(comment);
  }

  return (
    <ModalPresentation
      isVisible={isOpen}
      onBackdropPress={onClose}
      onRequestClose={onClose}
      animationIn="slideInUp"
      aria-label={LEAVE_YOUR_COMMENTS}
      style={isWide ? styles.besidePage : styles.belowPage}
    >
      <View style={[styles.panel, isWide ? styles.wide : styles.narrow]}>
        <View style={styles.header}>
          <K3VText
            role="heading"
            screenName={ID.SCREEN_NAME}
            id={ID.FEEDBACK_HEADING}
            style={styles.heading}
          >
            {LEAVE_YOUR_COMMENTS}
          </K3VText>
          <CloseButton
            screenName={ID.SCREEN_NAME}
            id={ID.CLOSE_BUTTON}
            size={APP_FEEDBACK_CONFIG.CLOSE_ICON_SIZE}
            color={colors.black}
            style={styles.close}
            onPress={onClose}
          />
        </View>
        {props.isFeedbackSubmitted ? (
          <AppFeedbackSuccess />
        ) : (
          <FeedbackForm comment={comment} onEdit={props.onEdit} onSubmit={submit} />
        )}
      </View>
    </ModalPresentation>
  );
}

/**
 * On wide screens the panel sits at the right edge, 100 above the bottom, hence rounded corners on
 * its left only; overflow clips the black header to them. The minimum height keeps the panel from
 * collapsing when the short thanks replace the form.
 */
const useStyles = makeStyles((colors) => ({
  belowPage: { margin: 0, justifyContent: 'flex-end' },
  besidePage: { margin: 0, justifyContent: 'flex-end', alignItems: 'flex-end', paddingBottom: 100 },
  panel: { minHeight: 246, overflow: 'hidden', backgroundColor: colors.white },
  narrow: { width: '100%' },
  wide: { width: 300, borderTopLeftRadius: 10, borderBottomLeftRadius: 10 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 12,
    paddingLeft: 16,
    backgroundColor: colors.black,
  },
  heading: { ...typography('SEMI_BOLD', 16), color: colors.white },
  close: { ...circle(24), backgroundColor: colors.white },
}));
