import { Animated, View } from 'react-native';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VDivider } from '#/K3VBaseModule/UI/CustomUI/K3VDivider/K3VDivider';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import type { BasketLine } from '../../BasketModels';
import { selectBasketViewItems } from '../../BasketSelectors';
import { useBasketStyle } from '../../Styles/BasketStyle';
import { CartItem } from '../Line/CartItem';
import { ComingDishes } from './ComingDishes';
import { K3VSwipeList } from './K3VSwipeList';
import { useRemovalMotion } from './useRemovalMotion';

interface BasketListProps {
  /** An order that was placed again has filled the basket. */
  readonly isFromReorder?: boolean;
}

interface BasketRowProps extends BasketListProps {
  readonly line: BasketLine;
  readonly isFirst: boolean;
}

function BasketRow({ line, isFirst, isFromReorder }: BasketRowProps) {
  const { shadowGrey } = useColors();
  // Only a removal under way hides a line: whatever will be charged shows.
  const { isGone, style } = useRemovalMotion(line.isDeleting === true);
  if (isGone) return null;
  return (
    <Animated.View style={style}>
      {!isFirst && <K3VDivider color={shadowGrey} />}
      <CartItem isFromBasket data={line} isFromReorder={isFromReorder} />
    </Animated.View>
  );
}

/** The lines of the basket, in the service's order, and below them what is on its way there. */
export function BasketList({ isFromReorder }: BasketListProps) {
  const styles = useBasketStyle();
  const lines = useAppSelector(selectBasketViewItems);
  if (!lines) return null;
  const first = lines.find(({ isDeleting }) => !isDeleting);
  return (
    <View style={styles.itemContainerWrapper}>
      <K3VSwipeList
        data={lines}
        renderItem={(line) => (
          <BasketRow
            key={String(line.id)}
            line={line}
            isFirst={line === first}
            isFromReorder={isFromReorder}
          />
        )}
      />
      <ComingDishes />
    </View>
  );
}
