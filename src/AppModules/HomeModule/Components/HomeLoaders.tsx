import { View } from 'react-native';
import {
  type SkeletonBox,
  SkeletonPlaceholder,
} from '#/K3VBaseModule/UI/CustomUI/SkeletonLoaders/SkeletonPlaceholder';
import { useHomeStyle } from './homeStyle';

const bar = (width: number, height: number): SkeletonBox => ({ width, height, borderRadius: 4 });
/**
 * Pushes the first and last box to the edges; the row has no height of its own and takes that of
 * its tallest box.
 */
const spread = (...boxes: SkeletonBox[]): SkeletonBox => ({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  boxes,
});

/**
 * The upper row is 46 high because of its last bar, so one dish takes 46 + 8 + 17 = 71, with 16
 * above it.
 */
const DISH: SkeletonBox = {
  marginTop: 16,
  gap: 8,
  boxes: [spread(bar(148, 17), bar(40, 16), bar(68, 46)), bar(148, 17)],
};
const DISHES: readonly SkeletonBox[] = [{ marginTop: 20, ...bar(180, 20) }, DISH, DISH, DISH];

const OFFER: SkeletonBox = { width: 270, height: 200, margin: 10, borderRadius: 12 };
const OFFERS: readonly SkeletonBox[] = [{ flexDirection: 'row', boxes: [OFFER, OFFER] }];

/**
 * Three layers from the top: a heading line, a line with a 30 square beside its text, and one
 * block across the full width.
 */
const ORDER: readonly SkeletonBox[] = [
  spread(bar(140, 20), { flexDirection: 'row', gap: 8, boxes: [bar(40, 16), bar(60, 20)] }),
  {
    marginVertical: 16,
    ...spread({ flexDirection: 'row', gap: 8, boxes: [bar(30, 30), bar(80, 20)] }, bar(60, 20)),
  },
  { height: 80, borderRadius: 8 },
];

/** Stands for the recommended dishes. */
export function OurRecommendationLoader() {
  const { card } = useHomeStyle();
  return (
    <View style={card}>
      <SkeletonPlaceholder boxes={DISHES} />
    </View>
  );
}

/** Stands for the offers. */
export function CurrentOffersLoader() {
  return <SkeletonPlaceholder boxes={OFFERS} />;
}

/** Stands for the order under way, inside its card. */
export function CurrentOrderLoaders() {
  return <SkeletonPlaceholder boxes={ORDER} />;
}
