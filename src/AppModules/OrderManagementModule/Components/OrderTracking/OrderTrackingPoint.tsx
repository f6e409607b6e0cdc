/*
 * Draws the connector after a stage in the tracker's row of icons, solid and green once the stage
 * is completed, dashed while it is still ahead. OrderTrackingPoint first drops the line of the
 * final stage, then picks the look by completion and platform. Off iOS the dashes are a single top
 * border on the line itself, while on iOS a child view draws them with a full border that is
 * partly covered.
 */
import { StyleSheet, View } from 'react-native';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { isIOS } from '#/K3VBaseModule/Utils/Platform';
import { ORDER_TYPE } from '../../OrderManagementConstants';
import type { StageKey } from '../../Stages/stageRows';
import { TRACKING_VIEW_ID } from './trackingViewIds';

interface OrderTrackingPointProps {
  readonly orderType: string;
  readonly stageKey: StageKey;
  readonly isCompleted: boolean;
  readonly isFromOrderStatus?: boolean;
  readonly screenName?: string;
}

/** iOS dashes only a border that goes all round; a strip hides all of it but the lower edge. */
function FramedDashes({ isFromOrderStatus }: Pick<OrderTrackingPointProps, 'isFromOrderStatus'>) {
  const styles = useStyles();
  const colors = useColors();
  // The strip hides the dashes by matching what lies behind, so its colour has to follow the
  // surface: light green on the card in this app flavour, white elsewhere.
  const isOnCard = !isFromOrderStatus && isYumviaApp();
  const backgroundColor = isOnCard ? colors.greenLight : colors.white;
  return (
    <View style={styles.frame}>
      <View style={[styles.strip, { backgroundColor }]} />
    </View>
  );
}

/** The line from a stage to the next one; the last stage has none. */
export function OrderTrackingPoint(props: OrderTrackingPointProps) {
  const { orderType, stageKey, isCompleted, isFromOrderStatus, screenName } = props;
  const styles = useStyles();
  // Delivery ends at DELIVERED and each other order type at READY, so a collection order gets no
  // line after READY.
  const last: StageKey = orderType === ORDER_TYPE.DELIVERY ? 'DELIVERED' : 'READY';
  if (stageKey === last) return null;
  return (
    <K3VView
      screenName={screenName}
      id={`${TRACKING_VIEW_ID.STATUS_POINT}${stageKey}`}
      style={[styles.line, isCompleted ? styles.done : !isIOS() && styles.ahead]}
    >
      {!isCompleted && isIOS() && <FramedDashes isFromOrderStatus={isFromOrderStatus} />}
    </K3VView>
  );
}

/**
 * The frame is 2 high with borders of 1, so its upper and lower edges touch. The strip, 1 high at
 * top -1, covers just the upper one; starting at -5 with a width of 120%, it reaches past the
 * rounded ends.
 */
const useStyles = makeStyles((colors) => ({
  line: { flex: 1, alignSelf: 'center' },
  done: { height: 1, backgroundColor: colors.green },
  ahead: { borderTopWidth: 1, borderStyle: 'dashed', borderColor: colors.borderColor },
  frame: {
    height: 2,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: 5,
    borderColor: colors.borderColor,
  },
  strip: {
    ...StyleSheet.absoluteFill,
    top: -1,
    left: -5,
    right: undefined,
    bottom: undefined,
    width: '120%',
    height: 1,
    zIndex: 1,
  },
}));
