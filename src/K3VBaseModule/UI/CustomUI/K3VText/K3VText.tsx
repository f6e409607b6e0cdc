import { Text } from 'react-native';
import { type K3VTextProps, useTextProps } from './useTextProps';

/** The app's standard text. */
export const K3VText = (props: K3VTextProps) => <Text {...useTextProps(props)} />;
