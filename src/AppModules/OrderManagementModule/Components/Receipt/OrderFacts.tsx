/*
 * Builds the labelled lines that identify an order: its number or kind, its id, its place, and
 * then the customer's name or the time it was placed. The values come from the store, while the
 * two flags passed in help to decide which lines appear and whether the id can be copied. One
 * small component draws every line as a bold label with a plain value, so a change there reaches
 * them all. The time reader is exported because the heading of the receipt needs it too.
 */
import type { ReactNode } from 'react';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logEvent } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { beforeColon } from '#/K3VBaseModule/Localization/beforeColon';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { selectCountryId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectSelectedEventOrderFlow } from '#/K3VBaseModule/Selectors/EventSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { getDateFormatBasedOnCountry } from '#/K3VBaseModule/Utils/CountryFields';
import { DATE_FORMAT } from '#/K3VBaseModule/Utils/DateFormats';
import { copyToClipboard } from '#/K3VBaseModule/Utils/DeviceActions';
import { makeFirstLetterUpperCase } from '#/K3VBaseModule/Utils/Formatting';
import { readTime } from '#/K3VBaseModule/Utils/TimeValue';
import { CHECK_ORDER_TYPE, KIOSK_ORDER_TYPE } from '../../OrderManagementConstants';
import { selectReceiptResponse } from '../../OrderManagementSelectors';
import { SCREEN_NAME, VIEW_ID } from '../../OrderManagementViewIds';
import {
  getCustomerDetails,
  selectEventBoxNumber,
  selectOrderNo,
  selectOrderPlacedTime,
  selectReceiptOrderType,
} from '../../OrderReceiptSelectors';
import { KIOSK_COLON } from '../../OrderScreenConstants';
import { useReceiptStyles } from './receiptStyles';

const screenName = SCREEN_NAME.VIEW_ORDER;
const { ORDER_TYPE_COLLECTION, ORDER_TYPE_RESTAURANT, ORDER_TYPE_WAITING } = CHECK_ORDER_TYPE;

/** The takeaway's clock at that moment, whatever the device's zone is. */
export const readPlacedTime = (placedOn: Text) =>
  readTime(placedOn, DATE_FORMAT.YYYY_MM_DD_HH_MM_SS, 'UTC');

interface FactProps {
  readonly id?: string;
  readonly labelId?: string;
  readonly label: string;
  readonly children?: ReactNode;
}

/**
 * The value is nested in the label's text, so the two run on as one paragraph and wrap together
 * instead of standing in two columns. `labelId` marks the whole line and `id` the value alone.
 */
function Fact({ id, labelId, label, children }: FactProps) {
  const styles = useReceiptStyles();
  return (
    <K3VText screenName={screenName} id={labelId} style={styles.bold}>
      {`${label} `}
      <K3VText screenName={screenName} id={id} style={styles.text}>
        {children}
      </K3VText>
    </K3VText>
  );
}

function OrderId({ canCopy }: { readonly canCopy: boolean }) {
  const texts = useTexts();
  // Not the order that the app looks at: a link's receipt may be of another one.
  const id = useAppSelector((state) => selectReceiptResponse(state)?.id);
  // Made before the choice below, so that the plain line and the one that can be copied look the
  // same.
  const line = (
    <Fact id={VIEW_ID.ORDER_ID_TEXT} label={beforeColon(texts, texts.ORDER_ID)}>
      {id}
    </Fact>
  );
  if (!canCopy) return line;
  // The press is logged even when the receipt has no id. The clipboard is left alone in that case,
  // so what was copied earlier is not replaced by nothing.
  function copy() {
    logEvent(ANALYTICS_SCREENS.VIEW_ORDER, ANALYTICS_EVENTS.COPY_ORDER_ID);
    if (id) copyToClipboard(id);
  }
  // The touchable is only as wide as its text, and `hitSlop` adds 16 on each side to make a thin
  // line easier to hit. Inside the delivery card this inner touchable takes the press, so copying
  // the id does not fold the card.
  return (
    <K3VTouchableOpacity
      screenName={screenName}
      id={VIEW_ID.ORDER_ID_TEXT_CLICK}
      hitSlop={16}
      style={{ alignSelf: 'flex-start' }}
      onPress={copy}
    >
      {line}
    </K3VTouchableOpacity>
  );
}

interface OrderFactsProps {
  readonly isEventOrder: boolean;
  readonly isFromReceipt: boolean;
}

/** The seat at an event, or the table. */
function Place({ isEventOrder }: Pick<OrderFactsProps, 'isEventOrder'>) {
  const texts = useTexts();
  const isAtTable = useAppSelector(selectReceiptOrderType) === ORDER_TYPE_RESTAURANT;
  const isEventFlow = useAppSelector(selectSelectedEventOrderFlow);
  const place = useAppSelector(selectEventBoxNumber);
  // One of the three conditions is enough to show the line. Only the first chooses the label, so
  // an order at a table during the event flow reads `DINE_IN_AT` and not `SELECTEDSEAT`, with the
  // same `place` after it.
  if (!isAtTable && !isEventFlow && !isEventOrder) return null;
  return (
    <Fact
      labelId={VIEW_ID.ORDER_PLACED_ON_TEXT}
      label={isAtTable ? texts.DINE_IN_AT : texts.SELECTEDSEAT}
    >
      {place}
    </Fact>
  );
}

function PlacedOn() {
  const texts = useTexts();
  const countryId = useAppSelector(selectCountryId);
  // Parsed once and formatted twice: the form of the day depends on the country, while the hour
  // has a fixed one.
  const placed = readPlacedTime(useAppSelector(selectOrderPlacedTime));
  const day = texts.formatDate(placed, getDateFormatBasedOnCountry(countryId));
  return (
    <Fact
      labelId={VIEW_ID.ORDER_PLACED_ON_TEXT}
      label={beforeColon(texts, makeFirstLetterUpperCase(texts.PLACED_ON))}
    >
      {`${day}, ${texts.formatDate(placed, DATE_FORMAT.H_MM_A)}`}
    </Fact>
  );
}

function Customer() {
  const texts = useTexts();
  // Either name may be missing, and each then falls back to an empty text so that the word
  // undefined is not printed. The space between them stays in any case.
  const customer = useAppSelector(getCustomerDetails);
  return (
    <Fact
      id={VIEW_ID.CUSTOMER_NAME}
      labelId={VIEW_ID.CUSTOMER_NAME_LABEL}
      label={beforeColon(texts, texts.NAME)}
    >
      {`${customer?.firstname ?? ''} ${customer?.lastname ?? ''}`}
    </Fact>
  );
}

/** What identifies the order. */
export function OrderFacts({ isEventOrder, isFromReceipt }: OrderFactsProps) {
  const texts = useTexts();
  const type = useAppSelector(selectReceiptOrderType);
  const orderNo = useAppSelector(selectOrderNo);
  // The order number appears for these two types only, and only without `isFromReceipt`; with that
  // flag, the kind of order takes its place at the top.
  const hasNumber = type === ORDER_TYPE_COLLECTION || type === ORDER_TYPE_RESTAURANT;
  // Used only in the line that `isFromReceipt` adds. Each type other than waiting falls to the
  // second key.
  const kioskType = type === ORDER_TYPE_WAITING ? 'WAITING' : 'COLLECTION';
  return (
    <>
      {!isFromReceipt && hasNumber && (
        <Fact labelId={VIEW_ID.ORDER_NO_TEXT} label={texts.ORDER_NO}>
          {orderNo}
        </Fact>
      )}
      {isFromReceipt && (
        <Fact
          id={VIEW_ID.ORDER_ID_TEXT}
          labelId={VIEW_ID.ORDER_ID_TEXT}
          label={`${makeFirstLetterUpperCase(texts.ORDER_TYPE)} ${KIOSK_COLON}`}
        >
          {makeFirstLetterUpperCase(KIOSK_ORDER_TYPE[kioskType])}
        </Fact>
      )}
      <OrderId canCopy={!isFromReceipt} />
      <Place isEventOrder={isEventOrder} />
      {isFromReceipt ? <Customer /> : <PlacedOn />}
    </>
  );
}
