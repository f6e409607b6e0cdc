/*
 * Puts up to two buttons under a takeaway's home, one to the menu and one to the basket, and
 * mounts the questions about the basket beside them. Two selectors decide which buttons there are,
 * so the row follows the store without being told. The menu button only navigates and logs, while
 * the basket button leaves the choice between basket and sign-in to openBasketFromHome.
 */
import { View } from 'react-native';
import type { RootState } from '#/App/rootReducer';
import { selectCartItems } from '#/AppModules/BasketModule/BasketSelectors';
import { BasketQuestions } from '#/AppModules/BasketModule/Components/ViewCart/BasketQuestions';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logEvent } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { K3VButton } from '#/K3VBaseModule/UI/CustomUI/K3VButton/K3VButton';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { selectOffersBothTypes } from '../HomeSelectors';
import { VIEW_ID } from '../HomeViewIds';
import { openBasketFromHome } from './openBasketFromHome';

interface HomeScreenBottomButtonsProps {
  /** Of the button that opens the menu. */
  readonly title: string;
}

/**
 * The buttons are filed under the route's name, not under the SCREEN_NAME that the scrolling page
 * uses.
 */
const SCREEN = SCREEN_OPTIONS.HOME.route_name;

/** The other layout opens the menu by the order type, where there are two. */
const selectHasMenuButton = (state: RootState): boolean =>
  !(selectOffersBothTypes(state) && state.appConfiguratorState.show_advance_home_screen);

/**
 * Needs nothing from the component, so it stands outside it and stays the same function on each
 * render.
 */
function openMenu() {
  handleNavigation('menu_screen', { isFromReOrder: false, isFromRecentTakeAway: false });
  logEvent(ANALYTICS_SCREENS.HOME_SCREEN, ANALYTICS_EVENTS.VIEW_MENU_CLICKED);
}

/** The ways on from a takeaway's home, with what a change of the basket asks. */
export function HomeScreenBottomButtons({ title }: HomeScreenBottomButtonsProps) {
  const styles = useStyles();
  const texts = useTexts();
  // The whole store is handed on, so that the press reads the state of that moment and not that of
  // the last render.
  const store = useAppStore();
  // False only when the takeaway offers both order types and show_advance_home_screen is set. With
  // one order type the button stays, even with the flag on.
  const hasMenuButton = useAppSelector(selectHasMenuButton);
  // Selecting a boolean keeps the buttons from following each change of the list: going from one
  // line to two gives true again, and only the step to or from an empty basket changes the value.
  const hasBasket = useAppSelector((state) => selectCartItems(state).length > 0);
  // BasketQuestions stands outside the condition, so it is mounted even when there is no button.
  // The row is left out altogether in that case, since its padding would otherwise leave an empty
  // white band 16 high. Each button has flex 1: two share the width, one fills it.
  return (
    <>
      <BasketQuestions />
      {(hasMenuButton || hasBasket) && (
        <View style={styles.row}>
          {hasMenuButton && (
            <View style={styles.button}>
              <K3VButton
                screenName={SCREEN}
                id={VIEW_ID.VIEW_MENU_BTN}
                title={title}
                onPress={openMenu}
              />
            </View>
          )}
          {hasBasket && (
            <View style={styles.button}>
              <K3VButton
                screenName={SCREEN}
                id={VIEW_ID.VIEW_CART_BTN}
                title={texts.BASKET}
                onPress={() => openBasketFromHome(store)}
              />
            </View>
          )}
        </View>
      )}
    </>
  );
}

const useStyles = makeStyles((colors) => ({
  row: {
    flexDirection: 'row',
    gap: 10,
    paddingHorizontal: 10,
    paddingVertical: 8,
    backgroundColor: colors.white,
  },
  button: { flex: 1 },
}));
