/*
 * Picks the lines of the latest order from the store and hands them in a card to the component
 * that draws them, or shows nothing when there are none.
 */
import { View } from 'react-native';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isArrayNonEmpty } from '#/K3VBaseModule/Utils/Guards';
import { useHomeStyle } from '../../Components/homeStyle';
import { SCREEN_NAME } from '../../HomeViewIds';
import { selectLatestOrder } from '../../Utils/selectLatestOrder';
import { AdvancePreviousOrderComponent } from './AdvancePreviousOrderComponent';

/** What the customer had here last. */
export function LatestOrder({ onReOrder }: { readonly onReOrder: () => void }) {
  const { card } = useHomeStyle();
  const order = useAppSelector(selectLatestOrder);
  // Without an order or a summary both lists are undefined, which the check below turns into no
  // card.
  const { items, missing_items } = order?.summary ?? {};
  // The missing items stand in only when there are no others: no items and two missing ones give
  // two lines.
  const lines = isArrayNonEmpty(items) ? items : missing_items;
  if (!isArrayNonEmpty(lines)) return null;
  return (
    <View style={card}>
      <AdvancePreviousOrderComponent
        previousOrderResponse={lines}
        order_placed_on={order?.order_placed_on}
        screenName={SCREEN_NAME.HOME_SCREEN}
        handleReOrderButtonClick={onReOrder}
      />
    </View>
  );
}
