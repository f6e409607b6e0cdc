/*
 * Draws a round white glow at the pointer's place, on sites whose configuration switches it on.
 */
import { View, type ViewStyle } from 'react-native';
import type { RootState } from '#/App/rootReducer';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';

export interface PointerPlace {
  readonly x: number;
  readonly y: number;
}

const selectIsOn = (state: RootState) => Boolean(state.appConfiguratorState.hover_button_gradient);

/** A light that follows the pointer behind a button's label. */
export function HoverGradient({ x, y, isHovered }: PointerPlace & { isHovered: boolean }) {
  const isOn = useAppSelector(selectIsOn);
  if (!isOn) return null;
  // Without hover the light turns transparent but stays mounted. It lies behind the label and lets
  // pointer events through, so the button keeps receiving them.
  const light: ViewStyle = {
    backgroundImage: `radial-gradient(circle 120px at ${x}px ${y}px, rgba(255, 255, 255, 0.35), rgba(255, 255, 255, 0))`,
    opacity: isHovered ? 1 : 0,
  };
  return (
    <View
      pointerEvents="none"
      style={[{ position: 'absolute', top: 0, left: 0, right: 0, bottom: 0, zIndex: -1 }, light]}
    />
  );
}
