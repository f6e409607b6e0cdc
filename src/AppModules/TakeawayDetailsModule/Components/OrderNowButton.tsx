/*
 * Renders a button that leads to the menu of the given takeaway. The same store feeds both the
 * route's parameters and the openMenu action, so the two point at one place.
 */
import { routePlace } from '#/AppModules/MenuModule/Utils/routePlace';
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { Button, type ButtonProps } from '#/K3VBaseModule/UI/CustomUI/Button/Button';
import { VIEW_ID } from '../TakeawayDetailsConstants';
import { openMenu } from '../Utils/openMenu';

/**
 * Callers choose only these props; the id, target and action are set after the spread and stay
 * fixed.
 */
interface OrderNowButtonProps extends Pick<ButtonProps, 'screenName' | 'size' | 'hoverGradient'> {
  readonly store: StoreConfiguration;
}

/** Leads from what is said of a takeaway to what it sells. */
export function OrderNowButton({ store, ...look }: OrderNowButtonProps) {
  const { ORDER_NOW } = useTexts();
  return (
    <Button
      {...look}
      id={VIEW_ID.TAKEAWAY_DETAIL_ORDER_NOW_TOUCHABLE}
      uppercase
      to={{ screen: 'menu_screen', params: routePlace(store) }}
      action={() => openMenu(store)}
    >
      {ORDER_NOW}
    </Button>
  );
}
