/*
 * Draws one text link for an order and hands the caller's own value back on a press, so that a
 * single handler can serve several buttons.
 */
import { memo } from 'react';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { slopAround } from '#/K3VBaseModule/UI/Theme/pressTarget';
import { SCREEN_NAME } from '../../OrderManagementViewIds';
import { useHistoryStyles } from './historyStyles';

interface OrderHistoryButtonsProps<Value> {
  /**
   * Not shown or looked at here, merely returned through `onPress`; its type carries over to the
   * handler's argument.
   */
  readonly buttonPressed: Value;
  readonly id: string;
  readonly text: string;
  readonly onPress?: (button: Value) => void;
}

/**
 * `memo` loses the type parameter, which is why the export is cast back to this signature.
 */
function TextButton<Value>({ buttonPressed, id, text, onPress }: OrderHistoryButtonsProps<Value>) {
  const styles = useHistoryStyles();
  return (
    <K3VTouchableOpacity
      screenName={SCREEN_NAME.ORDER_HISTORY}
      id={id}
      hitSlop={slopAround(16)}
      onPress={() => onPress?.(buttonPressed)}
    >
      <K3VText style={styles.link}>{text}</K3VText>
    </K3VTouchableOpacity>
  );
}

/** What can be done about an order of the history. */
export const OrderHistoryButtons = memo(TextButton) as typeof TextButton;
