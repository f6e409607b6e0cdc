import { Animated, type TextStyle } from 'react-native';
import { type K3VTextProps, useTextProps } from '../K3VText/useTextProps';

interface K3VAnimatedTextProps extends Omit<K3VTextProps, 'style' | 'webID' | 'isNoSnippet'> {
  readonly style?: Animated.WithAnimatedValue<TextStyle>;
}

/** The standard text, its style driven by an animation. */
export const K3VAnimatedText = (props: K3VAnimatedTextProps) => (
  <Animated.Text {...useTextProps(props)} />
);
