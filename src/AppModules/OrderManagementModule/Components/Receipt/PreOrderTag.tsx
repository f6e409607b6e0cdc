/*
 * Shows a tag and the planned time for an order that was placed ahead. The pre-order selector has
 * the first say; then, where the takeaway lets only a day be chosen, an order for the day it was
 * placed on gets no tag. The days are compared on the `order` passed in, whereas the settings are
 * looked up for the receipt in the store.
 */
import { View } from 'react-native';
import type { RootState } from '#/App/rootReducer';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import type { OrderRecord } from '../../OrderManagementModels';
import { selectReceiptResponse } from '../../OrderManagementSelectors';
import { SCREEN_NAME, VIEW_ID } from '../../OrderManagementViewIds';
import { isOrderPlacedAsPreOrder } from '../../OrderReceiptSelectors';
import { PlannedTime } from '../PlannedTime';

/**
 * Covers the date at the start of a text like YYYY-MM-DD hh:mm:ss: 4 + 1 + 2 + 1 + 2 = 10
 * characters.
 */
const DATE_LENGTH = 10;

/** Whether the takeaway lets only the day be chosen; the settings that are held may be another's. */
function selectTakesDatesOnly(state: RootState): boolean {
  const receipt = selectReceiptResponse(state);
  const held = selectStoreConfigResponse(state);
  // The held settings count only if their id matches the receipt's `store_id`; otherwise the store
  // inside the receipt is asked. With neither at hand the comparison below gives false, and
  // same-day orders keep their tag.
  const store = isSameId(held?.id, receipt?.store_id) ? held : receipt?.store;
  return store?.set_preorder_to_select_date_only === Constants.ENABLED;
}

const dayOf = (time: string | null | undefined) => time?.slice(0, DATE_LENGTH);

/** Marks an order for a chosen time, and says for when; one by date only counts from the next day on. */
export function PreOrderTag({ order }: { readonly order: OrderRecord | undefined }) {
  const styles = useStyles();
  const { PREORDER } = useTexts();
  const isPreOrder = useAppSelector(isOrderPlacedAsPreOrder);
  const takesDatesOnly = useAppSelector(selectTakesDatesOnly);
  const receipt = useAppSelector(selectReceiptResponse);
  // Compares plain text, so no time zone can shift a day: 18:00 and 20:00 on one date are equal,
  // 23:00 and 01:00 of the next date are not. Without an `order` both sides are undefined and
  // count as the same day.
  const isSameDay = dayOf(order?.order_placed_on) === dayOf(order?.delivery_time);
  // From here on `order` can still be undefined, so the planned time falls back to the receipt and
  // then to an empty object.
  if (!isPreOrder || (takesDatesOnly && isSameDay)) return null;
  return (
    <View style={styles.row}>
      <K3VText screenName={SCREEN_NAME.VIEW_ORDER} id={VIEW_ID.PRE_ORDER_LABEL} style={styles.tag}>
        {PREORDER}
      </K3VText>
      <PlannedTime order={order ?? receipt ?? {}} />
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
  tag: {
    ...typography('BOLD', 11, 15),
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 4,
    overflow: 'hidden',
    textTransform: 'uppercase',
    color: colors.defaultWhite,
    backgroundColor: colors.blue,
  },
}));
