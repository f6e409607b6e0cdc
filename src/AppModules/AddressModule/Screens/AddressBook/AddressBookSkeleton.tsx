/*
 * Draws grey placeholder boxes in the shape of the address book while it loads: four rows on a
 * narrow screen, two lines of two cards on a wide one.
 */
import {
  type SkeletonBox,
  SkeletonPlaceholder,
} from '#/K3VBaseModule/UI/CustomUI/SkeletonLoaders/SkeletonPlaceholder';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';

const ROW: SkeletonBox = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: 14,
  boxes: [
    { width: 40, height: 40, borderRadius: 20 },
    {
      flex: 1,
      gap: 8,
      boxes: [
        { width: '30%', height: 16, borderRadius: 4 },
        { width: '80%', height: 14, borderRadius: 4 },
      ],
    },
  ],
};
const CARD: SkeletonBox = { ...ROW, flex: 1, height: 112, paddingHorizontal: 24 };

/**
 * fill puts the same object in every slot, which works as long as no box is changed in place.
 */
const NARROW = Array<SkeletonBox>(4).fill({ ...ROW, marginBottom: 32 });
const WIDE = Array<SkeletonBox>(2).fill({ flexDirection: 'row', boxes: [CARD, CARD] });

export function AddressBookSkeleton({ isWide }: { readonly isWide: boolean }) {
  const { grey } = useColors();
  return <SkeletonPlaceholder boxes={isWide ? WIDE : NARROW} highlightColor={grey} />;
}
