/*
 * Fits the app's header to a tab by putting the title where other screens may have their back
 * button. The tab navigator's props are cast to the types of the stack's header, which AppHeader
 * takes.
 */
import type { BottomTabHeaderProps } from '@react-navigation/bottom-tabs';
import { Text } from 'react-native';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import type { HeaderOptions, StackHeaderProps } from '#/platform/ui/stackNavigator/types';
import { AppHeader } from '../Header/AppHeader';

function TabTitle({ children }: { children: string }) {
  const styles = useStyles();
  return (
    <Text role="heading" aria-level={1} numberOfLines={1} style={styles.title}>
      {children}
    </Text>
  );
}

/** The app's header with a title alone: a tab has nothing to go back to. */
export function TabHeader({ navigation, route, options }: BottomTabHeaderProps) {
  const own = options as HeaderOptions;
  // It is spread before `own` below, so a tab that sets a `headerLeft` replaces this title.
  // Without a `headerTitle` the heading is empty.
  const headerLeft = () => <TabTitle>{own.headerTitle ?? ''}</TabTitle>;
  return (
    <AppHeader
      navigation={navigation as StackHeaderProps['navigation']}
      route={route}
      options={{ headerLeft, ...own }}
    />
  );
}

const useStyles = makeStyles((colors) => ({
  title: {
    flexShrink: 1,
    paddingHorizontal: 16,
    ...typography('BOLD', 18),
    color: colors.textMain,
  },
}));
