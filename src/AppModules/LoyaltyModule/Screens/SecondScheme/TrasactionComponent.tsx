/*
 * Draws one history row: on the left its title and order id, on the right its points and the
 * order's amount. The row's type decides the points' form, either one signed figure or a credit
 * and a debit side by side. Two small helpers draw the label and value pairs, so both sides share
 * one look. Rows without an order leave out the id and the amount.
 */
import { memo } from 'react';
import { View } from 'react-native';
import type { LoyaltyTransaction } from '#/AppModules/ProfileModule/ProfileModels';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { legibleOn } from '#/K3VBaseModule/UI/Theme/colorMath';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { plainFigure } from '#/K3VBaseModule/Utils/Formatting';
import { safeFloatValue } from '#/K3VBaseModule/Utils/Guards';
import { CREDIT, CREDIT_DEBIT, DEBIT } from '../../LoyaltyConstants';

interface ValueProps {
  readonly label: string;
  readonly screenName: string;
}

interface RenderRowDataProps extends ValueProps {
  readonly value: LooseNumber | undefined;
  /**
   * The two names are also keys in the styles below, where they are looked up directly; rename
   * them together.
   */
  readonly look?: 'credit' | 'debit';
}

/**
 * The value is nested in the label's text, so the two flow and wrap as one line. Without a look it
 * keeps the neutral colour of the value style.
 */
function RenderRowData({ label, value, look, screenName }: RenderRowDataProps) {
  const styles = useStyles();
  return (
    <K3VText screenName={screenName} style={styles.detail}>
      {label}
      <K3VText style={[styles.value, look && styles[look]]}>{value}</K3VText>
    </K3VText>
  );
}

interface RenderCreditDebitViewProps extends ValueProps {
  readonly credit: LooseNumber | undefined;
  readonly debit: LooseNumber | undefined;
}

/**
 * For an entry that both gives and takes points. A side that is missing counts as 0, so a credit
 * of 5 alone reads "+ 5 & - 0".
 */
function RenderCreditDebitView({ label, credit, debit, screenName }: RenderCreditDebitViewProps) {
  const styles = useStyles();
  return (
    <K3VText screenName={screenName} style={styles.detail}>
      {label}
      <K3VText style={[styles.value, styles.credit]}>{`+ ${plainFigure(credit ?? 0)}`}</K3VText>
      {' & '}
      <K3VText style={[styles.value, styles.debit]}>{`- ${plainFigure(debit ?? 0)}`}</K3VText>
    </K3VText>
  );
}

/**
 * A type that isn't listed has no sign, and its figure stands bare. The combined type is missing
 * here because it has its own view, which writes the signs itself.
 */
const SIGNS: Readonly<Partial<Record<string, string>>> = { [CREDIT]: '+ ', [DEBIT]: '- ' };

interface TrasactionComponentProps {
  readonly item: LoyaltyTransaction;
  readonly currency: string;
  readonly screenName: string;
}

/** One entry of the points' history. */
export const TrasactionComponent = memo(function TrasactionComponent({
  item,
  currency,
  screenName,
}: TrasactionComponentProps) {
  const styles = useStyles();
  const texts = useTexts();
  // The default lets a row without a type pass through the lookup of signs, where the empty key
  // finds nothing.
  const { type = '', points, reason, transactions_meta: meta } = item;
  // Ids may come as text or number: "42" counts as an order, while null becomes 0 and a word
  // becomes NaN, and neither is above 0. The same flag governs the id on the left and the amount
  // on the right, so they appear together.
  const isOfOrder = Number(meta?.orderId ?? 0) > 0;
  return (
    <View style={styles.row}>
      <View style={styles.left}>
        <K3VText screenName={screenName} numberOfLines={3} style={styles.title}>
          {isCustomerApp() ? reason : meta?.takeawayName}
        </K3VText>
        {isOfOrder && (
          <RenderRowData
            label={texts.ORDER_ID_COLON}
            value={meta?.orderId ?? undefined}
            screenName={screenName}
          />
        )}
      </View>
      <View style={styles.right}>
        {type === CREDIT_DEBIT ? (
          <RenderCreditDebitView
            label={texts.POINT_COLON}
            credit={meta?.creditPoints}
            debit={meta?.debitPoints}
            screenName={screenName}
          />
        ) : (
          <RenderRowData
            label={texts.POINT_COLON}
            value={`${SIGNS[type] ?? ''}${plainFigure(points ?? 0)}`}
            look={type === CREDIT ? 'credit' : 'debit'}
            screenName={screenName}
          />
        )}
        {isOfOrder && (
          <RenderRowData
            label={texts.AMOUNT_COLON}
            value={`${currency} ${safeFloatValue(meta?.orderAmount).toFixed(2)}`}
            screenName={screenName}
          />
        )}
      </View>
    </View>
  );
});

/**
 * The credit and debit colours stand after the value style in the arrays above and so override its
 * colour. They are worked out against the same white that the row has as its background; change
 * both together.
 */
const useStyles = makeStyles((colors) => ({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 16,
    paddingVertical: 14,
    paddingHorizontal: 12,
    backgroundColor: colors.white,
    borderBottomWidth: 1,
    borderBottomColor: colors.whiteSmoke,
  },
  left: { flex: 1, gap: 4 },
  right: { alignItems: 'flex-end', gap: 4 },
  title: { ...typography('BOLD', 15), color: colors.textMain },
  detail: { ...typography('REGULAR', 13), color: colors.textGrey },
  value: { ...typography('MEDIUM', 13), color: colors.textMain },
  credit: { color: legibleOn(colors.white, colors.green) },
  debit: { color: legibleOn(colors.white, colors.red) },
}));
