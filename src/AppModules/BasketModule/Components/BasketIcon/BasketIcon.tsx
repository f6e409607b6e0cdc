/*
 * Draws a cart with a count over it and, when pressed, makes the basket's takeaway the current one
 * before it leaves the page. Drawing subscribes to the quantity of the cart, while the press reads
 * the rest from the store at that moment. A signed-in user goes to the basket; anybody else gets
 * the login, with the basket noted as the place to go on to.
 */
import { View } from 'react-native';
import type { AppStore } from '#/App/createAppStore';
import {
  redirectRouteAction,
  storeConfigResponseAction,
} from '#/K3VBaseModule/AppState/StartupActions';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import {
  selectBasketStoreConfig,
  selectStoreConfigResponse,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { circle } from '#/K3VBaseModule/UI/Theme/circle';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isSameId } from '#/K3VBaseModule/Utils/Guards';
import { defaultTouchArea } from '#/K3VBaseModule/Utils/ScreenModes';
import { useLeadingPress } from '#/K3VBaseModule/Utils/useLeadingPress';
import { takeawayListClickAction } from '#/YumviaApp/TakeawayListModule/TakeawayListActions';
import { SCREEN_NAME } from '../../BasketConstants';
import { selectCartItemsQuantity } from '../../BasketSelectors';

/**
 * Stands for the icon in whichever header it is drawn.
 */
const screenName = SCREEN_NAME.HOME_SCREEN;
const PRESS_PAUSE = 500;

function openBasket({ dispatch, getState }: AppStore) {
  const state = getState();
  const isSignedIn = selectHasUserLoggedIn(state);
  const ofBasket = selectBasketStoreConfig(state);
  const shown = selectStoreConfigResponse(state);
  // Without the takeaway's config a signed-in press does nothing. A signed-out user still gets the
  // login, so the action below may carry no config.
  if (isSignedIn && !ofBasket) return;
  // Skipped when the basket's takeaway is the one shown already, and also when none is shown. It
  // comes before the navigation, so that the next page finds the right takeaway in the store.
  if (ofBasket && shown && !isSameId(ofBasket.id, shown.id))
    dispatch(storeConfigResponseAction(ofBasket));
  dispatch(takeawayListClickAction(ofBasket));
  if (isSignedIn) {
    handleNavigation('basket');
    return;
  }
  // Set before the login opens, so that the route is already there when the login ends. The
  // signed-in way leaves the route as it was.
  dispatch(redirectRouteAction('basket'));
  handleNavigation('social_login_modal');
}

/** The way to the basket from a header, where no bar at the foot of the page leads there. */
export function BasketIcon() {
  const styles = useStyles();
  const texts = useTexts();
  const store = useAppStore();
  const totalItems = useAppSelector(selectCartItemsQuantity);
  const press = useLeadingPress(() => openBasket(store), PRESS_PAUSE);
  // Stands below the hooks, as React needs them to run in the same order at every drawing, with an
  // empty cart too.
  if (!totalItems) return null;
  return (
    <K3VTouchableOpacity
      screenName={screenName}
      id="cart_button"
      aria-label={`${texts.BASKET}, ${totalItems}`}
      hitSlop={defaultTouchArea(20)}
      onPress={press}
    >
      <K3VIcon
        screenName={screenName}
        id="cart_icon"
        icon={FONT_ICON.CART}
        style={styles.cardStyle}
      />
      <View style={styles.countContainer}>
        <K3VText screenName={screenName} id="item_count" style={styles.countStyle}>
          {totalItems}
        </K3VText>
      </View>
    </K3VTouchableOpacity>
  );
}

/**
 * The badge is taken out of the layout and lies over the icon's padding of 10, so the count
 * doesn't change the size of the button.
 */
const useStyles = makeStyles((colors) => ({
  countContainer: {
    position: 'absolute',
    top: 2,
    right: 5,
    ...circle(20),
    backgroundColor: colors.secondary_color,
  },
  countStyle: { ...typography('SEMI_BOLD', 10), color: colors.defaultWhite },
  cardStyle: { padding: 10 },
}));
