/*
 * Shows six grey placeholder rows with a round badge and three lines each, spaced like a
 * notification.
 */
import { SkeletonPlaceholder } from '#/K3VBaseModule/UI/CustomUI/SkeletonLoaders/SkeletonPlaceholder';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';

const ROW = {
  flexDirection: 'row',
  gap: 12,
  marginBottom: 10,
  padding: 14,
  boxes: [
    { width: 40, height: 40, borderRadius: 20 },
    {
      flex: 1,
      gap: 10,
      boxes: [
        { width: '50%', height: 16, borderRadius: 4 },
        { width: '90%', height: 14, borderRadius: 4 },
        { width: '70%', height: 14, borderRadius: 4 },
      ],
    },
  ],
} as const;

/**
 * All six entries are the same object, so a change to ROW alters every placeholder at once.
 */
const ROWS = Array.from({ length: 6 }, () => ROW);

export function InboxSkeleton() {
  const { grey } = useColors();
  return <SkeletonPlaceholder boxes={ROWS} highlightColor={grey} />;
}
