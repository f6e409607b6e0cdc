import { View } from 'react-native';
import {
  type SkeletonBox,
  SkeletonPlaceholder,
} from '#/K3VBaseModule/UI/CustomUI/SkeletonLoaders/SkeletonPlaceholder';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { offerWidth } from '#/K3VBaseModule/Utils/Platform';

const bar = (width: number, height: number): SkeletonBox => ({ width, height, borderRadius: 6 });

const HEADING: SkeletonBox = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 12,
  boxes: [
    { width: 36, height: 36, borderRadius: 18 },
    { gap: 8, boxes: [bar(200, 16), bar(140, 12)] },
  ],
};

const CARD: SkeletonBox = {
  width: offerWidth,
  gap: 10,
  boxes: [{ height: 160, borderRadius: 16 }, bar(180, 16), bar(120, 12)],
};

/** As many cards as fill a wide page; a phone shows one, and the start of the next. */
const CARDS: SkeletonBox = { flexDirection: 'row', gap: 16, boxes: Array(5).fill(CARD) };

const BANDS = [0, 25, 25].map(
  (marginTop): SkeletonBox => ({ marginTop, gap: 16, boxes: [HEADING, CARDS] }),
);

/** Stands for sections of takeaways while they load. */
export function OfferLoader() {
  const { white } = useColors();
  return (
    <View style={{ flex: 1, overflow: 'hidden', padding: 16, backgroundColor: white }}>
      <SkeletonPlaceholder boxes={BANDS} />
    </View>
  );
}
