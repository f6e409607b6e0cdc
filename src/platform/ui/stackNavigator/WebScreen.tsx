import {
  type Descriptor,
  type NavigationProp,
  NavigationProvider,
  type ParamListBase,
  type RouteProp,
  useTheme,
} from '@react-navigation/native';
import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { MainArea } from '../mainArea';
import type { StackHeaderProps } from './types';

export interface WebScreenOptions {
  readonly header?: (props: StackHeaderProps) => ReactNode;
  readonly headerShown?: boolean;
  readonly isOverlay?: boolean;
  readonly backdrop?: string;
}

interface WebScreenProps {
  readonly descriptor: Descriptor<
    WebScreenOptions,
    NavigationProp<ParamListBase>,
    RouteProp<ParamListBase>
  >;
  readonly isFront: boolean;
  readonly isVisible: boolean;
}

/** A screen with its header, one of several that lie in one place. Hidden ones keep what they hold. */
export const WebScreen = memo(function WebScreen({
  descriptor: { navigation, route, options, render },
  isFront,
  isVisible,
}: WebScreenProps) {
  const { background } = useTheme().colors;
  const { header, headerShown = true, isOverlay, backdrop } = options;
  return (
    <View
      aria-hidden={!isFront}
      {...{ inert: !isFront }}
      style={[
        StyleSheet.absoluteFill,
        { backgroundColor: isOverlay ? 'transparent' : background },
        !isVisible && styles.hidden,
      ]}
    >
      {header && headerShown ? (
        // It stands outside the screen, and asks for the same route.
        <NavigationProvider route={route} navigation={navigation}>
          <View style={styles.header}>{header({ navigation, route, options })}</View>
        </NavigationProvider>
      ) : null}
      <View style={[styles.content, { backgroundColor: backdrop }]}>
        <MainArea isFront={isFront}>{render()}</MainArea>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  // It keeps its size: a virtual list that measures nothing draws every row and loses its place.
  hidden: { visibility: 'hidden', contentVisibility: 'hidden' } as object,
  // What opens in a header lies over the screen.
  header: { zIndex: 1 },
  content: { flex: 1 },
});
