import type { ViewStyle } from 'react-native';
import { Box, type BoxProps } from '../Box/Box';

type Flex = Pick<
  ViewStyle,
  | 'flexDirection'
  | 'justifyContent'
  | 'alignItems'
  | 'alignSelf'
  | 'flex'
  | 'flexWrap'
  | 'flexGrow'
  | 'flexShrink'
  | 'flexBasis'
>;

export interface FlexBoxProps extends BoxProps, Readonly<Flex> {
  /** Place among its siblings on the web; phones keep the order of writing. */
  readonly order?: number;
}

/** A box that lays its children out, in a row unless told otherwise. */
export function FlexBox({
  flexDirection = 'row',
  justifyContent,
  alignItems,
  alignSelf,
  flex,
  flexWrap,
  flexGrow,
  flexShrink,
  flexBasis,
  order,
  style,
  ...box
}: FlexBoxProps) {
  const layout = { flexDirection, justifyContent, alignItems, alignSelf, flexWrap, order };
  // Beside `flex`, an undefined part of it would count as its own default.
  const sizing = flex === undefined ? { flexGrow, flexShrink, flexBasis } : { flex };
  return <Box {...box} style={[layout, sizing, style]} />;
}
