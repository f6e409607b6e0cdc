/*
 * Lets a customer guess the score of a match after an order, and thanks them once the guess is
 * sent. `useScoreGame` holds the match, the scores and whether the guess was submitted; the layout
 * and entrance hooks supply sizes and movement, and the components below only draw what they are
 * given. `game.isSubmitted` switches the page from the form to `PredictionSent`. The way back is
 * one function, shared by the back control, the game's hook and the closing page.
 */
import { useEffect, useState } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { ANIMATION_CONSTANTS } from '#/K3VBaseModule/Constants/Constants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleSafeGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenNavigation, ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { K3VFastImage } from '#/K3VBaseModule/UI/CustomUI/K3VFastImage/K3VFastImage';
import { K3VImage } from '#/K3VBaseModule/UI/CustomUI/K3VImage/K3VImage';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { fetchAnimationData } from '#/K3VBaseModule/Utils/DeviceActions';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { recordOf } from '#/K3VBaseModule/Utils/records';
import { browserPage } from '#/platform/page/browserPage';
import versusPicture from '../../Images/versus.png';
import { VIEW_ID } from '../../OrderManagementViewIds';
import { GAMIFICATION_IMAGES, GUESS_SCORE_CONSTANTS } from '../../OrderScreenConstants';
import { selectGamePicture } from '../../Widgets/ScoreGame/gameSelectors';
import { GameBackControl } from './GameBackControl';
import { GamePanel } from './GamePanel';
import { PredictionSent } from './PredictionSent';
import { TeamColumn } from './TeamColumn';
import { useGameEntrance } from './useGameEntrance';
import { useGameLayout, useGuessScoreStyles } from './useGuessScoreStyles';
import { useScoreGame } from './useScoreGame';

const SCREEN = SCREEN_OPTIONS.GUESS_THE_SCORE_SCREEN.route_name;
/**
 * These two serve as keys into `scores` and as the side that a `TeamColumn` is told, so form and
 * state agree on which team is meant.
 */
const { TEAM_A, TEAM_B } = GUESS_SCORE_CONSTANTS;

/** Fetched while the scores are set, so that it plays at once. */
function useGoalPost() {
  const { getState } = useAppStore();
  // Stays null until the data has arrived, so `PredictionSent` may be drawn with null if the guess
  // is sent sooner.
  const [animation, setAnimation] = useState<object | null>(null);
  // The addresses are read from the store once, when the effect runs. The component doesn't
  // subscribe to them, so a configuration that comes later starts no second fetch.
  useEffect(() => {
    const addresses = recordOf(selectS3Response(getState())?.gamification_data);
    void fetchAnimationData(ANIMATION_CONSTANTS.GOAL_POST_ANIMATION, addresses, setAnimation);
  }, [getState]);
  return animation;
}

/**
 * Wide and narrow windows have different pictures, both in the configured set and in the built-in
 * one, so a change of width can change the picture.
 */
function useStadium(isWide: boolean) {
  const own = useAppSelector((state) =>
    selectGamePicture(state, isWide ? 'stadium_web_url' : 'stadium_url'),
  );
  // Only null or undefined falls back to the built-in picture; an empty string would be kept.
  return own ?? (isWide ? GAMIFICATION_IMAGES.STADIUM_WEB : GAMIFICATION_IMAGES.STADIUM);
}

/**
 * Chooses between two ways back. On the web after a reload the navigator has nothing to return to,
 * so the browser's history is used if there is any. On a device, or with a screen beneath this
 * one, `handleSafeGoBack` does it.
 */
function goBack(navigation: ScreenNavigation) {
  // A second press would close the order too.
  if (!navigation.isFocused()) return;
  // After a reload only the browser knows which order it was.
  if (!navigation.canGoBack() && isWeb() && browserPage.hasHistory()) browserPage.goBack();
  else handleSafeGoBack(navigation);
}

/** With an order comes a guess: how will the next match end? */
export default function GuessTheScoreScreen({
  navigation,
  route,
}: ScreenProps<'guess_the_score_screen'>) {
  const texts = useTexts();
  const styles = useGuessScoreStyles();
  const layout = useGameLayout();
  const stadium = useStadium(layout.isWide);
  const animation = useGoalPost();
  // `isOver` holds back two things until the entrance has finished: the submit button stays
  // disabled, and the page doesn't get its minimum height.
  const entrance = useGameEntrance();
  const handleGoBack = () => goBack(navigation);
  // The order's id may be missing, since the route can come without params.
  const game = useScoreGame(route.params?.orderId, handleGoBack);
  // `match` can be undefined, hence the optional reads below: the panel and both columns are drawn
  // without names and flags until it is there.
  const { match, scores } = game;

  // Built once and placed in one of two spots: above the column in a larger window, where it gets
  // its own margins, or inside the column in a small one. The two conditions below exclude each
  // other, so it never shows twice.
  const back = (
    <GameBackControl
      screenName={SCREEN}
      iconSize={layout.isWide ? 24 : 22}
      style={!layout.isSmall && { marginTop: layout.backTop, marginLeft: 24 }}
      onPress={() => {
        handleGoBack();
        game.trackDismissal();
      }}
    />
  );
  // On submitting, the key goes from "false" to "true", and React mounts a new ScrollView that
  // starts at offset zero. The hooks sit above it in this component, so scores, animation and
  // entrance survive the change.
  return (
    <ScrollView
      // In a low window the button lies far down; the answer begins at its top.
      key={String(game.isSubmitted)}
      style={styles.background}
      contentContainerStyle={[styles.page, entrance.isOver && { minHeight: layout.minHeight }]}
    >
      <K3VFastImage
        source={{ uri: stadium }}
        resizeMode="cover"
        accessible={false}
        style={StyleSheet.absoluteFill}
      />
      <View style={[styles.page, styles.fullWidth, layout.page]}>
        {game.isSubmitted ? (
          <PredictionSent animation={animation} layout={layout} goBack={handleGoBack} />
        ) : (
          <>
            {!layout.isSmall && back}
            <View style={[styles.column, layout.column]}>
              {layout.isSmall && back}
              <GamePanel stage={match?.stage} layout={layout} entrance={entrance.styles} />
              <View style={styles.scores}>
                <Animated.View style={[styles.team, entrance.styles.flags]}>
                  <TeamColumn
                    side={TEAM_A}
                    name={match?.team_A}
                    flag={match?.team_A_flag}
                    score={scores[TEAM_A]}
                    layout={layout}
                    onChange={(score) => game.setScore(TEAM_A, score)}
                  />
                </Animated.View>
                <Animated.View style={entrance.styles.versus}>
                  <K3VImage
                    screenName={SCREEN}
                    id={VIEW_ID.VERSUS_IMAGE}
                    source={versusPicture}
                    resizeMode="contain"
                    aria-hidden
                    style={styles.versus}
                  />
                </Animated.View>
                <Animated.View style={[styles.team, entrance.styles.flags]}>
                  <TeamColumn
                    side={TEAM_B}
                    name={match?.team_B}
                    flag={match?.team_B_flag}
                    score={scores[TEAM_B]}
                    layout={layout}
                    onChange={(score) => game.setScore(TEAM_B, score)}
                  />
                </Animated.View>
              </View>
              <Animated.View style={entrance.styles.submit}>
                <K3VTouchableOpacity
                  screenName={SCREEN}
                  id={VIEW_ID.SCORE_PREDICTION_SUBMIT_BUTTON}
                  disabled={!entrance.isOver}
                  style={styles.submit}
                  onPress={game.submit}
                >
                  <K3VText
                    screenName={SCREEN}
                    id={VIEW_ID.SCORE_PREDICTION_SUBMIT_TEXT}
                    style={styles.submitText}
                  >
                    {texts.SUBMIT.toUpperCase()}
                  </K3VText>
                </K3VTouchableOpacity>
              </Animated.View>
            </View>
          </>
        )}
      </View>
    </ScrollView>
  );
}
