import { type ComponentType, lazy, Suspense } from 'react';
import { download } from '#/K3VBaseModule/Store/download';
import { PreviousOrdersSkeletonLoader } from '#/K3VBaseModule/UI/CustomUI/SkeletonLoaders/SkeletonLoaders';
import { reportFailure } from '#/platform/services/reportFailure';
import type { MenuPreviousOrdersProps } from './MenuPreviousOrders';

const NothingToShow = (_: MenuPreviousOrdersProps) => null;

/** Most who open a list or a menu have no orders, so the code comes for those who have. */
const MenuPreviousOrders = lazy<ComponentType<MenuPreviousOrdersProps>>(async () => {
  try {
    const { MenuPreviousOrders: Loaded } = await download(() => import('./MenuPreviousOrders'));
    return { default: Loaded };
  } catch (failure) {
    // The page is whole without them.
    reportFailure(failure);
    return { default: NothingToShow };
  }
});

export const LatePreviousOrders = (props: MenuPreviousOrdersProps) => (
  <Suspense fallback={<PreviousOrdersSkeletonLoader />}>
    <MenuPreviousOrders {...props} />
  </Suspense>
);
