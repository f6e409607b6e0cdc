import type { handleNavigation, handleReplace } from '#/K3VBaseModule/Navigation/NavigationService';
import { useLocationParams } from '#/K3VBaseModule/Navigation/useLocationParams';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';

/** Opens the page on which people order: a takeaway's own menu, or the list of the searched place. */
export function useOrderPage() {
  const isWide = useIsWide();
  const postcode = useAppSelector((state) => state.takeawayListReducer.selectedPostcode);
  const place = useLocationParams(postcode);

  return function openOrderPage(open: typeof handleNavigation | typeof handleReplace) {
    if (isCustomerApp()) {
      if (isWide) open('menu_screen');
      else open('takeaway_list_screen', { screen: 'menu_screen' });
      return;
    }
    // Outside the United Kingdom a place has only its position.
    if (place?.postcode === undefined && !place?.town) {
      open('home_screen');
      return;
    }
    open('takeaway_list_screen', {
      screen: 'home',
      postcode: place.postcode ?? '',
      town: place.town || '-',
    });
  };
}
