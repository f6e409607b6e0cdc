/*
 * Shows a customer's review of one order in a modal, with ways to change or delete it. The route's
 * params bring the order, the store and the review; if the order or the review is missing, nothing
 * is drawn and the screen is left. In wide layouts a footer appears when review management is on
 * and the time for changes hasn't run out. Its edit button opens the posting screen with the same
 * review, while its delete button only raises a question. Confirming that question dispatches the
 * deletion, and the screen goes back a moment later.
 */
import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { logScreen } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation, handleSafeGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import type { ParamsOf } from '#/K3VBaseModule/Navigation/RouteTypes';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { selectReviewManagement } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { Card } from '#/K3VBaseModule/UI/CustomUI/Card/Card';
import { Heading } from '#/K3VBaseModule/UI/CustomUI/Heading/Heading';
import { K3VButton } from '#/K3VBaseModule/UI/CustomUI/K3VButton/K3VButton';
import { K3VStatusBar } from '#/K3VBaseModule/UI/CustomUI/K3VStatusBar/K3VStatusBar';
import { ModalWrapper } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/ModalWrapper';
import { MODAL_TYPES } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/modalKinds';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { getTakeawayId } from '#/K3VBaseModule/Utils/Takeaways';
import { useTimer } from '#/K3VBaseModule/Utils/useTimer';
import { RenderDeleteRequestModal } from '../../Components/DeleteReviewModal';
import { ReviewWidget } from '../../Components/ReviewWidget';
import { editDeleteAction } from '../../ReviewActions';
import { SCREEN_NAME, VIEW_ID } from '../../ReviewViewIds';
import { useIsReviewClosed } from '../../Utils/useIsReviewClosed';
import { useLeaveIfEmpty } from '../../Utils/useLeaveIfEmpty';

type Page = ScreenProps<'view_review_modal'>;
/**
 * Partial, because the screen can be opened without params; the fields must be checked before use.
 */
type Shown = Partial<ParamsOf<'view_review_modal'>>;

const SCREEN = SCREEN_NAME.VIEW_ORDER_REVIEW;
/** The question is seen to close first. */
const CLOSE_DELAY_MS = 300;

/**
 * `onDelete` here only opens the question; the deletion itself waits for the answer in the modal.
 */
interface FooterProps {
  readonly onEdit: () => void;
  readonly onDelete: () => void;
}

function Footer({ onEdit, onDelete }: FooterProps) {
  const styles = useStyles();
  const { EDIT_FEEDBACK, DELETE_FEEDBACK } = useTexts();
  // The whole entry is spread onto the button, so `id` serves both as the list key and as the
  // button's own id.
  const buttons = [
    { id: 'edit_feedback', title: EDIT_FEEDBACK, onPress: onEdit },
    { id: 'delete_feedback', title: DELETE_FEEDBACK, onPress: onDelete },
  ];
  return (
    <View style={styles.footer}>
      {buttons.map((button) => (
        <View key={button.id} style={styles.half}>
          <K3VButton screenName={SCREEN} style={styles.button} {...button} />
        </View>
      ))}
    </View>
  );
}

/** Changing and deleting, for wide layouts; in narrow ones the review's own menu offers both. */
function useReviewPresses({ order_id, store, review }: Shown, navigation: Page['navigation']) {
  const dispatch = useAppDispatch();
  const storeID = getTakeawayId(store);
  const closing = useTimer();
  return {
    // `isEdit` makes the posting screen send a change instead of a new review, and keeps it from
    // reporting the order as ignored when it closes.
    edit: () =>
      handleNavigation('post_review_modal', { order_id, store, storeID, review, isEdit: true }),
    deleteReview() {
      // Without both ids there is nothing to delete: no action is dispatched and the screen stays
      // open.
      if (order_id === undefined || review?.id === undefined) return;
      dispatch(
        editDeleteAction({ id: review.id, orderId: order_id, storeID: storeID ?? undefined }),
      );
      // The wait is not for the service's answer; a deletion that fails is undone in the order
      // list by the worker. The focus is checked when the time is up, since going back from
      // another page would close the wrong one.
      closing.start(CLOSE_DELAY_MS, () => {
        if (navigation.isFocused()) navigation.goBack();
      });
    },
  };
}

/** The customer's own review of one order. */
export default function ViewReviewScreen({ navigation, route }: Page) {
  const params: Shown = route.params ?? {};
  const { order_id, store, review, delivery_time } = params;
  const styles = useStyles();
  const { FEEDBACK } = useTexts();
  const isWide = useIsWide();
  const ownName = useAppSelector((state) => selectStoreConfigResponse(state)?.name);
  const isManaged = useAppSelector(selectReviewManagement);
  const isReviewBlocked = useIsReviewClosed(delivery_time);
  const [isAsking, setIsAsking] = useState(false);
  const { edit, deleteReview } = useReviewPresses(params, navigation);
  // TypeScript carries this check over to the code after the early return, where `order_id` and
  // `review` count as present. A review that isn't an object, such as a plain string, is treated
  // as missing.
  const isEmpty = order_id === undefined || !review || typeof review !== 'object';
  // Must stay above the early return, as hooks have to run in the same order on each render. Its
  // effect runs even when the screen draws nothing, and that is what closes an empty screen.
  useLeaveIfEmpty(isEmpty, navigation);
  useEffect(() => logScreen(ANALYTICS_SCREENS.VIEW_REVIEW), []);
  if (isEmpty) return null;

  // The name that came with the order wins, then the configured store's own; with neither, the
  // title is an empty string.
  const storeName = [store?.name, ownName].find(isValidString) ?? '';
  const leave = () => handleSafeGoBack(navigation);
  return (
    <ModalWrapper webType={MODAL_TYPES.OTHERS} containerStyle={styles.box} aria-label={FEEDBACK}>
      <K3VStatusBar isModal />
      <Card
        radius="none"
        color="grey"
        style={styles.card}
        safeAreaInsets
        title={isWide ? FEEDBACK : storeName}
        showBack={!isWide}
        showClose={isWide}
        navigation={navigation}
        onRequestClose={leave}
        footer={
          isWide && isManaged && !isReviewBlocked ? (
            <Footer onEdit={edit} onDelete={() => setIsAsking(true)} />
          ) : null
        }
      >
        <ScrollView style={styles.scroller} showsVerticalScrollIndicator={false}>
          {!isWide && (
            <Heading level={2} size="h5" screenName={SCREEN} id={VIEW_ID.FEEDBACK_TEXT}>
              {FEEDBACK}
            </Heading>
          )}
          <ReviewWidget
            review={review}
            orderId={order_id}
            store={store ?? undefined}
            storeName={storeName}
            screenName={SCREEN}
            navigation={navigation}
            isReviewBlocked={isReviewBlocked}
            isFromViewReview
          />
        </ScrollView>
      </Card>
      <RenderDeleteRequestModal
        screenName={SCREEN}
        isVisible={isAsking}
        onClose={() => setIsAsking(false)}
        onDelete={() => {
          // The question is closed before the deletion starts the timer, so it has that delay to
          // disappear before the screen below goes back.
          setIsAsking(false);
          deleteReview();
        }}
      />
    </ModalWrapper>
  );
}

/**
 * The percentages cap the fixed width: in a parent 400 wide, the box takes 360 instead of 500.
 */
const useStyles = makeStyles(() => ({
  box: { width: 500, maxWidth: '90%', maxHeight: '90%', minHeight: 320 },
  card: { flex: 1 },
  // Takes what the card has left, and no more.
  scroller: { flexGrow: 1, flexBasis: 0 },
  footer: { flexDirection: 'row', gap: 12 },
  half: { flex: 1 },
  button: { height: 48 },
}));
