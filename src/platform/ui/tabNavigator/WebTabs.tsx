import {
  type DefaultNavigatorOptions,
  type NavigationProp,
  type ParamListBase,
  type TabActionHelpers,
  type TabNavigationState,
  TabRouter,
  type TabRouterOptions,
  useNavigationBuilder,
} from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type EdgeInsets, useSafeAreaInsets } from 'react-native-safe-area-context';
import { WebScreen, type WebScreenOptions } from '../stackNavigator/WebScreen';

type State = TabNavigationState<ParamListBase>;
type Events = { tabPress: { data: undefined; canPreventDefault: true } };

/** Of the phones' tabs, what the app uses; those would load headers, buttons and a tab bar too. */
const useTabs = (props: Omit<Props, 'tabBar'>) =>
  useNavigationBuilder<
    State,
    TabRouterOptions,
    TabActionHelpers<ParamListBase>,
    WebScreenOptions,
    Events
  >(TabRouter, props);

type Props = TabRouterOptions &
  DefaultNavigatorOptions<
    ParamListBase,
    string | undefined,
    State,
    WebScreenOptions,
    Events,
    NavigationProp<ParamListBase>
  > & {
    readonly tabBar: (
      props: Pick<ReturnType<typeof useTabs>, 'state' | 'descriptors' | 'navigation'> & {
        readonly insets: EdgeInsets;
      },
    ) => ReactNode;
  };

export function WebTabs({ tabBar, ...props }: Props) {
  const { state, descriptors, navigation, render } = useTabs(props);
  const insets = useSafeAreaInsets();
  const front = state.routes[state.index]?.key;

  // A tab is first drawn when it is opened, and then kept.
  const [opened, setOpened] = useState<readonly (string | undefined)[]>([front]);
  if (!opened.includes(front)) setOpened([...opened, front]);

  return render(
    <>
      <View style={styles.screens}>
        {state.routes.map(({ key }) => {
          const descriptor = descriptors[key];
          return descriptor && opened.includes(key) ? (
            <WebScreen
              key={key}
              descriptor={descriptor}
              isFront={key === front}
              isVisible={key === front}
            />
          ) : null;
        })}
      </View>
      {tabBar({ state, descriptors, navigation, insets })}
    </>,
  );
}

const styles = StyleSheet.create({
  // The page may show something between them and the tabs.
  screens: { flex: 1, overflow: 'hidden', marginBottom: 'var(--room-above-tabs, 0px)' } as object,
});
