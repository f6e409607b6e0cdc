import type { Texts } from '#/K3VBaseModule/Localization/LocalizationModels';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { legibleOn } from '#/K3VBaseModule/UI/Theme/colorMath';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import type { StageRow } from '../../Stages/stageRows';
import { TRACKING_VIEW_ID } from './trackingViewIds';

interface OrderTrackingStatusProps {
  readonly data: StageRow;
  /** Where the order is now. */
  readonly isPresent: boolean;
  readonly orderID?: LooseNumber;
  readonly screenName?: string;
}

export const stageLabel = ({ isCompleted, statusText }: StageRow, texts: Texts) =>
  isCompleted && statusText === texts.ORDER_READY ? texts.ORDER_COLLECTED : statusText;

/** The label of a stage. */
export function OrderTrackingStatus({
  data,
  isPresent,
  orderID,
  screenName,
}: OrderTrackingStatusProps) {
  const styles = useStyles();
  const colors = useColors();
  const texts = useTexts();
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
      {stageLabel(data, texts)}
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
