import { type ReactNode, useSyncExternalStore } from 'react';
import { ScrollView, View } from 'react-native';
import type { KeyboardAwareScrollViewProps, KeyboardBarProps } from './types';

export const KeyboardProvider = ({ children }: { readonly children: ReactNode }) => children;

/** A browser itself moves the focused field above its keyboard. */
export const KeyboardAwareScrollView = ({
  bottomOffset: _offset,
  extraKeyboardSpace: _space,
  ...props
}: KeyboardAwareScrollViewProps) => <ScrollView keyboardShouldPersistTaps="handled" {...props} />;

function onViewportChange(listener: () => void) {
  const viewport = window.visualViewport;
  viewport?.addEventListener('resize', listener);
  viewport?.addEventListener('scroll', listener);
  return () => {
    viewport?.removeEventListener('resize', listener);
    viewport?.removeEventListener('scroll', listener);
  };
}

/** How much of the page's lower end the keyboard covers; a page that is zoomed in has none. */
function coveredHeight() {
  const viewport = window.visualViewport;
  if (viewport?.scale !== 1) return 0;
  return Math.max(0, Math.round(window.innerHeight - viewport.height - viewport.offsetTop));
}

/** Stands at the bottom of a page, and above the keyboard while that is up. */
export function KeyboardBar({ style, children }: KeyboardBarProps) {
  const covered = useSyncExternalStore(onViewportChange, coveredHeight);
  return <View style={[style, { transform: [{ translateY: -covered }] }]}>{children}</View>;
}

/** A browser draws every secure text as dots. */
export const knowsVisiblePassword: boolean = false;
