/*
 * Draws the row of a bill's total: the label with the included tax nested in it, an optional note,
 * and the rounded amount. Where paidText is given, it stands in brackets before the amount.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { getRoundedAmount } from '#/K3VBaseModule/Utils/Formatting';
import { isNonEmptyString } from '#/K3VBaseModule/Utils/Guards';
import { VIEW_ID } from '../../BasketViewIds';
import { useTotalSummaryStyle } from '../../Styles/TotalSummaryStyle';

interface TotalValueComponentProps {
  readonly screenName: string;
  readonly label: string;
  readonly value?: LooseNumber;
  /** The tax that the prices include. */
  readonly vatIncludedText?: string | null;
  /** Of an order that is paid: the word for it. */
  readonly paidText?: string;
  /** Stands beside the label. */
  readonly note?: ReactNode;
}

/**
 * The memo compares props by identity, so a note written inline as JSX is a new element each time
 * the host renders, and this row then renders too.
 */
export const TotalValueComponent = memo(function TotalValueComponent({
  screenName,
  label,
  value,
  vatIncludedText,
  paidText,
  note,
}: TotalValueComponentProps) {
  const styles = useTotalSummaryStyle();
  // The tax and the paid word are nested in the texts beside them, so they flow with those instead
  // of taking a place of their own in the row.
  return (
    <View style={styles.priceSummaryStyle}>
      <K3VText
        screenName={screenName}
        id={`${VIEW_ID.TOTAL_LABEL}${label}`}
        style={[styles.totalStyle, styles.shrinking]}
      >
        {label}
        {isNonEmptyString(vatIncludedText) && (
          <K3VText
            screenName={screenName}
            id={`${VIEW_ID.VAT_LABEL}${label}`}
            style={[styles.subTotalStyle, styles.totalIncludedStyle]}
          >
            {vatIncludedText}
          </K3VText>
        )}
      </K3VText>
      {note}
      <K3VText screenName={screenName} id={VIEW_ID.TOTAL_VALUE} style={styles.totalStyle}>
        {paidText && <K3VText style={styles.paidStyle}>{`(${paidText}) `}</K3VText>}
        {getRoundedAmount(value)}
      </K3VText>
    </View>
  );
});
