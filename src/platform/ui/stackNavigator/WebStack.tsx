import {
  type DefaultNavigatorOptions,
  type NavigationProp,
  type ParamListBase,
  type StackActionHelpers,
  type StackNavigationState,
  StackRouter,
  type StackRouterOptions,
  useNavigationBuilder,
} from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import type { StackScreenOptions } from './types';
import { WebScreen, type WebScreenOptions } from './WebScreen';

type State = StackNavigationState<ParamListBase>;
type Options = StackScreenOptions & WebScreenOptions;
type Events = Record<string, { data: undefined }>;
type Props = StackRouterOptions &
  DefaultNavigatorOptions<
    ParamListBase,
    string | undefined,
    State,
    Options,
    Events,
    NavigationProp<ParamListBase>
  >;

// The phones' stack would bring the gesture handler, which weighs more than the first screen; the
// ready-made one for browsers brings headers and buttons, which the app has of its own.
export function WebStack(props: Props) {
  const { state, descriptors, render } = useNavigationBuilder<
    State,
    StackRouterOptions,
    StackActionHelpers<ParamListBase>,
    Options,
    Events
  >(StackRouter, props);
  const lowestVisible = state.routes.findLastIndex(
    ({ key }) => !descriptors[key]?.options.isOverlay,
  );
  return render(
    <View style={styles.screens}>
      {state.routes.map(({ key }, index) => {
        const descriptor = descriptors[key];
        return (
          descriptor && (
            <WebScreen
              key={key}
              descriptor={descriptor}
              isFront={index === state.index}
              isVisible={index >= lowestVisible}
            />
          )
        );
      })}
    </View>,
  );
}

const styles = StyleSheet.create({ screens: { flex: 1 } });
