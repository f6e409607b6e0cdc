import { View } from 'react-native';
import { getYumviaTotalSavingsStatus } from '#/K3VBaseModule/Config/FeatureGates/FeatureGateGetters';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import { selectCurrencySymbol } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectCountryBaseFeatureGateResponse } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { TotalSavings } from '#/K3VBaseModule/UI/CustomUI/TotalSavings/TotalSavings';
import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { legibleOn } from '#/K3VBaseModule/UI/Theme/colorMath';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { getAppName } from '#/K3VBaseModule/Utils/EnvironmentHosts';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { getRoundedAmount, makeFirstLetterUpperCase } from '#/K3VBaseModule/Utils/Formatting';
import { isWeb as isSite } from '#/K3VBaseModule/Utils/Platform';
import { SCREEN_NAME, VIEW_ID } from '../../OrderManagementViewIds';
import { isValidTotalSavings } from '../../Utils/paymentTexts';

interface Savings {
  readonly amount: LooseNumber;
  readonly currency: string;
}

interface OrderHistoryTotalSavingsProps {
  /** The block of wide layouts, in place of the strip. */
  readonly isWeb?: boolean;
  readonly screenName?: string;
}

const SCREEN = SCREEN_NAME.ORDER_HISTORY;

function useBrandName() {
  const nameOnSite = useAppSelector(({ appState }) => appState.initialConfigWeb?.franchise?.name);
  return isSite() ? makeFirstLetterUpperCase(nameOnSite ?? '') : (getAppName() ?? '');
}

function SavingsBlock({ amount, currency, screenName }: Savings & { readonly screenName: string }) {
  const styles = useStyles();
  const texts = useTexts();
  const { successGreen } = useColors();
  const brand = useBrandName();
  return (
    <View style={styles.block}>
      <TotalSavings
        currencySymbol={currency}
        totalSavingsAmount={amount}
        screenName={screenName}
        color={successGreen}
      />
      <K3VText screenName={screenName} id={VIEW_ID.YOUR_TOTAL_SAVINGS_TEXT} style={styles.caption}>
        {`${texts.YOUR_SAVINGS_THROUGH} `}
        <K3VText style={styles.brand}>{brand}</K3VText>
      </K3VText>
    </View>
  );
}

function BrandStrip({ amount, currency }: Savings) {
  const styles = useStyles();
  const texts = useTexts();
  const brand = useBrandName();
  return (
    <K3VView
      screenName={SCREEN}
      id={VIEW_ID.YOUR_TOTAL_SAVINGS_VIEW}
      style={[styles.strip, styles.greyStrip]}
    >
      <K3VText
        screenName={SCREEN}
        id={VIEW_ID.YOUR_TOTAL_SAVINGS_TEXT}
        style={[styles.stripText, styles.green]}
      >
        {`${texts.YOUR_SAVINGS_THROUGH} ${brand}`}
      </K3VText>
      <K3VView
        screenName={SCREEN}
        id={VIEW_ID.TOTAL_SAVINGS_VALUE_TEXT_VIEW}
        style={[styles.badge, styles.greenBadge]}
      >
        <K3VText screenName={SCREEN} id={VIEW_ID.TOTAL_SAVINGS_VALUE_TEXT} style={styles.badgeText}>
          {` ${currency} ${getRoundedAmount(amount)} `}
        </K3VText>
      </K3VView>
    </K3VView>
  );
}

function CustomerStrip({ amount, currency }: Savings) {
  const styles = useStyles();
  const texts = useTexts();
  return (
    <View style={[styles.strip, styles.whiteStrip]}>
      <K3VText
        screenName={SCREEN}
        id={VIEW_ID.YOUR_TOTAL_SAVINGS_TEXT}
        style={[styles.stripText, styles.own]}
      >
        {`${texts.YOUR_TOTAL_SAVINGS} `}
      </K3VText>
      <View style={[styles.badge, styles.ownBadge]}>
        <K3VText
          screenName={SCREEN}
          id={VIEW_ID.TOTAL_SAVINGS_VALUE_TEXT}
          style={[styles.badgeText, styles.onOwn]}
        >
          {` ${currency} ${getRoundedAmount(amount)}`}
        </K3VText>
      </View>
    </View>
  );
}

/** What the customer has saved on all orders. The strip keeps its room until that is known. */
export function OrderHistoryTotalSavings({
  isWeb = false,
  screenName = SCREEN,
}: OrderHistoryTotalSavingsProps) {
  const answer = useAppSelector(({ totalSavingsState }) => totalSavingsState.totalSavingsResponse);
  const isSignedIn = useAppSelector(selectHasUserLoggedIn);
  const currency = useAppSelector(selectCurrencySymbol);
  const isGateOpen = getYumviaTotalSavingsStatus(
    useAppSelector(selectCountryBaseFeatureGateResponse),
  );
  const isAwaited = !answer && isSignedIn && !isWeb;
  if (!isAwaited && !isValidTotalSavings(answer?.totalSavings)) return null;
  if (isCustomerApp() ? isWeb : !isGateOpen) return null;
  const savings = { amount: answer?.totalSavings ?? 0, currency };
  if (isWeb) return <SavingsBlock {...savings} screenName={screenName} />;
  const Strip = isCustomerApp() ? CustomerStrip : BrandStrip;
  return (
    <View aria-hidden={isAwaited} style={isAwaited && { opacity: 0 }}>
      <Strip {...savings} />
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  block: { alignItems: 'center', padding: 20, borderRadius: 12, backgroundColor: colors.white },
  caption: { ...typography('REGULAR', 16), paddingTop: 12, textAlign: 'center' },
  brand: typography('BOLD', 16),
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 10,
  },
  greyStrip: { backgroundColor: colors.grey },
  whiteStrip: { backgroundColor: colors.white },
  stripText: { ...typography('MEDIUM', 14), flexShrink: 1 },
  green: { color: legibleOn(colors.grey, colors.successGreen) },
  own: { color: brandText(colors) },
  badge: { paddingHorizontal: 4, paddingVertical: 4, borderRadius: 6 },
  greenBadge: { backgroundColor: colors.successGreen },
  ownBadge: { backgroundColor: colors.primaryColor },
  badgeText: { ...typography('BOLD', 14), color: colors.defaultWhite },
  onOwn: { color: colors.buttonTextColor },
}));
