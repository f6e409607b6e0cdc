import { View } from 'react-native';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import type { StackHeaderProps } from '#/platform/stackNavigator/types';
import { BackButton } from './BackButton';
import { getDefaultHeaderHeight } from './getDefaultHeaderHeight';
import { useHeaderStyles } from './useHeaderStyles';

/** The header of every screen that doesn't hide it. */
export function AppHeader(props: StackHeaderProps) {
  const styles = useHeaderStyles();
  const { top } = useSafeAreaInsets();
  const height = getDefaultHeaderHeight(useSafeAreaFrame(), top);
  const { removeHeader, hideElevation, headerStyle, headerLeft, headerRight } = props.options;
  if (removeHeader) return null;
  return (
    <View
      id="app_header"
      style={[
        styles.container,
        !hideElevation && styles.elevationContainer,
        { height, paddingTop: top },
        headerStyle,
      ]}
    >
      <View style={styles.row}>
        <View style={styles.leftContainer}>
          {headerLeft ? headerLeft() : <BackButton {...props} />}
        </View>
        <View style={styles.rightContainer}>{headerRight?.()}</View>
      </View>
    </View>
  );
}
