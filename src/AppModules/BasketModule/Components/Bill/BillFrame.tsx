/*
 * Lays out a bill from finished parts: a heading, a block of rows with a note, and the total
 * below. It works nothing out and leaves the choice of rows to its caller.
 */
import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { VIEW_ID } from '../../BasketViewIds';
import { useTotalSummaryStyle } from '../../Styles/TotalSummaryStyle';
import { TotalSummaryItemComponent } from './TotalSummaryItemComponent';

/**
 * The frame hands its own `screenName` to the rows, so callers leave it out.
 */
type Row = Omit<ComponentProps<typeof TotalSummaryItemComponent>, 'screenName'>;

/**
 * `hasHeading` is told apart from `rows`, as a heading may stand while the rows are held back.
 */
interface BillFrameProps {
  readonly screenName: string;
  readonly hasHeading: boolean;
  readonly rows: readonly Row[];
  /** Stands below the rows. */
  readonly note?: ReactNode;
  /** Absent where it stands elsewhere. */
  readonly total?: ReactNode;
}

/** A bill: its rows, and what they come to. */
export function BillFrame({ screenName, hasHeading, rows, note, total }: BillFrameProps) {
  const styles = useTotalSummaryStyle();
  const { BILL_DETAILS } = useTexts();
  // Without rows the note and the dividing line go too, but the total stays. The line is drawn for
  // a total other than undefined, even one that then draws nothing.
  return (
    <View style={styles.rootStyle}>
      {hasHeading && (
        <K3VText
          screenName={screenName}
          id={VIEW_ID.HEADING}
          role="heading"
          aria-level={2}
          style={styles.title}
        >
          {BILL_DETAILS}
        </K3VText>
      )}
      <View style={[styles.billingWrapper, styles.flush]}>
        {rows.length > 0 && (
          <View style={styles.priceSummaryContainer}>
            {rows.map((row, at) => (
              <TotalSummaryItemComponent key={at} screenName={screenName} {...row} />
            ))}
            {note}
            {total !== undefined && <View style={styles.marginHorizontalStyle} />}
          </View>
        )}
        {total}
      </View>
    </View>
  );
}
