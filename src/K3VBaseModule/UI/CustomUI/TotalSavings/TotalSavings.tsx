/*
 * Draws the wallet picture with a coloured badge centred beneath it, which holds the currency
 * symbol and the rounded amount. The picture's measurements come from a hook that weighs the app,
 * the platform and the window; the badge takes the caller's colour or, without one, the palette's
 * primary colour.
 */
import { useWindowDimensions, View } from 'react-native';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { getRoundedAmount } from '#/K3VBaseModule/Utils/Formatting';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { Picture } from '#/platform/ui/picture';
import { K3VText } from '../K3VText/K3VText';
import WALLET_IMAGE from './wallet.png';

interface TotalSavingsProps {
  readonly totalSavingsAmount: LooseNumber;
  readonly currencySymbol: string;
  readonly screenName?: string;
  /** Of the badge. */
  readonly color?: string;
}

export const VIEW_ID = {
  CURRENCY_SYMBOL: 'CurrencySymbolText',
  TOTAL_SAVINGS_DIGIT: 'TotalSavingsDigit',
  TOTAL_SAVING_TEXT: 'TotalSavingText',
} as const;

/**
 * Both hooks run before the early returns, since React needs the same hooks in the same order at
 * each render.
 */
function usePictureSize() {
  const { width } = useWindowDimensions();
  const { isTabletLandscapeMode } = useScreenModes();
  if (!isYumviaApp()) return { width: 335, height: 126 };
  if (!isWeb()) return { width: 285, height: 120 };
  // A share of the window, with the height following from the ratio: at a width of 1000 that is
  // 150 by about 68, or 220 by 100 on a tablet in landscape.
  return { width: width * (isTabletLandscapeMode ? 0.22 : 0.15), aspectRatio: 2.2 };
}

/** What the customer's orders have saved, under a full wallet. */
export function TotalSavings({
  totalSavingsAmount,
  currencySymbol,
  screenName,
  color,
}: TotalSavingsProps) {
  const styles = useStyles();
  const { primaryColor } = useColors();
  const size = usePictureSize();
  return (
    <View style={styles.column}>
      <Picture source={WALLET_IMAGE} style={[styles.picture, size]} resizeMode="contain" alt="" />
      <View style={[styles.badge, { backgroundColor: color ?? primaryColor }]}>
        <K3VText screenName={screenName} id={VIEW_ID.TOTAL_SAVING_TEXT} style={styles.amount}>
          {`${currencySymbol} ${getRoundedAmount(totalSavingsAmount)}`}
        </K3VText>
      </View>
    </View>
  );
}

/**
 * `maxWidth` keeps the fixed widths of 335 and 285 from running out of a narrower column.
 */
const useStyles = makeStyles((colors) => ({
  column: { alignItems: 'center' },
  picture: { maxWidth: '100%' },
  badge: { marginTop: 20, paddingHorizontal: 14, paddingVertical: 6, borderRadius: 6 },
  amount: { ...typography('BOLD', 18), color: colors.defaultWhite },
}));
