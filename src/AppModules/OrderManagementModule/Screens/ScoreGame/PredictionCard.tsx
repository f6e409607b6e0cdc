/*
 * Draws one guess as a card: a header with stage and date, the two teams with the guessed and the
 * actual score between them, and a bar with the verdict. PredictionCard takes the match out of the
 * prediction and hands its values down to Team and Scores, while ResultBar turns the prediction's
 * result into one of three fixed verdicts. Nothing here keeps state or sends anything, so the card
 * changes when its prediction or the theme and texts do.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { StringKey } from '#/K3VBaseModule/Localization/LocalizationModels';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VFastImage } from '#/K3VBaseModule/UI/CustomUI/K3VFastImage/K3VFastImage';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { GAMIFICATION_IMAGES } from '../../OrderScreenConstants';
import type { GameMatch, MatchPrediction } from '../../ScoreGameModels';
import { TeamFlag } from './TeamFlag';

type Score = LooseNumber | Missing;

const { SUCCESS_IMAGE, FAILURE_IMAGE, LINE_IMAGE } = GAMIFICATION_IMAGES;
const FLAG_FRAME = 60;

/**
 * Holds keys of a text and of a theme colour, not their values. The verdicts are built once when
 * the module loads, whereas texts and colours come from hooks and can be read only during a
 * render.
 */
interface Verdict {
  readonly message: StringKey;
  readonly picture?: string;
  readonly color: 'lightGreen' | 'lightPrimaryRed' | 'lightWarning';
}

const RIGHT: Verdict = {
  message: 'CONGRATS_PREDICTED_CORRECTLY',
  picture: SUCCESS_IMAGE,
  color: 'lightGreen',
};
const WRONG: Verdict = {
  message: 'BETTER_LUCK_NEXT',
  picture: FAILURE_IMAGE,
  color: 'lightPrimaryRed',
};
/**
 * Has no picture, which is what makes ResultBar draw the info icon instead.
 */
const OPEN: Verdict = { message: 'STILL_PLAYING', color: 'lightWarning' };

/**
 * Compares as text, so true and 'true' both give RIGHT, and false and 'false' both give WRONG.
 * Whatever else comes counts as still open: null turns into 'null', undefined into 'undefined',
 * and even 1 or 'TRUE' is no win.
 */
function getWinnerData(result: unknown): Verdict {
  if (String(result) === 'true') return RIGHT;
  return String(result) === 'false' ? WRONG : OPEN;
}

/**
 * A score that the guard refuses becomes an empty string, which keeps words such as "undefined"
 * out of the template in pairOf.
 */
const getScore = (score: Score) => (isValidString(score) ? score : '');
/**
 * Accepted scores '2' and '1' give "2 - 1". When neither is accepted the dash still stands, so a
 * match without a final score keeps its line and the layout doesn't jump.
 */
const pairOf = (teamA: Score, teamB: Score) => `${getScore(teamA)} - ${getScore(teamB)}`;

/**
 * Mere decoration beside the stage, hence hidden from screen readers.
 */
const Line = () => (
  <K3VFastImage source={{ uri: LINE_IMAGE }} accessible={false} style={{ width: 40, height: 1 }} />
);

function Team({ name, flag }: { readonly name?: string; readonly flag?: string }) {
  const styles = useStyles();
  return (
    <View style={styles.team}>
      <TeamFlag flag={flag} size={FLAG_FRAME} />
      <K3VText numberOfLines={1} style={styles.teamName}>
        {name}
      </K3VText>
    </View>
  );
}

/**
 * Team A comes first in both pairs, as its column stands to the left of them. Swapping one pair
 * alone would make a right guess look wrong.
 */
function Scores({ match, prediction }: { match: GameMatch; prediction: MatchPrediction }) {
  const texts = useTexts();
  const styles = useStyles();
  return (
    <View style={styles.scores}>
      <K3VText style={styles.label}>{texts.PREDICTED_SCORE}</K3VText>
      <K3VText style={styles.score}>
        {pairOf(prediction.team_A_prediction, prediction.team_B_prediction)}
      </K3VText>
      <View style={styles.divider} />
      <K3VText style={styles.label}>{texts.ACTUAL_SCORE}</K3VText>
      <K3VText style={styles.score}>
        {pairOf(match.team_A_final_score, match.team_B_final_score)}
      </K3VText>
    </View>
  );
}

function ResultBar({ result }: { readonly result: unknown }): ReactNode {
  const texts = useTexts();
  const styles = useStyles();
  const colors = useColors();
  const { message, picture, color } = getWinnerData(result);
  return (
    <View style={[styles.result, { backgroundColor: colors[color] }]}>
      {picture ? (
        <K3VFastImage source={{ uri: picture }} accessible={false} style={styles.mark} />
      ) : (
        <K3VIcon icon={FONT_ICON.INFO_ICON_FILLED} size={20} color={colors.dullYellow} />
      )}
      <K3VText style={styles.message}>{texts[message]}</K3VText>
    </View>
  );
}

/** What the customer expected of a match, and how it ended. */
export function PredictionCard({ prediction }: { readonly prediction: MatchPrediction }) {
  const styles = useStyles();
  // A prediction may lack its match. With the empty object the reads below give undefined instead
  // of throwing, and the card still shows the guess and its verdict.
  const match = prediction.match ?? {};
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <Line />
        <K3VText style={styles.stage}>{match.stage?.toUpperCase()}</K3VText>
        <Line />
        <K3VText style={styles.date}>{match.match_date}</K3VText>
      </View>
      <View style={styles.row}>
        <Team name={match.team_A} flag={match.team_A_flag} />
        <Scores match={match} prediction={prediction} />
        <Team name={match.team_B} flag={match.team_B_flag} />
      </View>
      <ResultBar result={prediction.prediction_result} />
    </View>
  );
}

/**
 * The card's height is fixed: of its 175 the header takes 30 and the result bar 32, which leaves
 * 113 for the row of teams and scores. The date is positioned absolutely so that it doesn't push
 * the stage and its two lines off the centre.
 */
const useStyles = makeStyles((colors) => ({
  card: {
    height: 175,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: colors.white,
    boxShadow: '0 1px 6px rgba(0,0,0,0.15)',
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    height: 30,
  },
  stage: { ...typography('SEMI_BOLD', 11), color: colors.textMain },
  date: { ...typography('REGULAR', 11), color: colors.textGrey, position: 'absolute', right: 10 },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 8 },
  team: { flex: 1, alignItems: 'center', gap: 6 },
  teamName: { ...typography('MEDIUM', 13), color: colors.textMain },
  scores: { flex: 1.1, alignItems: 'center', gap: 2 },
  label: { ...typography('REGULAR', 11), color: colors.textGrey },
  score: { ...typography('BOLD', 16), color: colors.textMain },
  divider: {
    width: '60%',
    height: 1,
    marginVertical: 3,
    backgroundColor: colors.borderColor,
  },
  result: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    height: 32,
  },
  mark: { width: 17, height: 17 },
  message: { ...typography('MEDIUM', 12), color: colors.textMain },
}));
