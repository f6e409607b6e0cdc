/*
 * Lays an amount, a way back or a heading, and an optional label, picture and note over a drawn
 * background. The props for the upper left corner are gathered in a rest object and go on to the
 * left action untouched, while the others are used in the banner itself. Sizes come from the
 * shared wallet sizes, but the background's width is measured after layout and kept in state. Both
 * pictures are built from the current palette, so they follow the theme.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleSafeGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import type { ScreenNavigation } from '#/K3VBaseModule/Navigation/ScreenProps';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { selectCurrencySymbol } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import type { IconName } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { getRoundedAmount } from '#/K3VBaseModule/Utils/Formatting';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { isTabletPortrait } from '#/K3VBaseModule/Utils/ScreenModes';
import { Vector } from '#/platform/ui/vector';
import { VIEW_ID } from '../WalletViewIds';
import { BackTitle } from './BackTitle';
import { useWalletSizes } from './useWalletSizes';
import { type WalletPicture, walletBanner } from './walletPictures';

/**
 * Shared by the banner and its left action: a prop added here reaches the left action through the
 * rest object, without a change in the banner.
 */
interface LeftActionProps {
  readonly showBack?: boolean;
  readonly title?: string;
  readonly navigation?: ScreenNavigation;
  readonly screenName?: string;
  readonly customBackAction?: () => void;
}

/**
 * Chooses between three outcomes: with showBack the title becomes a part of the back button,
 * without it the title stands as the page's first-level heading, and with neither nothing is
 * drawn.
 */
function RenderLeftAction(props: LeftActionProps) {
  const { showBack, title, navigation, screenName, customBackAction } = props;
  const styles = useStyles();
  // The back button gets 20 more above it on the web and on an upright tablet. The plain heading
  // has that margin in its own style, so it needs no such case.
  const isLower = isTabletPortrait(useScreenModes()) || isWeb();
  // A custom action replaces going back altogether; the navigation object is then not used.
  if (showBack)
    return (
      <BackTitle
        title={title}
        screenName={screenName}
        style={isLower && styles.lower}
        onPress={customBackAction ?? (() => void handleSafeGoBack(navigation))}
      />
    );
  return title ? (
    <K3VText role="heading" aria-level={1} numberOfLines={1} style={styles.title}>
      {title}
    </K3VText>
  ) : null;
}

interface WalletBannerProps extends LeftActionProps {
  /**
   * Zero is printed as an amount, whereas undefined, null, false and an empty string give a blank
   * line. The sign isn't read from here: a caller passes the bare figure and sets currenyNegative
   * for a minus and the brand colour.
   */
  readonly amount?: LooseNumber | false | null;
  /** The money has left the wallet. */
  readonly currenyNegative?: boolean;
  /**
   * Comes last in the list of styles, so it also wins over the brand colour of a negative amount.
   */
  readonly customCurrenyTextStyle?: StyleProp<TextStyle>;
  readonly contentLabel?: string;
  /**
   * Drawn inside the label's line, so it has no effect without contentLabel.
   */
  readonly contentLableIcon?: IconName;
  readonly contentLableIconColor?: string;
  /**
   * A function and not a finished picture: it is called with the palette at each render and drawn
   * as a square of iconSize.
   */
  readonly bannerIcon?: WalletPicture;
  readonly bannerIconCustomStyle?: StyleProp<ViewStyle>;
  /**
   * Appears in a strip of its own under the banner, after a bold lead-in; an empty string leaves
   * the strip out. isWarning colours this strip and nothing else.
   */
  readonly note?: string;
  readonly isWarning?: boolean;
  /**
   * Applies to the row with the amount and the picture, not to the outer banner.
   */
  readonly customWrapperStyle?: StyleProp<ViewStyle>;
}

/** An amount on a picture, on top of the wallet's pages. */
export function WalletBannerWidget({
  amount,
  currenyNegative = false,
  customCurrenyTextStyle,
  contentLabel,
  contentLableIcon,
  contentLableIconColor,
  bannerIcon,
  bannerIconCustomStyle,
  note,
  isWarning = false,
  customWrapperStyle,
  ...left
}: WalletBannerProps) {
  const styles = useStyles();
  const colors = useColors();
  const texts = useTexts();
  const symbol = useAppSelector(selectCurrencySymbol);
  const { isWide, inset, bannerHeight, iconSize } = useWalletSizes();
  // Zero until the first layout has been measured, so the background has no width in the first
  // render. Later layouts, as after a resize, update it too.
  const [width, setWidth] = useState(0);
  // The system bar's share is added to the height and again set as padding above, so the picture
  // reaches under the bar while the content starts below it. In a narrow window 800 high with an
  // inset of 40 this is 240 + 40 = 280.
  const height = bannerHeight + inset;
  const inBrand = { color: brandText(colors) };
  // Read from the rest object without being taken out of it, since the back button needs it as
  // well.
  const { screenName } = left;
  return (
    <>
      <View
        style={[styles.banner, isWide && styles.wide, { minHeight: height, paddingTop: inset }]}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      >
        <View style={StyleSheet.absoluteFill}>
          <Vector svg={walletBanner(colors)} width={width} height={height} />
        </View>
        <RenderLeftAction {...left} />
        <View style={[styles.row, customWrapperStyle]}>
          <View style={styles.texts}>
            <K3VText
              screenName={screenName}
              id={VIEW_ID.WALLET_BALANCE_VALUE_TEXT}
              numberOfLines={1}
              adjustsFontSizeToFit
              style={[styles.amount, currenyNegative && inBrand, customCurrenyTextStyle]}
            >
              {/* What isn't known yet leaves its line empty. */}
              {amount || amount === 0
                ? `${currenyNegative ? texts.MINUS : ''}${symbol}${getRoundedAmount(amount)}`
                : ' '}
            </K3VText>
            {contentLabel ? (
              <View style={styles.label}>
                {contentLableIcon && (
                  <K3VIcon name={contentLableIcon} size={24} color={contentLableIconColor} />
                )}
                <K3VText
                  screenName={screenName}
                  id={VIEW_ID.WALLET_BALANCE_VALUE_TEXT}
                  numberOfLines={1}
                  style={[styles.labelText, contentLableIcon && styles.besideIcon]}
                >
                  {contentLabel}
                </K3VText>
              </View>
            ) : null}
          </View>
          {bannerIcon && (
            <View style={bannerIconCustomStyle}>
              <Vector svg={bannerIcon(colors)} width={iconSize} height={iconSize} />
            </View>
          )}
        </View>
      </View>
      {note ? (
        <View style={[styles.note, isWide && styles.square]}>
          <K3VText style={[styles.noteText, isWarning && inBrand]}>
            <K3VText style={[styles.noteTitle, isWarning && inBrand]}>{texts.NOTE}</K3VText>
            {note}
          </K3VText>
        </View>
      ) : null}
    </>
  );
}

/**
 * In a wide window the banner rounds its upper corners and the note loses its lower ones. The
 * banner has to clip what overflows, or the background would show in those rounded corners.
 */
const useStyles = makeStyles((colors) => ({
  banner: { overflow: 'hidden', backgroundColor: colors.white },
  wide: { borderTopLeftRadius: 12, borderTopRightRadius: 12, backgroundColor: colors.grey },
  lower: { marginTop: 20 },
  title: {
    ...typography('BOLD', 18),
    marginTop: 20,
    marginHorizontal: 20,
    color: colors.textMain,
  },
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: 20,
  },
  texts: { flex: 1 },
  amount: { ...typography('BOLD', 42), color: colors.textMain },
  label: { flexDirection: 'row', alignItems: 'center', marginTop: 2 },
  labelText: { ...typography('REGULAR', 15), flexShrink: 1, color: colors.textMain },
  besideIcon: { marginLeft: 7 },
  note: {
    padding: 14,
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
    backgroundColor: colors.grey,
  },
  square: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  noteText: { ...typography('REGULAR', 14, 20), color: colors.textMain },
  noteTitle: { ...typography('BOLD', 14), color: colors.textMain },
}));
