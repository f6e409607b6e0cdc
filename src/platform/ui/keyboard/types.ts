import type { ReactNode, Ref } from 'react';
import type { ScrollViewInstance, ScrollViewProps, StyleProp, ViewStyle } from 'react-native';

export interface KeyboardAwareScrollViewProps extends ScrollViewProps {
  /** Room kept between the keyboard and the line that is typed in. */
  readonly bottomOffset?: number;
  /** Further room below the content while the keyboard is up. */
  readonly extraKeyboardSpace?: number;
  readonly ref?: Ref<ScrollViewInstance>;
}

export interface KeyboardBarProps {
  readonly style?: StyleProp<ViewStyle>;
  readonly children?: ReactNode;
}
