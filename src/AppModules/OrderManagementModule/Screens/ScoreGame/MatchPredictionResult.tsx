/*
 * Lists the customer's guesses under a picture of a goal, with a link to the winners. The guesses
 * are requested when the page opens with the game switched on, or as soon as it is switched on
 * later, and the list is drawn from the store. The link leaves by a different way on the web than
 * on a device.
 */
import { useEffect } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleGoBack, handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VFastImage } from '#/K3VBaseModule/UI/CustomUI/K3VFastImage/K3VFastImage';
import { K3VLinearGradient } from '#/K3VBaseModule/UI/CustomUI/K3VLinearGradient/K3VLinearGradient';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { ModalWrapper } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/ModalWrapper';
import { MODAL_TYPES } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/modalKinds';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { safeArray } from '#/K3VBaseModule/Utils/Guards';
import { openLink } from '#/K3VBaseModule/Utils/openLink';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { defaultTouchArea } from '#/K3VBaseModule/Utils/ScreenModes';
import { fetchMatchPredictionsAction } from '../../AroundOrderActions';
import { GAMIFICATION_IMAGES, GUESS_SCORE_CONSTANTS } from '../../OrderScreenConstants';
import { selectGamePicture, selectIsGameOn } from '../../Widgets/ScoreGame/gameSelectors';
import { GameBackControl } from './GameBackControl';
import { PredictionCard } from './PredictionCard';
import { GAME_BLUES, GAME_GREEN } from './useGuessScoreStyles';

const { LUCKY_DRAW_WINNERS_URL } = GUESS_SCORE_CONSTANTS;

/**
 * On the web the winners' page opens as a link; on a device it opens in the app's own web page
 * screen.
 */
function onViewResultPress() {
  if (isWeb()) void openLink(LUCKY_DRAW_WINNERS_URL);
  else {
    // `GuessScoreTermsConditions` tests this address for equality and shows the terms for any
    // other, so the same constant must be passed unchanged.
    handleNavigation(SCREEN_OPTIONS.GUESS_SCORE_TERMS_AND_CONDITIONS.route_name, {
      url: LUCKY_DRAW_WINNERS_URL,
    });
  }
}

/**
 * Defined outside the component so that its identity stays the same. A function made anew at each
 * drawing would count as a new component type, and the list would mount its separators again.
 */
const Gap = () => <View style={{ height: 12 }} />;

/** The scores that the customer has guessed, and which were right. */
export default function MatchPredictionResult() {
  const texts = useTexts();
  const styles = useStyles();
  // An inset of 0 is falsy and gives way to a fixed padding. At the top 0 becomes 15 and 47 stays
  // 47; at the bottom 0 becomes 10 and 34 stays 34.
  const { top, bottom } = useSafeAreaInsets();
  const dispatch = useAppDispatch();
  const predictions = useAppSelector((state) => state.orderManagementState.matchPredictionResult);
  // This page uses the narrow picture at any width and has no built-in one to fall back on.
  // Without it the green background shows.
  const stadium = useAppSelector((state) => selectGamePicture(state, 'stadium_url'));
  // At a site's start the game is switched on after the page is drawn.
  const isOn = useAppSelector(selectIsGameOn);
  // `isOn` is a dependency, so a change from off to on sends the request that was skipped at
  // first. While the game is off nothing is asked for.
  useEffect(() => {
    if (isOn) dispatch(fetchMatchPredictionsAction());
  }, [dispatch, isOn]);

  // The list's keys join match and order, because one match can be guessed with several orders:
  // match 7 with orders 1 and 2 gives "7 1" and "7 2". The space matters as well, since without it
  // match 1 with order 12 and match 11 with order 2 would both be "112".
  return (
    <ModalWrapper webType={MODAL_TYPES.WEB_MODAL_VERTICAL} aria-label={texts.MATCH_PREDICTION}>
      <View style={styles.page}>
        {stadium && (
          <K3VFastImage
            source={{ uri: stadium }}
            resizeMode="contain"
            accessible={false}
            style={StyleSheet.absoluteFill}
          />
        )}
        <K3VLinearGradient colors={GAME_BLUES} style={styles.upper}>
          <GameBackControl
            style={{ paddingTop: top || 15, marginLeft: 16 }}
            onPress={handleGoBack}
          />
          <K3VFastImage
            source={{ uri: GAMIFICATION_IMAGES.MATCH_PREDICTION_GOALPOST_IMAGE }}
            resizeMode="contain"
            aria-label={texts.MATCH_PREDICTION}
            style={styles.goalPost}
          />
        </K3VLinearGradient>
        <View style={styles.note}>
          <K3VText style={styles.noteText}>{texts.NOTE_MATCH_PREDICTION}</K3VText>
          <K3VTouchableOpacity
            role="link"
            hitSlop={defaultTouchArea(3)}
            onPress={onViewResultPress}
          >
            <K3VText style={[styles.noteText, styles.link]}>{texts.VIEW_RESULT}</K3VText>
          </K3VTouchableOpacity>
        </View>
        <View style={styles.lower}>
          <FlatList
            data={safeArray(predictions)}
            keyExtractor={({ match_id, order_id }) => `${match_id} ${order_id}`}
            renderItem={({ item }) => <PredictionCard prediction={item} />}
            ItemSeparatorComponent={Gap}
            showsVerticalScrollIndicator={false}
            // Nothing in it takes the focus, and without that keys couldn't scroll it.
            tabIndex={0}
            contentContainerStyle={[styles.list, { paddingBottom: bottom || 10 }]}
          />
        </View>
      </View>
    </ModalWrapper>
  );
}

/**
 * The note takes the height it needs, and the upper and lower parts share the rest 3 to 7: of 600
 * left over, 180 and 420. The goal asks for 80% of the upper part and may shrink, which leaves
 * room for the back control above it. In `list` the bottom padding set at the call overrides the
 * general 12.
 */
const useStyles = makeStyles((colors) => ({
  page: { flex: 1, backgroundColor: GAME_GREEN },
  upper: { flex: 3 },
  goalPost: { width: '90%', height: '80%', alignSelf: 'center', flexShrink: 1 },
  note: { alignItems: 'center', gap: 4, padding: 10, backgroundColor: '#0B2A66' },
  noteText: { ...typography('MEDIUM', 12), color: colors.defaultWhite, textAlign: 'center' },
  link: { textDecorationLine: 'underline' },
  lower: { flex: 7 },
  list: { padding: 12 },
}));
