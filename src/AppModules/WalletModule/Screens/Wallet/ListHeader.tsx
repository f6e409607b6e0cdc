/*
 * Draws the wallet banner with the balance and, once there are rows, the caption above them. Its
 * measured height goes into the shared scroll state, which in turn sets the distance over which it
 * fades. On a narrow window the scroll offset drives the fading and a slight shift; on a wide one
 * the header stands still and has no back button.
 */
import { Animated } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { ScreenNavigation } from '#/K3VBaseModule/Navigation/ScreenProps';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useWalletSizes } from '../../Components/useWalletSizes';
import { WalletBannerWidget } from '../../Components/WalletBannerWidget';
import { wallet } from '../../Components/walletPictures';
import { selectShownBalance, selectWalletLook } from '../../WalletSelectors';
import { SCREEN_NAME, VIEW_ID } from '../../WalletViewIds';
import type { WalletScroll } from './useWalletScroll';

const screenName = SCREEN_NAME.WALLET_SCREEN;

interface ListHeaderProps {
  readonly navigation: ScreenNavigation;
  readonly scroll: WalletScroll;
}

/** The balance, which fades as the list goes up. */
export function ListHeader({ navigation, scroll }: ListHeaderProps) {
  const styles = useStyles();
  const texts = useTexts();
  const { isWide, inset, iconMargin } = useWalletSizes();
  const balance = useAppSelector(selectShownBalance);
  const hasRows = useAppSelector(selectWalletLook) === 'filled';
  // The offset at which nothing of the header is visible any more. With a height of 200 and an
  // inset of 40 that is 240: opacity is 0.7 at 48 and 0 from 240 on.
  const gone = scroll.headerHeight + inset;
  // Clamping keeps the opacity at 1 when the list is pulled below its top, where the offset is
  // negative. The shift adds a seventeenth of the offset to the normal scrolling, so 170 scrolled
  // moves the header up 10 more.
  const motion = {
    opacity: scroll.offset.interpolate({
      inputRange: [0, gone / 5, gone],
      outputRange: [1, 0.7, 0],
      extrapolate: 'clamp',
    }),
    transform: [{ translateY: Animated.multiply(scroll.offset, -1 / 17) }],
  };
  // The height is reported on every layout, also when the caption appears and makes the header
  // taller.
  return (
    <Animated.View
      style={isWide ? undefined : motion}
      onLayout={({ nativeEvent }) => scroll.setHeaderHeight(nativeEvent.layout.height)}
    >
      <WalletBannerWidget
        screenName={screenName}
        navigation={navigation}
        title={texts.YUMVIAWALLET}
        showBack={!isWide}
        amount={balance}
        contentLabel={texts.TOTAL_BALANCE}
        bannerIcon={wallet}
        bannerIconCustomStyle={{ marginBottom: iconMargin }}
      />
      {hasRows && (
        <K3VText
          screenName={screenName}
          id={VIEW_ID.RESENT_TRANSACTION_TEXT}
          role="heading"
          aria-level={2}
          style={styles.caption}
        >
          {texts.RECENT_TRANSACTION.toUpperCase()}
        </K3VText>
      )}
    </Animated.View>
  );
}

const useStyles = makeStyles((colors) => ({
  caption: {
    ...typography('BOLD', 14),
    paddingTop: 20,
    paddingBottom: 8,
    paddingHorizontal: 20,
    color: colors.textGrey,
  },
}));
