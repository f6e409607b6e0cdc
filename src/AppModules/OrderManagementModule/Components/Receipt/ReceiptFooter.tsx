/*
 * Lays out what stands below the dishes on a receipt: a thick divider, the bill, the total, the
 * loyalty points and, when the receipt was opened by its link, where the order was placed. The
 * currency and the link flag are handed down as props, while the points and the takeaway's name
 * and phone are read from the store by the parts that show them. The loyalty block brings its own
 * divider, so when it has nothing to show no stray line is left behind.
 */
import { View } from 'react-native';
import type { PriceRow } from '#/AppModules/BasketModule/BasketModels';
import { isValidPoints } from '#/AppModules/LoyaltyModule/Utils/isValidPoints';
import { beforeColon } from '#/K3VBaseModule/Localization/beforeColon';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VDivider } from '#/K3VBaseModule/UI/CustomUI/K3VDivider/K3VDivider';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { plainFigure } from '#/K3VBaseModule/Utils/Formatting';
import { SCREEN_NAME, VIEW_ID } from '../../OrderManagementViewIds';
import {
  getKioskStoreContactNo,
  getKioskStoreName,
  selectReceiptPointsGain,
  selectReceiptPointsRemaining,
} from '../../OrderReceiptSelectors';
import { ReceiptBill } from './ReceiptBill';
import { ReceiptTotal } from './ReceiptTotal';
import { useReceiptStyles } from './receiptStyles';

const screenName = SCREEN_NAME.VIEW_ORDER;

/**
 * The ids come from outside because the same row is drawn once for points gained and once for
 * points remaining, and each use has its own view ids.
 */
interface PointsProps {
  readonly points: PriceRow;
  readonly labelId: string;
  readonly valueId: string;
}

/**
 * The label is shown as it comes with the row; only the value goes through `plainFigure`. No
 * currency is put in front, since these are points and not money.
 */
function Points({ points, labelId, valueId }: PointsProps) {
  const styles = useReceiptStyles();
  return (
    <View style={styles.row}>
      <K3VText screenName={screenName} id={labelId} style={[styles.grey, styles.label]}>
        {points.label}
      </K3VText>
      <K3VText screenName={screenName} id={valueId} style={styles.bold}>
        {plainFigure(points.value)}
      </K3VText>
    </View>
  );
}

function LoyaltyPoints() {
  const styles = useReceiptStyles();
  const gained = useAppSelector(selectReceiptPointsGain);
  const remaining = useAppSelector(selectReceiptPointsRemaining);
  // Both figures are judged separately, so an order with valid gained points but no valid
  // remainder still shows one row. Below, each flag is tested together with its row, which also
  // keeps a missing row out of `Points`.
  const hasGained = isValidPoints(gained);
  const hasRemaining = isValidPoints(remaining);
  // Leaving here, before the fragment, keeps the divider from being drawn above an empty block.
  if (!hasGained && !hasRemaining) return null;
  return (
    <>
      <K3VDivider style={styles.divider} />
      <View style={styles.bill}>
        {gained && hasGained && (
          <Points
            points={gained}
            labelId={VIEW_ID.POINTS_GAIN_LABEL}
            valueId={VIEW_ID.POINTS_GAIN_VALUE}
          />
        )}
        {remaining && hasRemaining && (
          <Points
            points={remaining}
            labelId={VIEW_ID.POINTS_REMAIN_LABEL}
            valueId={VIEW_ID.POINTS_REMAIN_VALUE}
          />
        )}
      </View>
    </>
  );
}

/** Who reads a receipt by its link may not know where it comes from. */
function WhereFrom() {
  const styles = useReceiptStyles();
  const texts = useTexts();
  const name = useAppSelector(getKioskStoreName);
  const phone = useAppSelector(getKioskStoreContactNo);
  // Each entry is label, value and view id, and `as const` keeps those positions typed for the
  // destructuring below. The filter drops an entry whose value is empty or missing: with a name
  // but no phone, only the name line is drawn. The id doubles as the React key, so it has to
  // differ between entries.
  const lines = [
    [texts.TAKEAWAY_NAME, name, VIEW_ID.KIOSK_TAKEAWAY_NAME],
    [texts.TAKEAWAY_PHONE, phone, VIEW_ID.TAKEAWAY_PHONE],
  ] as const;
  // The row that names the ordering channel doesn't depend on the store's data; it stays even when
  // both the name and the phone are filtered out.
  return (
    <>
      <K3VDivider style={styles.divider} />
      <View style={styles.row}>
        <K3VText screenName={screenName} id={VIEW_ID.TOTAL_LABEL} style={styles.bold}>
          {texts.ORDER_THROUGH}
        </K3VText>
        <K3VText screenName={screenName} id={VIEW_ID.TOTAL_VALUE} style={styles.text}>
          {texts.ORDER_KIOSK}
        </K3VText>
      </View>
      <K3VDivider style={styles.divider} />
      {lines
        .filter(([, value]) => value)
        .map(([label, value, id]) => (
          <K3VText key={id} screenName={screenName} id={VIEW_ID.TOTAL_LABEL} style={styles.bold}>
            {`${beforeColon(texts, label)} `}
            <K3VText screenName={screenName} id={id} style={styles.text}>
              {value}
            </K3VText>
          </K3VText>
        ))}
    </>
  );
}

/**
 * Spread whole into the bill and the total, so a prop added here is passed on to both of them.
 */
interface ReceiptFooterProps {
  readonly currency: string;
  /** The receipt was opened by its own link. */
  readonly isReceiptView: boolean;
}

/** What follows the dishes. */
export function ReceiptFooter(props: ReceiptFooterProps) {
  const styles = useReceiptStyles();
  return (
    <>
      <K3VDivider style={styles.thickDivider} />
      <ReceiptBill {...props} />
      <ReceiptTotal {...props} />
      <LoyaltyPoints />
      {props.isReceiptView && <WhereFrom />}
    </>
  );
}
