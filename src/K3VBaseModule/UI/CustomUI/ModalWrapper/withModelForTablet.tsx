/*
 * Wraps a screen in two views that turn into a centred box over a backdrop when the window is
 * wide, and otherwise just fill the space. `showsBox` drives everything together: the styles, the
 * dialog role and focus, the page lock and the overlay option of the route. A press on the
 * backdrop and a request to close from the dialog focus both go through `leave`.
 */
import { useIsFocused } from '@react-navigation/native';
import { type ComponentType, useEffect } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { handleSafeGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { BACKDROP, dialogSurface } from '#/K3VBaseModule/UI/Theme/dialogLook';
import { wideFrame } from '#/K3VBaseModule/UI/Theme/fixedToWindow';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { useDialogFocus } from '#/platform/ui/dialogFocus';
import { stackOptions } from '#/platform/ui/stackNavigator';
import { BlurFill } from '../BlurFill/BlurFill';
import { usePageLock } from '../K3VModalWrapper/usePageLock';

const useStyles = makeStyles((colors) => ({
  frame: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
  },
  box: {
    borderRadius: 10,
    ...dialogSurface(colors),
    overflow: 'hidden',
  },
  fill: { flex: 1 },
}));

/** Shows a whole screen as a box over the page where the window is wide. */
export function withModelForTablet<Props extends ScreenProps>(
  Screen: ComponentType<Props>,
  isBoxed = true,
) {
  // Each call makes a new component type, so wrap a screen once at module level; wrapping it while
  // drawing would remount it and lose its state.
  return function ModalForTablet(props: Props) {
    const { navigation, route } = props;
    const styles = useStyles();
    const isFocused = useIsFocused();
    const isWide = useIsWide();
    // With `isBoxed` false the screen fills its space at any width.
    const showsBox = isWide && isBoxed;
    const leave = () => void handleSafeGoBack(navigation);
    const dialog = useDialogFocus(showsBox, leave);
    usePageLock(showsBox);
    // Setting options updates the navigator, which mustn't happen during drawing, hence the
    // effect.
    useEffect(() => {
      if (showsBox) navigation.setOptions(stackOptions({ isOverlay: true }) as object);
    }, [showsBox, navigation]);

    // A route without params counts as not being for cuisines.
    const isForCuisines =
      route.params?.redirectScreenName === SCREEN_OPTIONS.CUISINES_SCREEN.route_name;
    // Shares of the frame, with a least width: in a frame 1000 wide the usual box takes 500, while
    // the cuisines one would take 300 and is held at 360.
    const size: ViewStyle = isForCuisines
      ? { width: '30%', minWidth: 360, height: '77%' }
      : { width: '50%', minWidth: 360, height: '75%' };
    // The screen keeps its place, and so what was typed, when the window turns.
    return (
      <View
        ref={dialog}
        role={showsBox ? 'dialog' : undefined}
        aria-modal={showsBox || undefined}
        style={showsBox ? [styles.frame, isWeb() && wideFrame] : styles.fill}
      >
        {/* A screen over this one dims the page itself. */}
        {showsBox && <BlurFill blurColor={isFocused ? BACKDROP : undefined} onPress={leave} />}
        <View style={showsBox ? [styles.box, size] : styles.fill}>
          <Screen {...props} />
        </View>
      </View>
    );
  };
}
