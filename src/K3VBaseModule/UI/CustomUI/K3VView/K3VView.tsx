/*
 * Draws a `View` with the test id made from its three naming props; other props spread later and
 * win.
 */
import { View, type ViewProps } from 'react-native';
import type { TestIdProps } from '#/K3VBaseModule/UI/Theme/KitProps';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';

export type K3VViewProps = Omit<ViewProps, 'id'> & TestIdProps;

export const K3VView = ({ screenName, id, webID, ...rest }: K3VViewProps) => (
  <View {...setTestId(screenName, id, webID)} {...rest} />
);
