/*
 * Draws a banner with the amount saved on the left, a second line below it if there is one, and a
 * picture on the right. Amount and currency symbol arrive as finished strings; this code only
 * joins them. On a wide web page it changes to smaller type and a smaller picture.
 */
import { View } from 'react-native';
import { K3VImage } from '#/K3VBaseModule/UI/CustomUI/K3VImage/K3VImage';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { legibleOn } from '#/K3VBaseModule/UI/Theme/colorMath';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { VIEW_ID } from '../../BasketViewIds';
import yay from '../../Images/yay.png';

interface TotalSavingsComponentProps {
  /**
   * Joined with a space before the symbol and none after it: "You save", "£" and "3.50" give "You
   * save £3.50".
   */
  readonly mainContent: string;
  /** How much of it the coupon saves. */
  readonly subContent?: string | null;
  readonly currencySymbol: string;
  /**
   * Shown as it stands, so rounding and decimals are up to the caller.
   */
  readonly totalSavings: string;
  readonly screenName: string;
}

/**
 * The wide entries are the smaller ones: main text of 14 instead of 18, and a picture of 50 by 30
 * instead of 60 by 40.
 */
const useStyles = makeStyles((colors) => {
  // Worked out against greenLight, which is also the banner's background. Change the two together,
  // or the text colour is fitted to a ground that isn't there.
  const color = legibleOn(colors.greenLight, colors.green);
  return {
    banner: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      columnGap: 8,
      paddingLeft: 12,
      borderRadius: 8,
      backgroundColor: colors.greenLight,
    },
    texts: { flexShrink: 1, paddingVertical: 8, rowGap: 2 },
    main: { ...typography('BLACK', 18, 24), color },
    sub: { ...typography('REGULAR', 12, 17), color },
    wideMain: { ...typography('BLACK', 14, 19), color },
    wideSub: { ...typography('REGULAR', 11, 15), color },
    picture: { width: 60, height: 40, margin: 8 },
    widePicture: { width: 50, height: 30, margin: 8 },
  };
});

/** What the customer saves on this basket. */
export function TotalSavingsComponent({
  mainContent,
  subContent,
  currencySymbol,
  totalSavings,
  screenName,
}: TotalSavingsComponentProps) {
  const styles = useStyles();
  // Off the web the larger set stays, even in a wide window.
  const isWide = isWeb() && useIsWide();
  // Spread into both texts, so the second line shares the id of the first.
  const ids = { screenName, id: VIEW_ID.TOTAL_SAVINGS_TEXT };
  return (
    <View style={styles.banner}>
      <View style={styles.texts}>
        <K3VText {...ids} style={isWide ? styles.wideMain : styles.main}>
          {`${mainContent} ${currencySymbol}${totalSavings}`}
        </K3VText>
        {isValidString(subContent) && (
          <K3VText {...ids} style={isWide ? styles.wideSub : styles.sub}>
            {subContent}
          </K3VText>
        )}
      </View>
      <K3VImage
        screenName={screenName}
        id={VIEW_ID.TOTAL_SAVINGS_IMAGE}
        source={yay}
        resizeMode="contain"
        style={isWide ? styles.widePicture : styles.picture}
      />
    </View>
  );
}
