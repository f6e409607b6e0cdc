import { useWindowDimensions } from 'react-native';
import { SkeletonPlaceholder } from '#/K3VBaseModule/UI/CustomUI/SkeletonLoaders/SkeletonPlaceholder';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';

const MARGIN = 10;
const shape = { marginTop: 20, borderRadius: 4 } as const;

/** The page in outline, until its order comes. */
export function OrderStatusSkeleton() {
  const { width } = useWindowDimensions();
  const isWide = useIsWide();
  const room = width - 2 * MARGIN;
  const boxes = [
    { ...shape, height: 20, width: isWide ? '100%' : room - 50 },
    { ...shape, height: 20, width: isWide ? '100%' : room - 100 },
    { ...shape, height: 75, width: 75, alignSelf: 'center' },
    { ...shape, height: 50, width: isWide ? '95%' : room - 20 },
    {
      flexDirection: 'row',
      gap: MARGIN,
      boxes: [150, 30, 30].map((bar) => ({ ...shape, height: 25, width: bar })),
    },
  ] as const;
  return <SkeletonPlaceholder boxes={[{ margin: MARGIN, boxes }]} />;
}
