/*
 * Chooses the head of a receipt by the type of the order. Delivery orders get an unfolding address
 * card, types with an entry in `ICONS` get a flat card with an icon, and other types get neither.
 * Both cards hold the same order facts. `isFromReceipt` is passed down through all of it: it adds
 * a heading with the time of the order and, in the flat card, swaps the sides and enlarges the
 * icon.
 */
import { View } from 'react-native';
import { KIOSK_PRODUCT_ID } from '#/K3VBaseModule/Constants/AppConstants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectSelectedEventOrderFlow } from '#/K3VBaseModule/Selectors/EventSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON, type IconName } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { makeFirstLetterUpperCase } from '#/K3VBaseModule/Utils/Formatting';
import { CHECK_ORDER_TYPE } from '../../OrderManagementConstants';
import { selectReceiptResponse } from '../../OrderManagementSelectors';
import { SCREEN_NAME, VIEW_ID } from '../../OrderManagementViewIds';
import {
  selectOrderPlacedTime,
  selectReceiptCustomer,
  selectReceiptOrderType,
} from '../../OrderReceiptSelectors';
import { DeliveryCard } from './DeliveryCard';
import { OrderFacts, readPlacedTime } from './OrderFacts';
import { useReceiptStyles } from './receiptStyles';

const screenName = SCREEN_NAME.VIEW_ORDER;
const TYPE = CHECK_ORDER_TYPE;

interface HeaderProps {
  readonly isEventOrder: boolean;
  /** The receipt was opened by its own link. */
  readonly isFromReceipt: boolean;
}

function KioskHeading() {
  const styles = useStyles();
  const shared = useReceiptStyles();
  const texts = useTexts();
  // The order facts read the time with the same helper, so the heading follows the same clock as
  // they do.
  const placed = readPlacedTime(useAppSelector(selectOrderPlacedTime));
  const moment = texts.formatDate(placed, DATE_FORMAT.DD_MMM_YYYY_H_MM_A);
  return (
    <View style={styles.heading}>
      <K3VText
        screenName={screenName}
        id={VIEW_ID.ORDER_ID_TEXT}
        role="heading"
        aria-level={1}
        style={styles.title}
      >
        {texts.ORDER_SUMMARY}
      </K3VText>
      <K3VText screenName={screenName} id={VIEW_ID.ORDER_PLACED_ON_TEXT} style={shared.grey}>
        {`${makeFirstLetterUpperCase(texts.ORDER)} ${texts.PLACED_ON} ${moment}`}
      </K3VText>
    </View>
  );
}

/**
 * Also decides which types `OnTheSpot` handles, since the header tests `type in ICONS`. A new
 * entry therefore makes that type draw a flat card; a delivery type added here would get both
 * cards.
 */
const ICONS: Readonly<Record<string, IconName>> = {
  [TYPE.ORDER_TYPE_COLLECTION]: FONT_ICON.COLLECTION,
  [TYPE.ORDER_TYPE_RESTAURANT]: FONT_ICON.TABLE,
  [TYPE.ORDER_TYPE_WAITING]: FONT_ICON.EPOS,
};

/** An order that is fetched, or was eaten where it was made. */
function OnTheSpot({ type, ...props }: HeaderProps & { readonly type: string }) {
  const styles = useStyles();
  const { secondary_color, textMain } = useColors();
  const { ORDER_KIOSK } = useTexts();
  const isEventFlow = useAppSelector(selectSelectedEventOrderFlow);
  const productId = useAppSelector((state) => selectReceiptResponse(state)?.product_id);
  // A waiting order differs in several places below: the icon, its size and colour, and the badge
  // all depend on this.
  const isWaiting = type === TYPE.ORDER_TYPE_WAITING;
  const { isFromReceipt } = props;
  // `Number` lets the id match whether it is held as text or as a number; an undefined one becomes
  // NaN, which equals nothing. The badge further needs a waiting order, and it is left out when
  // `isFromReceipt` is set.
  const isFromKiosk = isWaiting && isYumviaApp() && Number(productId) === KIOSK_PRODUCT_ID;
  // A waiting order swaps its own icon for the table when `isFromReceipt` is set. The other types
  // keep their entry in `ICONS` either way.
  const icon = isWaiting && isFromReceipt ? FONT_ICON.TABLE : ICONS[type];
  const size = isFromReceipt ? (isWaiting ? 50 : 40) : 25;
  // In the event flow the icon and its wrapper are left out together, so the facts take the whole
  // width and no empty column remains.
  return (
    <View style={[styles.card, isFromReceipt && styles.reversed]}>
      {!isEventFlow && (
        <View style={isFromReceipt && styles.half}>
          <K3VIcon
            screenName={screenName}
            id={icon}
            icon={icon}
            size={size}
            color={isWaiting && isFromReceipt ? textMain : secondary_color}
          />
        </View>
      )}
      <View style={styles.facts}>
        <OrderFacts {...props} />
      </View>
      {isFromKiosk && !isFromReceipt && <K3VText style={styles.badge}>{ORDER_KIOSK}</K3VText>}
    </View>
  );
}

/** How and where the order is handed over, and what identifies it. */
export function ExpandCollapseHeader(props: HeaderProps) {
  const hasCustomer = Boolean(useAppSelector(selectReceiptCustomer));
  // The `in` test and the `type` prop both need a string, so a missing type is replaced here.
  const type = useAppSelector(selectReceiptOrderType) ?? '';
  // A receipt without a customer gets no head at all, not even the heading. The return has to stay
  // below both selector hooks, because hooks must run in the same order on each render.
  if (!hasCustomer) return null;
  const isDelivery = type === TYPE.ORDER_TYPE_TO || type === TYPE.ORDER_TYPE_DELIVERY;
  return (
    <>
      {props.isFromReceipt && <KioskHeading />}
      {isDelivery && (
        <DeliveryCard>
          <OrderFacts {...props} />
        </DeliveryCard>
      )}
      {type in ICONS && <OnTheSpot type={type} {...props} />}
    </>
  );
}

/**
 * `reversed` puts the facts before the icon without touching the order of the elements. The icon's
 * `half` then shares the free width with `facts` as 0.5 to 1: of 300, the icon's column gets 100
 * and the facts get 200.
 */
const useStyles = makeStyles((colors) => ({
  heading: { alignItems: 'center', padding: 10, rowGap: 4 },
  title: { ...typography('BOLD', 18, 25), textTransform: 'uppercase', color: colors.textMain },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 12,
    padding: 12,
    borderRadius: 12,
    backgroundColor: colors.greyDark,
  },
  reversed: { flexDirection: 'row-reverse' },
  half: { flex: 0.5, alignItems: 'center' },
  facts: { flex: 1, rowGap: 2 },
  badge: {
    ...typography('SEMI_BOLD', 12, 17),
    alignSelf: 'flex-start',
    marginRight: 8,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 4,
    overflow: 'hidden',
    color: colors.defaultWhite,
    backgroundColor: colors.red,
  },
}));
