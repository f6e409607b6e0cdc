/*
 * Shows one team with its flag and name, and two buttons that move its expected goals up and down
 * by one. The score itself belongs to the caller: a press reports the new number through onChange,
 * and the figure changes when the score comes back as a prop. Only the small slide of the figure
 * is kept here. Scores run from NOT_SET, drawn as an empty figure, over 0 up to MOST_GOALS.
 */
import { useState } from 'react';
import { Animated, View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { glide } from '#/K3VBaseModule/UI/Theme/reducedMotion';
import { touchArea } from '#/K3VBaseModule/Utils/ScreenModes';
import { VIEW_ID } from '../../OrderManagementViewIds';
import { TeamFlag } from './TeamFlag';
import { type GameLayout, useGuessScoreStyles } from './useGuessScoreStyles';
import { MOST_GOALS, NOT_SET, type Side } from './useScoreGame';

const SCREEN = SCREEN_OPTIONS.GUESS_THE_SCORE_SCREEN.route_name;
const HIT_SLOP = touchArea(20, 25, 20, 25);
const SLIDE = 6;

interface TeamColumnProps {
  readonly side: Side;
  readonly name: string | undefined;
  readonly flag: string | undefined;
  readonly score: number;
  readonly layout: GameLayout;
  readonly onChange: (score: number) => void;
}

/** A team, and how many goals it is expected to score. */
export function TeamColumn({ side, name = '', flag, score, layout, onChange }: TeamColumnProps) {
  const texts = useTexts();
  const styles = useGuessScoreStyles();
  // Distance of the figure from its resting place; it lives outside React's renders, so sliding
  // doesn't redraw the column.
  const [offset] = useState(() => new Animated.Value(0));
  const iconSize = layout.isWide ? 18 : 16;

  // Since NOT_SET is -1, the first step up gives 0, not 1. The figure jumps 6 below its place on a
  // plus and 6 above it on a minus, then glides back to 0, so it seems to move the way the number
  // went. The callers check the limits beforehand; nothing is clamped here.
  function step(by: 1 | -1) {
    onChange(score + by);
    offset.setValue(by * SLIDE);
    glide(offset, 0, 100).start();
  }
  // Once set, a score can't be unset with the buttons: minus is disabled while unset, and at 0 it
  // is dimmed and its press does nothing.
  const isUnset = score === NOT_SET;
  return (
    <View style={styles.team}>
      <TeamFlag screenName={SCREEN} flag={flag} size={layout.flagSize} />
      <K3VText
        screenName={SCREEN}
        id={`${VIEW_ID.COUNTRY_TEXT} ${side}`}
        numberOfLines={2}
        style={styles.teamName}
      >
        {name}
      </K3VText>
      <View style={styles.steps}>
        <K3VTouchableOpacity
          screenName={SCREEN}
          id={`${VIEW_ID.MINUS_BUTTON_CLICKED}_${side}`}
          aria-label={`${texts.REMOVE}: ${name}`}
          disabled={isUnset}
          hitSlop={HIT_SLOP}
          style={[styles.step, score <= 0 && styles.unavailable]}
          onPress={() => score > 0 && step(-1)}
        >
          <K3VIcon icon={FONT_ICON.MINUS} size={iconSize} style={styles.stepIcon} />
        </K3VTouchableOpacity>
        <Animated.View style={[styles.figure, { transform: [{ translateY: offset }] }]}>
          <K3VText aria-live="polite" style={styles.figureText}>
            {isUnset ? '' : String(score)}
          </K3VText>
        </Animated.View>
        <K3VTouchableOpacity
          screenName={SCREEN}
          id={`${VIEW_ID.ADD_BUTTON_CLICKED}_${side}`}
          aria-label={`${texts.ADD}: ${name}`}
          hitSlop={HIT_SLOP}
          style={[styles.step, score >= MOST_GOALS && styles.unavailable]}
          onPress={() => score < MOST_GOALS && step(1)}
        >
          <K3VIcon icon={FONT_ICON.ADD} size={iconSize} style={styles.stepIcon} />
        </K3VTouchableOpacity>
      </View>
    </View>
  );
}
