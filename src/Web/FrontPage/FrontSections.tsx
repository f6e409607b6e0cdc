/*
 * Draws the lower part of a takeaway's front page: order status and earlier orders on top, then
 * dishes beside or above today's hours and reviews, and the basket's questions last. What the
 * sections show comes from the app's store, so the page itself passes down little more than the
 * currency and what to do when a dish is pressed. Gaining focus asks for the orders again, and
 * pressing a dish looks it up in the menu held at that moment.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { View } from 'react-native';
import { BasketQuestions } from '#/AppModules/BasketModule/Components/ViewCart/BasketQuestions';
import { useHomeStyle } from '#/AppModules/HomeModule/Components/homeStyle';
import { SectionHeading } from '#/AppModules/HomeModule/Components/SectionHeading';
import type { RecommendedItem } from '#/AppModules/HomeModule/HomeModels';
import { DishesSection } from '#/AppModules/HomeModule/Screens/Home/DishesSection';
import { PreviousOrderSection } from '#/AppModules/HomeModule/Screens/Home/OrderSections';
import { ReviewsSection } from '#/AppModules/HomeModule/Screens/Home/ReviewsSection';
import { StatusSection } from '#/AppModules/HomeModule/Screens/Home/StatusSection';
import { findItemLink } from '#/AppModules/MenuModule/Components/Recommendations/openRecommendedItem';
import { OpenHours } from '#/AppModules/TakeawayDetailsModule/Components/OpenHours/OpenHours';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { selectCurrencySymbol, selectTimeZone } from '#/K3VBaseModule/Selectors/CountrySelectors';
import {
  selectStoreConfigResponse,
  selectStoreId,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { safeArray } from '#/K3VBaseModule/Utils/Guards';
import { getRecentOrders } from '#/YumviaApp/HomeModule/YumviaHomeActions';

const SCREEN = 'front_page';

/** Menu and dishes come with every start; the orders are only asked for where they show. */
function useOrdersHere() {
  // A guest asks for nothing here. The callback changes with the sign-in and the store's id, so if
  // either becomes known while the page is already in focus, the effect runs again and the orders
  // are asked for then.
  const { dispatch } = useAppStore();
  const isSignedIn = useAppSelector(selectHasUserLoggedIn);
  const storeId = useAppSelector(selectStoreId);
  useFocusEffect(
    useCallback(() => {
      if (isSignedIn && storeId) dispatch(getRecentOrders(storeId, true));
    }, [isSignedIn, storeId, dispatch]),
  );
}

/** A visitor who closes the dish finds himself in the menu. */
function useOpenInMenu() {
  // The menu is read when a dish is pressed, not while drawing. So a menu that arrives later is
  // still found, and a change of menu doesn't redraw the page.
  const { getState } = useAppStore();
  return function openInMenu(dish: RecommendedItem) {
    const link = findItemLink(safeArray(getState().menuState.uiFilteredMenu), dish);
    // With a link the dish opens by its names, for instance category "pizza" and item
    // "margherita". A dish that isn't in the filtered menu leads to the plain menu.
    if (link) handleNavigation('menu_screen_for_item', link);
    else handleNavigation('menu_screen');
  };
}

function TodaysHours() {
  const { card } = useHomeStyle();
  const texts = useTexts();
  const colors = useColors();
  const hours = useAppSelector((state) => selectStoreConfigResponse(state)?.opening_hours);
  const timeZone = useAppSelector((state) => selectTimeZone(state));
  // The check stands before the card is drawn, so without advanced hours or a time zone the
  // heading and its link are missing too, and no empty card remains.
  if (!hours?.advanced || !timeZone) return null;
  return (
    <View style={[card, { gap: 12 }]}>
      <SectionHeading
        screenName={SCREEN}
        id="opening_hours"
        title={texts.OPEN_HOURS}
        viewAll={{
          textId: 'opening_hours_view_all',
          color: brandText(colors),
          onPress: () => handleNavigation('takeaway_details'),
        }}
      />
      <OpenHours screenName={SCREEN} openHoursData={hours} showFullData />
    </View>
  );
}

/** What the home of the takeaway's own app shows, for those who have never seen it. */
export function FrontSections() {
  const styles = useStyles();
  const isWide = useIsWide();
  const currency = useAppSelector(selectCurrencySymbol);
  const openInMenu = useOpenInMenu();
  useOrdersHere();
  const column = isWide && styles.column;
  return (
    <View style={styles.page}>
      <View style={[styles.content, isWide && styles.wideContent]}>
        <StatusSection />
        <PreviousOrderSection />
        <View style={[styles.sections, isWide && styles.columns]}>
          <View style={column}>
            <DishesSection currency={currency} onOpen={openInMenu} />
          </View>
          <View style={[styles.sections, column]}>
            <TodaysHours />
            <ReviewsSection most={2} />
          </View>
        </View>
      </View>
      <BasketQuestions />
    </View>
  );
}

/**
 * In a wide window the content takes 1200 at most, less 30 on either side: 1140, which two columns
 * of flex 1 share as 570 each. "columns" must come after "sections" in the style list, or the gap
 * of 12 would win over 0.
 */
const useStyles = makeStyles((colors) => ({
  page: { flexGrow: 1, paddingVertical: 20, backgroundColor: colors.grey },
  content: { gap: 12 },
  // The cards bring a margin of 10.
  wideContent: { width: '100%', maxWidth: 1200, alignSelf: 'center', paddingHorizontal: 30 },
  sections: { gap: 12 },
  columns: { flexDirection: 'row', gap: 0 },
  column: { flex: 1 },
}));
