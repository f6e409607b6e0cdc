/*
 * Shows in one row which order is being reviewed: the takeaway's logo, its name above the total,
 * and the date at the end. All of it comes from the order except the currency, which is handed in
 * apart and may be absent at first. Nothing can be pressed or changed here.
 */
import { View } from 'react-native';
import type { OrderRecord } from '#/AppModules/OrderManagementModule/OrderManagementModels';
import { getDefaultTALogoSmall } from '#/K3VBaseModule/Images/DefaultImages';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isValidNotEmptyString, safeFloatValue } from '#/K3VBaseModule/Utils/Guards';
import { getTakeawayName } from '#/K3VBaseModule/Utils/Takeaways';
import { Picture } from '#/platform/ui/picture';
import { VIEW_ID } from '../../ReviewViewIds';
import { getReviewDateFormat } from '../../Utils/reviewTexts';
import { ReviewCard, SCREEN } from './ReviewCard';

interface OrderInfoProps {
  readonly order: OrderRecord;
  /** Comes with the receipt. */
  readonly currency: Text;
}

/**
 * Prefers the logo from the portal settings to the website's, and falls back on a default picture
 * picked by the app's name.
 */
function Logo({ store }: Pick<OrderRecord, 'store'>) {
  const styles = useStyles();
  const appName = useAppSelector(({ appState }) => appState.initialConfigWeb?.franchise?.name);
  // An empty address is passed over just like a missing one, so it doesn't keep the next from
  // being tried.
  const logo = [store?.portal_setting?.logo_url, store?.website_logo_url].find(
    isValidNotEmptyString,
  );
  // The empty alt marks the picture as decoration, so screen readers skip it; the name is written
  // beside it.
  return (
    <Picture
      source={logo ? { uri: logo } : getDefaultTALogoSmall(appName)}
      style={styles.logo}
      resizeMode="contain"
      alt=""
    />
  );
}

/** Which order it is. */
export function OrderInfo({ order, currency }: OrderInfoProps) {
  const styles = useStyles();
  const texts = useTexts();
  // Without a currency the template for the total begins with a space, which trim takes off. A
  // total written 12.50 then reads "12.50", and "£ 12.50" once the currency is there.
  return (
    <ReviewCard style={styles.card}>
      <Logo store={order.store} />
      <View style={styles.middle}>
        <K3VText
          screenName={SCREEN}
          id={VIEW_ID.RATE_YOUR_ORDER_HEADER_TITLE}
          numberOfLines={1}
          style={styles.name}
        >
          {getTakeawayName(order.store?.name)}
        </K3VText>
        <K3VText
          screenName={SCREEN}
          id={VIEW_ID.RATE_YOUR_ORDER_HEADER_TOTAL}
          style={styles.detail}
        >
          {`${currency ?? ''} ${safeFloatValue(order.total, 2)}`.trim()}
        </K3VText>
      </View>
      <K3VText
        screenName={SCREEN}
        id={VIEW_ID.RATE_YOUR_ORDER_HEADER_DATE}
        style={[styles.detail, styles.date]}
      >
        {getReviewDateFormat(order.order_placed_on, texts)}
      </K3VText>
    </ReviewCard>
  );
}

/**
 * The middle takes what the logo and the date leave. In a row 400 wide without padding, the logo
 * takes 60, the date 60 and the two gaps 24, so 256 remain, and a longer name is cut to its one
 * line.
 */
const useStyles = makeStyles((colors) => ({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  logo: { width: 60, height: 60, borderRadius: 8 },
  middle: { flex: 1, gap: 4 },
  name: { ...typography('BOLD', 16), color: colors.textMain },
  detail: { ...typography('REGULAR', 13), color: colors.textGrey },
  date: { width: '15%', textAlign: 'right' },
}));
