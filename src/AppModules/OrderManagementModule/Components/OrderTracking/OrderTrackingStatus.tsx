import type { Texts } from '#/K3VBaseModule/Localization/LocalizationModels';
import type { LooseNumber, Text } from '#/K3VBaseModule/Network/ServerModels';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { legibleOn } from '#/K3VBaseModule/UI/Theme/colorMath';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { ORDER_TYPE } from '../../OrderManagementConstants';
import type { StageRow } from '../../Stages/stageRows';
import { TRACKING_VIEW_ID } from './trackingViewIds';

interface OrderTrackingStatusProps {
  readonly data: StageRow;
  readonly label: string;
  /** Where the order is now. */
  readonly isPresent: boolean;
  readonly orderID?: LooseNumber;
  readonly screenName?: string;
}

/** What was ready has been collected by now, or served at a table. */
export function stageLabel({ isCompleted, statusText }: StageRow, sending: Text, texts: Texts) {
  if (!isCompleted || statusText !== texts.ORDER_READY) return statusText;
  return sending === ORDER_TYPE.RESTAURANT ? texts.ORDER_SERVED : texts.ORDER_COLLECTED;
}

/** The label of a stage. */
export function OrderTrackingStatus({
  data,
  label,
  isPresent,
  orderID,
  screenName,
}: OrderTrackingStatusProps) {
  const styles = useStyles();
  const colors = useColors();
  const { stageKey, textColor } = data;
  return (
    <K3VText
      screenName={screenName}
      id={`${TRACKING_VIEW_ID.STATUS_TEXT}_${stageKey}_${orderID}`}
      // Only colours tell the stages apart, so a screen reader reads the present one alone.
      aria-hidden={!isPresent}
      // It stands on green, too.
      style={[styles.label, { color: legibleOn(colors.greenLight, colors[textColor]) }]}
    >
      {label}
    </K3VText>
  );
}

/** Of a label; the icons above stand in the middle of theirs. */
export const LABEL_WIDTH = 74;

const useStyles = makeStyles(() => ({
  label: {
    ...typography('REGULAR', 10),
    flexBasis: LABEL_WIDTH,
    flexShrink: 1,
    minWidth: 54,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
}));
