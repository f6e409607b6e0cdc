/*
 * Offers a button on a review that opens a sheet with two choices, edit and delete. One state says
 * which dialog is open, so the sheet and the question are never both asked for. Choosing delete
 * closes the sheet, its hiding opens the question, and a yes sends the deletion and leaves the
 * page a moment later. Editing closes the sheet and goes to the review form.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation, handleSafeGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import { selectReviewManagement } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON, type IconName } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VModalWrapper } from '#/K3VBaseModule/UI/CustomUI/K3VModalWrapper/K3VModalWrapper';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { sheetSurface } from '#/K3VBaseModule/UI/Theme/dialogLook';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { getTakeawayId } from '#/K3VBaseModule/Utils/Takeaways';
import { useTimer } from '#/K3VBaseModule/Utils/useTimer';
import { editDeleteAction } from '../ReviewActions';
import { RenderDeleteRequestModal } from './DeleteReviewModal';
import type { ReviewWidgetProps } from './ReviewWidget';

/** The review is seen to be gone before its page closes. */
const CLOSE_DELAY_MS = 500;

interface OptionProps {
  readonly icon: IconName;
  readonly label: string;
  readonly onPress: () => void;
}

function Option({ icon, label, onPress }: OptionProps) {
  const styles = useStyles();
  return (
    <K3VTouchableOpacity style={styles.option} onPress={onPress}>
      <K3VIcon icon={icon} size={22} />
      <K3VText style={styles.label}>{label}</K3VText>
    </K3VTouchableOpacity>
  );
}

/**
 * Prepares the deletion and returns the function that performs it, because hooks have to run while
 * drawing and the deletion runs on a press.
 */
function useDeletion({ review, orderId, store, navigation }: ReviewWidgetProps) {
  const dispatch = useAppDispatch();
  const closing = useTimer();
  return () => {
    // The action names both the review and its order, so nothing is sent, and the page stays, if
    // either id is missing. An id of 0 would pass.
    if (review.id === undefined || orderId === undefined) return;
    // Turns a null into undefined, so the action carries either an id or nothing.
    const storeID = getTakeawayId(store) ?? undefined;
    dispatch(editDeleteAction({ id: review.id, orderId, storeID }));
    // The delay counts from the dispatch, not from the server's answer.
    closing.start(CLOSE_DELAY_MS, () => handleSafeGoBack(navigation));
  };
}

/** Lets the customer change or delete a review of his. */
export function ReviewOptions(props: ReviewWidgetProps) {
  const { review, screenName, orderId, store } = props;
  const styles = useStyles();
  const texts = useTexts();
  const isWide = useIsWide();
  const isManaged = useAppSelector(selectReviewManagement);
  // Undefined means that neither dialog is open.
  const [open, setOpen] = useState<'options' | 'question'>();
  // A ref is enough, as the mark is read when the sheet has gone and changes nothing on the screen
  // itself.
  const isQuestionNext = useRef(false);
  const deleteReview = useDeletion(props);
  // Wide windows get no button here, nor does an app whose review management is off. The return
  // has to stay below the hooks.
  if (isWide || !isManaged) return null;
  const close = () => setOpen(undefined);

  // Leaves a mark and closes the sheet; opening the question is left to askNext, which runs once
  // the sheet is hidden.
  function ask() {
    isQuestionNext.current = true;
    close();
  }
  // A phone shows the next dialog only once the one before is gone.
  function askNext() {
    // The sheet also hides after edit or a press on the backdrop, and then the mark is false and
    // no question follows. Clearing it afterwards keeps the next hiding from asking again.
    if (isQuestionNext.current) setOpen('question');
    isQuestionNext.current = false;
  }

  // Hands over the present review together with isEdit, so the form has what it is to change.
  function edit() {
    close();
    const storeID = getTakeawayId(store);
    handleNavigation('post_review_modal', {
      order_id: orderId,
      store,
      storeID,
      review,
      isEdit: true,
    });
  }
  return (
    <>
      <K3VTouchableOpacity
        aria-label={texts.MORE}
        hitSlop={8}
        style={styles.more}
        onPress={() => setOpen('options')}
      >
        <K3VIcon icon={FONT_ICON.MORE_OPTIONS} size={20} />
      </K3VTouchableOpacity>
      <K3VModalWrapper
        isVisible={open === 'options'}
        animationIn="slideInUp"
        aria-label={texts.FEEDBACK}
        style={styles.bottom}
        onBackdropPress={close}
        onRequestClose={close}
        onModalHide={askNext}
      >
        <View style={styles.sheet}>
          <Option icon={FONT_ICON.EDIT_UNFILL} label={texts.EDIT_FEEDBACK} onPress={edit} />
          <Option icon={FONT_ICON.DELETE} label={texts.DELETE_FEEDBACK} onPress={ask} />
        </View>
      </K3VModalWrapper>
      <RenderDeleteRequestModal
        screenName={screenName}
        isVisible={open === 'question'}
        onDelete={() => {
          // The question has to be closed here, since the dialog doesn't change its own
          // visibility.
          close();
          deleteReview();
        }}
        onClose={close}
      />
    </>
  );
}

/**
 * In bottom, no margin and flex-end bring the sheet to the lower edge of the screen. The rows are
 * at least 52 high, so they grow with larger text.
 */
const useStyles = makeStyles((colors) => ({
  more: { padding: 6, borderRadius: 16, backgroundColor: colors.smoothDark },
  bottom: { margin: 0, justifyContent: 'flex-end' },
  sheet: { ...sheetSurface(colors), paddingVertical: 12 },
  option: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 20,
  },
  label: typography('BOLD', 16),
}));
