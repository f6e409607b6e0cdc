/*
 * Lets a customer score an order for value, speed and food, add a comment, and send it or change
 * an earlier review. PostReviewScreen gets the scores, the comment and `send` from usePostReview,
 * and the stars and the text box only show these and report back to it. There are two ways to
 * send, both through the same function: a tick that usePostHeader puts in the navigator's header,
 * and a button below the card in wide layouts. Parameters without a usable order make the screen
 * leave and draw nothing.
 */
import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { View } from 'react-native';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logEvent, logScreen } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleSafeGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { Card } from '#/K3VBaseModule/UI/CustomUI/Card/Card';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VButton } from '#/K3VBaseModule/UI/CustomUI/K3VButton/K3VButton';
import { K3VDivider } from '#/K3VBaseModule/UI/CustomUI/K3VDivider/K3VDivider';
import { K3VMUITextInput } from '#/K3VBaseModule/UI/CustomUI/K3VMUITextInput/K3VMUITextInput';
import { useGrowingBox } from '#/K3VBaseModule/UI/CustomUI/K3VMUITextInput/useGrowingBox';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { ModalWrapper } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/ModalWrapper';
import { MODAL_TYPES } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/modalKinds';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { firstCharacterUpperCased } from '#/K3VBaseModule/Utils/Formatting';
import { isValidNotEmptyString } from '#/K3VBaseModule/Utils/Guards';
import { plainKeyboard } from '#/K3VBaseModule/Utils/plainKeyboard';
import { getTakeawayName, getTakeawayNameFromRoute } from '#/K3VBaseModule/Utils/Takeaways';
import { KeyboardAwareScrollView } from '#/platform/ui/keyboard';
import { MetaTagsWeb } from '#/Web/Seo/MetaTagsWeb';
import { Stars } from '../../Components/Stars';
import { SCREEN_NAME, VIEW_ID } from '../../ReviewViewIds';
import { useLeaveIfEmpty } from '../../Utils/useLeaveIfEmpty';
import { usePostReview } from './usePostReview';

type Page = ScreenProps<'post_review_modal'>;

const SCREEN = SCREEN_NAME.POST_REVIEWS;

/**
 * One row of stars is drawn for each entry, in this order. `name` is the key in the review's
 * scores; the others are keys of the texts, view ids and analytics events. `as const` keeps them
 * literal, so that the lookups are type-checked, also the one built from a part: 'VALUE_RATING'
 * gives 'VALUE_RATING_TEXT'.
 */
const SCORES = [
  { name: 'value', label: 'VALUE_FOR_MONEY', id: 'VALUE_RATING', event: 'RATED_VALUE' },
  { name: 'delivery', label: 'SERVICE_SPEED', id: 'DELIVERY_RATING', event: 'RATED_DELIVERY' },
  { name: 'food', label: 'PRODUCT_QUALITY', id: 'FOOD_RATING', event: 'RATED_FOOD' },
] as const;

/** The takeaway's name, and a tick that sends. */
function usePostHeader({ navigation, route }: Page, onSend: () => void) {
  const { SEND_FEEDBACK } = useTexts();
  const ownName = useAppSelector((state) => selectStoreConfigResponse(state)?.name);
  const named = getTakeawayNameFromRoute(route);
  // The name from the route goes first; without one, the name in the store configuration is shown.
  const headerTitle = isValidNotEmptyString(named) ? named : getTakeawayName(ownName);
  // Always calls the `onSend` of the latest render. The tick is set once and kept, so a plain
  // closure would send the scores and comment as they were when the header was set.
  const send = useEffectEvent(onSend);
  // A layout effect sets the header before the screen is painted, so another title doesn't show
  // first. It runs again only when the navigation, the title or the label changes, not at each
  // star or letter.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerTitle,
      headerRight: () => (
        <K3VIcon
          screenName={SCREEN}
          id={VIEW_ID.REVIEW_POST_BUTTON}
          aria-label={SEND_FEEDBACK}
          icon={FONT_ICON.TICK}
          size={25}
          style={{ marginRight: 16 }}
          onPress={() => send()}
        />
      ),
    });
  }, [navigation, headerTitle, SEND_FEEDBACK]);
}

/**
 * The back arrow is drawn only in wide layouts; elsewhere the words have the row to themselves.
 */
function Introduction({ navigation }: Pick<Page, 'navigation'>) {
  const styles = useStyles();
  const texts = useTexts();
  const isWide = useIsWide();
  return (
    <View style={styles.introduction}>
      {isWide && (
        <K3VIcon
          aria-label={texts.BACK}
          icon={FONT_ICON.BACK}
          size={25}
          onPress={() => handleSafeGoBack(navigation)}
        />
      )}
      <View style={styles.words}>
        <K3VText
          role="heading"
          aria-level={1}
          screenName={SCREEN}
          id={VIEW_ID.GIVE_US_FEEDBACK}
          style={styles.title}
        >
          {texts.GIVE_US_FEEDBACK}
        </K3VText>
        <K3VText screenName={SCREEN} id={VIEW_ID.GIVE_US_FEEDBACK_DESCRIPTION} style={styles.text}>
          {texts.GIVE_US_FEEDBACK_TEXT}
        </K3VText>
      </View>
    </View>
  );
}

interface CommentsProps {
  readonly value: string;
  readonly onChange: (text: string) => void;
}

/**
 * The first letter is made a capital on the way into the box, while what the box reports goes to
 * `onChange` untouched. `box` is spread last, so whatever it sets wins over the properties before
 * it.
 */
function Comments({ value, onChange }: CommentsProps) {
  const { COMMENTS } = useTexts();
  const box = useGrowingBox();
  return (
    <K3VMUITextInput
      screenName={SCREEN}
      id={VIEW_ID.COMMENTS_TEXT_INPUT}
      label={COMMENTS}
      multiline
      autoCapitalize="sentences"
      autoCorrect
      keyboardType={plainKeyboard()}
      value={firstCharacterUpperCased(value)}
      onChangeText={onChange}
      {...box}
    />
  );
}

/** Rates an order on three counts, or changes what was said of it. */
export default function PostReviewScreen(props: Page) {
  const { navigation, route } = props;
  const styles = useStyles();
  const texts = useTexts();
  const isWide = useIsWide();
  // This hook and the ones below run before the check for empty parameters, because the order of
  // hooks must not change between renders. They must therefore cope with a route that has no
  // parameters.
  const review = usePostReview(props);
  usePostHeader(props, review.send);
  // The empty list of dependencies logs the screen once for each mount, not at each render.
  useEffect(() => logScreen(ANALYTICS_SCREENS.POST_REVIEW), []);
  const { order_id, isEdit, review: given } = route.params ?? {};
  // A new review needs only the order's id, so `{ order_id: 9 }` is enough. A change also needs
  // the id of the review: `{ order_id: 9, isEdit: true }` without one counts as empty.
  const isEmpty = order_id === undefined || (isEdit === true && given?.id === undefined);
  useLeaveIfEmpty(isEmpty, navigation);
  if (isEmpty) return null;

  // Disabled only while there is nothing new to send. Missing scores don't disable it: pressing it
  // then brings a banner that says what to rate. The faded look comes from the opacity here, as
  // `showAsDisabled` is off.
  const sendButton = (
    <K3VButton
      screenName={SCREEN}
      id={VIEW_ID.SEND_FEEDBACK}
      title={review.isEdit ? texts.UPDATE_FEEDBACK : texts.SEND_FEEDBACK}
      uppercase
      disabled={review.isUnchanged}
      showAsDisabled={false}
      opacity={review.isUnchanged ? 0.7 : 1}
      onPress={review.send}
    />
  );
  return (
    <ModalWrapper webType={MODAL_TYPES.WEB_MODAL_VERTICAL_WIDE} aria-label={texts.GIVE_US_FEEDBACK}>
      <Card
        radius="none"
        style={styles.card}
        showHeader={false}
        footer={isWide ? sendButton : null}
      >
        <KeyboardAwareScrollView
          {...setTestId(SCREEN, VIEW_ID.POST_SCROLL_VIEW)}
          bottomOffset={100}
          style={styles.scroller}
          contentContainerStyle={styles.content}
        >
          <MetaTagsWeb page="post_review_modal" />
          <Introduction navigation={navigation} />
          <K3VDivider />
          {SCORES.map(({ name, label, id, event }) => (
            <View key={name} style={styles.score}>
              <K3VText screenName={SCREEN} id={VIEW_ID[`${id}_TEXT`]} style={styles.label}>
                {texts[label]}
              </K3VText>
              <Stars
                screenName={SCREEN}
                id={VIEW_ID[id]}
                aria-label={texts[label]}
                starValue={review.scores[name]}
                size={isWide ? 35 : 40}
                starContainerStyle={styles.stars}
                isLandscapeTabletWebDevice={isWide}
                onPress={(stars) => {
                  // The score is stored first, then the tap is logged under the event of its own
                  // row, so changing one's mind logs again.
                  review.setScore(name, stars);
                  logEvent(ANALYTICS_SCREENS.POST_REVIEW, ANALYTICS_EVENTS[event]);
                }}
              />
            </View>
          ))}
          <K3VDivider />
          <Comments value={review.comments} onChange={review.setComments} />
        </KeyboardAwareScrollView>
      </Card>
    </ModalWrapper>
  );
}

/**
 * Stands below the components that use it, which works because they call it while rendering, after
 * the whole module has been evaluated.
 */
const useStyles = makeStyles((colors) => ({
  card: { flex: 1 },
  // Takes what the card has left, and no more.
  scroller: { flexGrow: 1, flexBasis: 0 },
  content: { gap: 16 },
  introduction: { flexDirection: 'row', gap: 12 },
  words: { flex: 1, gap: 6 },
  title: { ...typography('BOLD', 18), color: colors.textMain },
  text: { ...typography('REGULAR', 14), color: colors.textGrey },
  score: { gap: 8 },
  label: { ...typography('SEMI_BOLD', 15), color: colors.textMain },
  stars: { flexDirection: 'row', marginLeft: 5 },
}));
