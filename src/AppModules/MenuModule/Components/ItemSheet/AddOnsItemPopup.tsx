/*
 * Shows a modal for as long as a flag in the store asks for it, and leads to the basket from its
 * positive button. A signed-in customer goes there at once. Anyone else gets the login screen,
 * with the basket put into the store beforehand as the route to go to.
 */
import { editFromBasketAction } from '#/AppModules/BasketModule/BasketLineActions';
import { selectEditFromBasketPopUpVisibility } from '#/AppModules/BasketModule/BasketSelectors';
import { redirectRouteAction } from '#/K3VBaseModule/AppState/StartupActions';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VModal } from '#/K3VBaseModule/UI/CustomUI/K3VModal/K3VModal';

const { BASKET, SOCIAL_LOGIN } = SCREEN_OPTIONS;

/** Which of an item's lines shall go, only the basket can tell: they differ in their add-ons. */
export function AddOnsItemPopup() {
  const dispatch = useAppDispatch();
  const texts = useTexts();
  const isVisible = useAppSelector(selectEditFromBasketPopUpVisibility) ?? false;
  const isSignedIn = useAppSelector(selectHasUserLoggedIn);
  const close = () => dispatch(editFromBasketAction(false));

  function openBasket() {
    // The flag lives in the store, not in this component, so navigating alone would leave the
    // popup marked as visible.
    close();
    if (isSignedIn) {
      handleNavigation(BASKET.route_name);
      return;
    }
    // Dispatched before the login screen opens, so the route is already stored when that screen
    // mounts.
    dispatch(redirectRouteAction(BASKET.route_name));
    handleNavigation(SOCIAL_LOGIN.route_name);
  }
  return (
    <K3VModal
      isVisible={isVisible}
      requestClose={close}
      description={texts.ADD_ON_DECREMENT_QUANTITY_WARNING}
      positiveButtonText={texts.BASKET}
      positiveButtonClicked={openBasket}
    />
  );
}
