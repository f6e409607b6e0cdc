/*
 * Lays out the scrolling body of a payment link's page: the choice of payment method, the ordered
 * items under a heading with the order's number, and the total. The offer and the payment handlers
 * come in as props from the screen and are passed on to the method block, while the items and the
 * number are read from the store.
 */
import { View } from 'react-native';
import { SCREEN_NAME } from '#/AppModules/BasketModule/BasketConstants';
import { CartItem } from '#/AppModules/BasketModule/Components/Line/CartItem';
import { selectPBLReceiptResponse } from '#/AppModules/OrderManagementModule/OrderManagementSelectors';
import { selectPBLOrderItems } from '#/AppModules/OrderManagementModule/OrderReceiptSelectors';
import { PBL_VIEW_ID } from '#/AppModules/QuickCheckoutModule/PayByLinkConstants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { usePreload } from '#/K3VBaseModule/Navigation/usePreload';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VDivider } from '#/K3VBaseModule/UI/CustomUI/K3VDivider/K3VDivider';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { column } from '#/K3VBaseModule/UI/Theme/column';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { KeyboardAwareScrollView } from '#/platform/ui/keyboard';
import { PBLTotalSummary } from '../../Components/Bill/PBLTotalSummary';
import { PBLPaymentMethodOption } from '../../Components/Method/PBLPaymentMethodOption';
import type { LinkOffer } from './linkOffer';
import type { LinkPayment } from './useLinkPayment';

/**
 * Goes with an id from PBL_VIEW_ID to each labelled element here.
 */
const screenName = SCREEN_NAME.PBL_SCREEN;

/** Fetched ahead, as the code that pays comes with it. */
const NEXT = ['payment_type_selection_modal'] as const;

/**
 * Draws nothing while the store has no items, because the optional call then gives undefined.
 */
function Lines() {
  const { smoothDark } = useColors();
  // The divider belongs to the line below it, so three items get two dividers, above the second
  // and the third. The key falls back to the position only when the id is null or undefined; an id
  // of 0 is kept.
  return useAppSelector(selectPBLOrderItems)?.map((line, at) => (
    <View key={line.id ?? at}>
      {at > 0 && <K3VDivider color={smoothDark} />}
      <CartItem viewMode data={line} />
    </View>
  ));
}

interface LinkedOrderProps {
  /**
   * When its `availablePaymentCount` is 0 the method block is left out, while the items and the
   * total still show.
   */
  readonly offer: LinkOffer;
  /**
   * The same object that the bar at the foot gets, so the CVV, its error and `isPaying` are shared
   * between the two.
   */
  readonly payment: LinkPayment;
}

/** An order that waits to be paid: how, what was ordered, and what it costs. */
export function LinkedOrder({ offer, payment }: LinkedOrderProps) {
  const styles = useStyles();
  const texts = useTexts();
  usePreload(NEXT);
  // Only the id is selected, so other changes to the receipt don't render this whole page again
  // through this hook.
  const id = useAppSelector((state) => selectPBLReceiptResponse(state)?.id);
  return (
    <KeyboardAwareScrollView
      {...setTestId(screenName, PBL_VIEW_ID.SCROLL_VIEW_ID)}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.column}
    >
      {offer.availablePaymentCount > 0 && (
        <PBLPaymentMethodOption offer={offer} payment={payment} />
      )}
      <K3VView screenName={screenName} id={PBL_VIEW_ID.TITLE_VIEW_ID} style={styles.titleRow}>
        <K3VText
          screenName={screenName}
          id={PBL_VIEW_ID.TITLE_TEXT_ID}
          role="heading"
          aria-level={2}
          style={styles.title}
        >
          {`${texts.YOUR} ${texts.ITEMS}`.toUpperCase()}
        </K3VText>
        <K3VText screenName={screenName} id={PBL_VIEW_ID.ORDER_ID} style={styles.orderId}>
          {`${texts.ORDER_ID} #${id}`}
        </K3VText>
      </K3VView>
      <K3VView screenName={screenName} id={PBL_VIEW_ID.CART_FLAT_LIST_ID}>
        <Lines />
      </K3VView>
      <PBLTotalSummary />
    </KeyboardAwareScrollView>
  );
}

/**
 * The shared `column` is spread first, so a key set after it wins. The bottom padding of 32
 * replaces the general 16 on that side only. In the title row a long order number wraps to a line
 * of its own instead of squeezing the heading.
 */
const useStyles = makeStyles((colors) => ({
  column: {
    ...column,
    gap: 16,
    padding: 16,
    paddingBottom: 32,
  },
  titleRow: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    gap: 8,
  },
  title: { ...typography('BLACK', 16, 22), color: colors.textMain },
  orderId: { ...typography('REGULAR', 14, 20), color: colors.textGrey },
}));
