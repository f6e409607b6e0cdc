import { lazyFrame } from '#/K3VBaseModule/Navigation/lazyScreen';

// Apart from `LazyScreens.ts`, whose screens the tabs show.
export const TabNavigationLazyWrapper = lazyFrame(() => import('./Tabs/TabNavigation'));
