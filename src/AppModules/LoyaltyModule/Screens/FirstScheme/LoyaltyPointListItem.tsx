/*
 * Renders one row of the points list as three equal cells: the date, the amount and the points
 * gained. The texts are prepared first as pairs of view id and text, then one map draws them
 * alike. The component is memoized, so a new render of the list redraws a row only if one of its
 * props differs by shallow comparison.
 */
import { memo } from 'react';
import { View } from 'react-native';
import type {
  LoyaltyTransaction,
  LoyaltyTransactionsPage,
} from '#/AppModules/ProfileModule/ProfileModels';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { getDateStr, plainFigure } from '#/K3VBaseModule/Utils/Formatting';
import { getOrderValuePointsTransactions } from '../../Utils/loyaltyRules';
import { SCREEN_NAME, SCREEN_VIEW_ID } from './LoyaltyViewIds';

interface LoyaltyPointListItemProps {
  readonly item: LoyaltyTransaction | Missing;
  readonly backgroundViewColor: string;
  readonly currency: string;
  /** Its categories name what wasn't an order. */
  readonly loyaltyPoints: LoyaltyTransactionsPage | null;
  /**
   * The row's place in the list, whose parity decides the shadow: rows 1, 3 and 5 are raised.
   * PointList uses the same parity for the background.
   */
  readonly index: number;
}

/** Date, amount and points of one order. */
export const LoyaltyPointListItem = memo(function LoyaltyPointListItem({
  item,
  backgroundViewColor,
  currency,
  loyaltyPoints,
  index,
}: LoyaltyPointListItemProps) {
  const styles = useStyles();
  const texts = useTexts();
  // Stands after the hooks, because React needs the same hooks in the same order on each render,
  // even when an item is missing.
  if (!item) return null;
  // The order must match the column labels in PointList. The const assertion keeps each entry a
  // fixed pair, so map can take it apart with exact types.
  const cells = [
    [
      SCREEN_VIEW_ID.ORDER_DATE_TEXT,
      getDateStr(item.order_placed_on, DATE_FORMAT.DD_MMM_YYYY, texts),
    ],
    [
      SCREEN_VIEW_ID.ORDER_AMOUNT_TEXT,
      getOrderValuePointsTransactions(item, currency, loyaltyPoints?.category_info),
    ],
    [SCREEN_VIEW_ID.POINTS_GAINED_TEXT, plainFigure(item.points_gained)],
  ] as const;
  return (
    <View
      style={[
        styles.row,
        { backgroundColor: backgroundViewColor },
        index % 2 === 1 && styles.raised,
      ]}
    >
      {cells.map(([id, text], at) => (
        <View key={id} style={[styles.cell, at > 0 && styles.divided]}>
          <K3VText
            screenName={SCREEN_NAME.LOYALTY_SCREEN}
            id={id}
            numberOfLines={2}
            style={styles.text}
          >
            {text}
          </K3VText>
        </View>
      ))}
    </View>
  );
});

/**
 * Equal flex in these cells and in the labels of PointList lines the columns up.
 */
const useStyles = makeStyles((colors) => ({
  row: { flexDirection: 'row', height: 50 },
  raised: { boxShadow: '0 1px 3px rgba(0, 0, 0, 0.12)' },
  cell: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4 },
  divided: { borderLeftWidth: 1, borderLeftColor: colors.whiteSmoke },
  text: { ...typography('REGULAR', 14), color: colors.textMain, textAlign: 'center' },
}));
