/*
 * Draws two separate rows that have to line up: the figures on top, and below them the wording
 * between empty cells. The number of cells on each side follows from the value alone, and both
 * rows are spread by the same style. A value that isn't among the figures marks none of them.
 */
import { Text, View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { circle } from '#/K3VBaseModule/UI/Theme/circle';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isIOS } from '#/K3VBaseModule/Utils/Platform';
import {
  AVG_RATING_VALUE,
  MAX_RATING_VALUE,
  SCREEN_NAME,
  VIEW_ID,
} from '../../TakeawayDetailsConstants';
import { getRatingText, RATING_VALUES } from '../../Utils/hygieneTexts';

const screenName = SCREEN_NAME.HYGENIC_RATING_WIDGET;

/** The wording stands under its figure: a long one on the left takes the room of two. */
function wordingPlace(value: number) {
  // Taking 5 as the top figure, a value of 4 that isn't below the average gives 4 cells, the
  // wording and 1 cell: 5 × 42 + 94 = 304 wide. A value of 1 that is below it gives 0 cells, the
  // wording and 3 cells: 3 × 42 + 176 = 302. The two sums are nearly equal, which keeps the rows
  // alike in both cases, so these widths and that of the cell must change together.
  return value < AVG_RATING_VALUE
    ? { before: value - 1, width: 176, after: MAX_RATING_VALUE - (value + 1) }
    : { before: value, width: 94, after: MAX_RATING_VALUE - value };
}

/**
 * A count below zero gives no cells: a value of 6 on a scale to 5 would ask for -1 after the
 * wording. The index will do as a key, since the cells are empty and alike.
 */
const cells = (count: number, style: object) =>
  Array.from({ length: Math.max(0, count) }, (_, index) => <View key={index} style={style} />);

/** The figures from 0 to 5, the takeaway's own marked and put into words. */
export function HygieneScale({ value }: { readonly value: number }) {
  const styles = useStyles();
  const texts = useTexts();
  const { defaultBlack } = useColors();
  const { before, width, after } = wordingPlace(value);
  return (
    <View style={styles.scale}>
      <View style={styles.row}>
        {RATING_VALUES(texts).map(({ id }) =>
          id === value ? (
            <View key={id} style={styles.marked}>
              <K3VIcon icon={FONT_ICON.Fill_Arrow_Down} size={20} color={defaultBlack} />
              <View style={styles.own}>
                <Text
                  {...setTestId(screenName, VIEW_ID.RATED_PLACEHOLDER_VIEW)}
                  style={styles.ownFigure}
                >
                  {id}
                </Text>
              </View>
            </View>
          ) : (
            <View key={id} style={styles.other}>
              <Text
                {...setTestId(screenName, VIEW_ID.RATING_PLACEHOLDER_VIEW)}
                style={styles.figure}
              >
                {id}
              </Text>
            </View>
          ),
        )}
      </View>
      <View style={styles.row}>
        {cells(before, styles.cell)}
        <View style={[styles.wording, { width }]}>
          <Text {...setTestId(screenName, VIEW_ID.RATING_REVIEW_VIEW)} style={styles.words}>
            {getRatingText(value, texts)}
          </Text>
        </View>
        {cells(after, styles.cell)}
      </View>
    </View>
  );
}

/**
 * The row centres its items with their margins, so a top margin of 16 moves a small circle down by
 * 8. That brings it close to the middle of the marked circle, which its arrow of 20 pushes down by
 * about 10.
 */
const useStyles = makeStyles((colors) => ({
  scale: { paddingVertical: 8 },
  row: { flexDirection: 'row', justifyContent: 'space-evenly', alignItems: 'center' },
  marked: { alignItems: 'center' },
  own: { ...circle(40), backgroundColor: colors.defaultBlack },
  other: {
    ...circle(30),
    borderWidth: 1,
    borderColor: colors.defaultBlack,
    backgroundColor: colors.defaultWhite,
    marginTop: isIOS() ? 15 : 16,
  },
  ownFigure: { ...typography('BOLD', 28), color: colors.defaultWhite },
  figure: { ...typography('REGULAR', 18), color: colors.defaultBlack },
  cell: { width: 42 },
  wording: { marginTop: 4, backgroundColor: colors.hygenicRatingGreen },
  words: { ...typography('REGULAR', 10), color: colors.defaultBlack, textAlign: 'center' },
}));
