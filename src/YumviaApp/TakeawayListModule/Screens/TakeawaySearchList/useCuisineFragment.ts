import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { browserPage } from '#/platform/page/browserPage';
import { convertStringToArrayForCuisines } from '../../Utils/cuisineTexts';
import type { ListRoute } from './listRoute';

/** A page of one cuisine names it in its path. */
const keepsCuisinesInAddress = ({ name, params }: ListRoute) =>
  isWeb() &&
  name !== SCREEN_OPTIONS.HOME.route_name &&
  !params?.isSingleCuisine &&
  !params?.selectedCuisines;

/** Keeps the ticked cuisines in the page's address. What is ticked on a screen above is written on return. */
export function useCuisineFragment(route: ListRoute) {
  const ownsAddress = useIsFocused() && keepsCuisinesInAddress(route);
  const slugs = useAppSelector((state) =>
    convertStringToArrayForCuisines(state.takeawayListReducer.selectedCuisines),
  );
  // Another layout brings another list, and an address without them.
  const written = useRef('');
  useEffect(() => {
    if (!ownsAddress || written.current === slugs) return;
    written.current = slugs;
    const path = browserPage.path();
    function updateUrlHash() {
      if (browserPage.path() === path) browserPage.setFragment(slugs && `#${slugs}`);
    }
    updateUrlHash();
    // The history follows a closing dialog a moment later, back to an entry with the old fragment.
    return browserPage.onHistoryMove(updateUrlHash);
  }, [ownsAddress, slugs]);
}
