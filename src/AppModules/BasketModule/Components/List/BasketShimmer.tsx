/*
 * Draws a fixed skeleton of ten equal lines, two stacked bars on the left and a shorter one on the
 * right, from box descriptions built once when the module loads.
 */
import {
  type SkeletonBox,
  SkeletonPlaceholder,
} from '#/K3VBaseModule/UI/CustomUI/SkeletonLoaders/SkeletonPlaceholder';

const bar = (width: number): SkeletonBox => ({ width, height: 20, borderRadius: 4 });

const LINE: SkeletonBox = {
  flexDirection: 'row',
  justifyContent: 'space-between',
  maxWidth: 330,
  marginHorizontal: 20,
  marginBottom: 30,
  boxes: [{ rowGap: 6, boxes: [bar(180), bar(140)] }, bar(50)],
};

const LINES = Array.from({ length: 10 }, () => LINE);

/** Stands for the basket until its lines are known. */
export function BasketShimmer() {
  return <SkeletonPlaceholder boxes={LINES} />;
}
