import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** How a screen stands in the stack, in words that both stacks understand. */
export interface StackScreenOptions {
  readonly headerShown?: boolean;
  readonly headerTitle?: string;
  readonly presentation?: 'card' | 'modal';
  /** Drawn over the screen below, which stays visible. */
  readonly isOverlay?: boolean;
  /** What lies behind an overlay's content. */
  readonly backdrop?: string;
  readonly transition?: 'none' | 'slideUp' | 'fadeFromCentre' | 'sheet';
  readonly gestureEnabled?: boolean;
  readonly gestureDirection?: 'horizontal' | 'vertical';

  // For the app's own header.
  readonly hideElevation?: boolean;
  readonly removeHeader?: boolean;
  readonly headerLeft?: () => ReactNode;
}

/** Options that a screen sets about its header while it is open. */
export interface HeaderOptions extends StackScreenOptions {
  readonly title?: string;
  readonly headerRight?: () => ReactNode;
  readonly onBackPress?: () => void;
  /** Of a screen with an order that is being brought: the header shows where to. */
  readonly showsOrderAddress?: boolean;
  /** Of the way back and the title. */
  readonly leftIconColor?: string;
  readonly headerStyle?: StyleProp<ViewStyle>;
}

export interface StackHeaderProps {
  readonly navigation: {
    canGoBack(): boolean;
    goBack(): void;
    getState?(): { readonly routes: readonly { readonly name: string }[] } | undefined;
  };
  readonly route: { readonly name: string; readonly params?: Readonly<object> };
  readonly options: HeaderOptions;
  /** The screen below, if there is one. */
  readonly back?: { readonly title?: string; readonly href?: string };
}
