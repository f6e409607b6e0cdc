import { View, type ViewProps } from 'react-native';

interface SizedBoxProps extends ViewProps {
  readonly width?: number;
  readonly height?: number;
}

/** An empty space; a style of the caller takes the place of its size. */
export const SizedBox = ({ width, height = 10, ...rest }: SizedBoxProps) => (
  <View style={{ width, height }} {...rest} />
);
