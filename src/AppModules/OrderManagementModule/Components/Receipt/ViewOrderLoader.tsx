/*
 * Shows grey bars in the rough shape of a receipt while the real one is loading.
 */
import { memo } from 'react';
import {
  type SkeletonBox,
  SkeletonPlaceholder,
} from '#/K3VBaseModule/UI/CustomUI/SkeletonLoaders/SkeletonPlaceholder';

const bar = (width: number, height = 20): SkeletonBox => ({ width, height, borderRadius: 4 });
/**
 * A row with a bar at either end, like a label and its amount: `ends(180, 40)` puts 180 on one
 * side and 40 on the other.
 */
const ends = (left: number, right: number): SkeletonBox => ({
  flexDirection: 'row',
  justifyContent: 'space-between',
  marginHorizontal: 10,
  marginTop: 10,
  boxes: [bar(left), bar(right)],
});
/**
 * `marginStart` indents from the reading side, so it also suits right-to-left layouts.
 */
const addOn = { ...bar(140), marginTop: 5, marginStart: 50 };
const line = { width: '100%', height: 2, marginTop: 10, marginBottom: 10 } as const;

const ITEM = [ends(180, 40), addOn, addOn, line];
/**
 * `ITEM` is spread twice to suggest two dishes. The list is built once, so each render passes the
 * same array.
 */
const BOXES: readonly SkeletonBox[] = [
  { width: '100%', height: 35, marginVertical: 10 },
  { ...bar(140), margin: 10 },
  ...ITEM,
  ...ITEM,
  ends(140, 40),
  ends(140, 40),
  line,
  ends(120, 80),
];

/** Stands where a receipt is to come. */
export const ViewOrderLoader = memo(function ViewOrderLoader() {
  return <SkeletonPlaceholder boxes={BOXES} />;
});
