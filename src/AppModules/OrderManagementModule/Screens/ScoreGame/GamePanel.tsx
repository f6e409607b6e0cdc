/*
 * Draws the blue panel at the top of the guessing page, with the title picture, the stage of the
 * match and a ball that overlaps its upper edge. Sizes come from `layout` and movement from
 * `entrance`, both handed down by the screen, so the panel keeps no state. The ball lies inside
 * the animated panel and has an animation of its own, so it follows both.
 */
import { Animated, View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VFastImage } from '#/K3VBaseModule/UI/CustomUI/K3VFastImage/K3VFastImage';
import { K3VLinearGradient } from '#/K3VBaseModule/UI/CustomUI/K3VLinearGradient/K3VLinearGradient';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { VIEW_ID } from '../../OrderManagementViewIds';
import { GAMIFICATION_IMAGES } from '../../OrderScreenConstants';
import { selectGamePicture } from '../../Widgets/ScoreGame/gameSelectors';
import type { GameEntrance } from './useGameEntrance';
import { GAME_BLUES, type GameLayout, useGuessScoreStyles } from './useGuessScoreStyles';

const SCREEN = SCREEN_OPTIONS.GUESS_THE_SCORE_SCREEN.route_name;

interface GamePanelProps {
  /**
   * Undefined while no match is known. An empty string draws no badge either.
   */
  readonly stage: string | undefined;
  readonly layout: GameLayout;
  readonly entrance: GameEntrance;
}

/** The game's name and the stage of the match, under a ball. */
export function GamePanel({ stage, layout, entrance }: GamePanelProps) {
  const styles = useGuessScoreStyles();
  const { MATCH_PREDICTION } = useTexts();
  // Without a picture the whole heading is left out, so no empty heading is announced.
  const title = useAppSelector((state) => selectGamePicture(state, 'guess_score_image'));
  // The ball sits half above the panel's edge. At a size of 80 the panel moves down by 40, the
  // ball starts 40 above its edge and ends 40 below it, and a padding of 48 leaves 8 between ball
  // and content. The three values have to change together.
  const { ballSize, titleHeight } = layout;
  return (
    <Animated.View style={[{ marginTop: ballSize / 2 }, entrance.panel]}>
      <K3VLinearGradient
        colors={GAME_BLUES}
        style={[styles.panel, { paddingTop: ballSize / 2 + 8 }]}
      >
        {title && (
          <View role="heading" aria-level={1} style={styles.title}>
            <K3VFastImage
              screenName={SCREEN}
              id={VIEW_ID.GUESS_SCORE_IMAGE}
              source={{ uri: title }}
              resizeMode="contain"
              aria-label={MATCH_PREDICTION}
              style={[styles.title, { height: titleHeight }]}
            />
          </View>
        )}
        {stage ? (
          <View {...setTestId(SCREEN, VIEW_ID.GROUP_STAGE_VIEW)} style={styles.stage}>
            <K3VText screenName={SCREEN} id={VIEW_ID.GROUP_STAGE_TEXT} style={styles.stageText}>
              {stage.toUpperCase()}
            </K3VText>
          </View>
        ) : null}
      </K3VLinearGradient>
      <Animated.View
        style={[{ position: 'absolute', top: -ballSize / 2, alignSelf: 'center' }, entrance.ball]}
      >
        <K3VFastImage
          screenName={SCREEN}
          id={VIEW_ID.BALL_IMAGE}
          source={{ uri: GAMIFICATION_IMAGES.BALL_IMAGE }}
          resizeMode="contain"
          accessible={false}
          style={{ width: ballSize, height: ballSize }}
        />
      </Animated.View>
    </Animated.View>
  );
}
