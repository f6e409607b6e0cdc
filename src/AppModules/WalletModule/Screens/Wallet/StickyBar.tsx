/*
 * Draws a bar with the title and a way back over the top of the list. The shared scroll state
 * decides whether it exists at all, and the scroll offset how opaque it is.
 */
import { Animated } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleSafeGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import type { ScreenNavigation } from '#/K3VBaseModule/Navigation/ScreenProps';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { BackTitle } from '../../Components/BackTitle';
import { useWalletSizes } from '../../Components/useWalletSizes';
import { SCREEN_NAME } from '../../WalletViewIds';
import type { WalletScroll } from './useWalletScroll';

interface StickyBarProps {
  readonly navigation: ScreenNavigation;
  readonly scroll: WalletScroll;
}

/** Takes the banner's place on top while the list is scrolled. */
export function StickyBar({ navigation, scroll }: StickyBarProps) {
  const styles = useStyles();
  const texts = useTexts();
  const { inset } = useWalletSizes();
  // This must stay below the hooks, which have to run in the same order on every render.
  if (!scroll.isBarShown) return null;
  // The bar appears past barFrom, so it is opaque at once; the fading shows on the way back. With
  // barFrom at 40, an offset of 20 gives 0.5.
  const opacity = scroll.offset.interpolate({
    inputRange: [0, scroll.barFrom],
    outputRange: [0, 1],
    extrapolate: 'clamp',
  });
  return (
    <Animated.View style={[styles.bar, { opacity, paddingTop: inset + (isWeb() ? 20 : 0) }]}>
      <BackTitle
        title={texts.YUMVIAWALLET}
        screenName={SCREEN_NAME.WALLET_SCREEN}
        onPress={() => void handleSafeGoBack(navigation)}
      />
    </Animated.View>
  );
}

/**
 * It precedes the list in the tree, so without zIndex the list could be painted over it.
 */
const useStyles = makeStyles((colors) => ({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    backgroundColor: colors.white,
    boxShadow: '0 2px 5px rgba(0, 0, 0, 0.1)',
  },
}));
