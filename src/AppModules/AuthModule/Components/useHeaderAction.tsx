/*
 * Sets a screen's headerRight to a button for the form's action, or to a spinner while that action
 * is under way. The header is set again whenever something it shows changes, while the press
 * handler is looked up at the moment of the press.
 */
import { useEffectEvent, useLayoutEffect } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import type { ScreenNavigation } from '#/K3VBaseModule/Navigation/ScreenProps';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { Spinner } from '#/K3VBaseModule/UI/CustomUI/Spinner/Spinner';
import { slopAround } from '#/K3VBaseModule/UI/Theme/pressTarget';
import { useAuthStyle } from '../Styles/useAuthStyle';

interface HeaderAction {
  readonly label: string;
  readonly onPress: () => void;
  readonly isLoading?: boolean;
  /**
   * Compared by identity in the effect below, so a style object built anew on each render would
   * set the header again each time.
   */
  readonly labelStyle?: StyleProp<TextStyle>;
  readonly screenName: string;
  readonly id: string;
  readonly labelId: string;
}

/** Puts the form's main action into the header too, where the keyboard never covers it. */
export function useHeaderAction(
  navigation: Pick<ScreenNavigation, 'setOptions'>,
  { label, onPress, isLoading = false, labelStyle, screenName, id, labelId }: HeaderAction,
) {
  const styles = useAuthStyle();
  // Calls the onPress of the latest render, with the form's current values, without being a
  // dependency. A handler made anew on each keystroke therefore doesn't set the header again.
  const press = useEffectEvent(onPress);
  // A layout effect runs before the screen is painted, so the action is handed to the header
  // without waiting for a first paint.
  useLayoutEffect(() => {
    // The spinner replaces the button, so the header can't start the action twice while isLoading
    // is true.
    const headerRight = () =>
      isLoading ? (
        <Spinner size="small" style={styles.activityLoaderView} />
      ) : (
        <K3VTouchableOpacity
          screenName={screenName}
          id={id}
          hitSlop={slopAround(17)}
          style={styles.activityLoaderView}
          onPress={() => press()}
        >
          <K3VText
            screenName={screenName}
            id={labelId}
            style={labelStyle ?? styles.headerLoginTextStyle}
          >
            {label}
          </K3VText>
        </K3VTouchableOpacity>
      );
    navigation.setOptions({ headerRight });
  }, [navigation, isLoading, label, labelStyle, screenName, id, labelId, styles]);
}
