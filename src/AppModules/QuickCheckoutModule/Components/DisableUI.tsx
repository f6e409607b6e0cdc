import type { KeyboardEvent, ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

interface DisableUIProps {
  readonly isDisabled: boolean;
  readonly style?: StyleProp<ViewStyle>;
  readonly children: ReactNode;
}

/** Moving the focus does no harm, and a screen reader goes on reading. */
function holdBack(event: KeyboardEvent) {
  if (event.key === 'Tab') return;
  event.preventDefault();
  event.stopPropagation();
}

/** While an order is being placed, its content takes neither presses nor keys. */
export function DisableUI({ isDisabled, style, children }: DisableUIProps) {
  const keys = isDisabled ? { onKeyDownCapture: holdBack } : {};
  return (
    <View
      {...(keys as object)}
      pointerEvents={isDisabled ? 'none' : 'auto'}
      style={[{ flex: 1 }, style]}
    >
      {children}
    </View>
  );
}
