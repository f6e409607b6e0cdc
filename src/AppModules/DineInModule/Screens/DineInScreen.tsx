/*
 * Centres the table chooser on a full page and reports when the guest leaves it.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { useAppDispatch } from '#/K3VBaseModule/Store/hooks';
import { DineInComponent } from '../Components/DineInComponent';
import { dineInScreenLeft } from '../DineInActions';
import { useDineInStyle } from '../Styles/dineInStyle';

/** For guests who sit in the restaurant. */
export default function DineInScreen({ route }: ScreenProps<'dine-in'>) {
  const styles = useDineInStyle();
  const dispatch = useAppDispatch();
  const { top, bottom } = useSafeAreaInsets();
  // The inner function is the cleanup, which runs on blur as well as on unmount. `useCallback`
  // keeps it stable, as a new function on each render would report a departure each time.
  useFocusEffect(useCallback(() => () => void dispatch(dineInScreenLeft()), [dispatch]));
  return (
    <View style={[styles.page, { paddingTop: 15 + top, paddingBottom: 15 + bottom }]}>
      <DineInComponent route={route} />
    </View>
  );
}
