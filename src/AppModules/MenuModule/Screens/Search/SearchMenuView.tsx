/*
 * Keeps the cleaned search text in state and derives the result from it and the menu in the store,
 * so the two cannot drift apart. Typing in the bar comes back through search, which sets the text;
 * the next render then works out a new result. A result that is not null is drawn by SearchResult
 * and also spoken, while without one the free space is a plain touch area that leaves the screen.
 */
import { useMemo, useState } from 'react';
import { Keyboard, View } from 'react-native';
import { NavigationHandleReload } from '#/AppModules/AddressModule/Components/NavigationHandleReload';
import { BasketQuestions } from '#/AppModules/BasketModule/Components/ViewCart/BasketQuestions';
import { ViewCartButton } from '#/AppModules/BasketModule/Components/ViewCart/ViewCartButton';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logEvent } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleSafeGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { usePageLock } from '#/K3VBaseModule/UI/CustomUI/K3VModalWrapper/usePageLock';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { ModalWrapper } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/ModalWrapper';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { useIsKeyboardShown } from '#/K3VBaseModule/Utils/useIsKeyboardShown';
import type { ShownCategory } from '../../MenuModels';
import { useMenuListStyle } from '../../Styles/MenuListStyle';
import { removingUnWantedSpace } from '../../Utils/itemNames';
import { getSearchResult } from '../../Utils/menuSearch';
import { SearchBar } from './SearchBar';
import { SearchResult, useSpokenResult } from './SearchResult';

const { MENU_SEARCH } = ANALYTICS_SCREENS;
/**
 * One shared array stands in for a missing menu. A literal written inside the component would be
 * new on each render and make the memo below run again each time.
 */
const NO_MENU: readonly ShownCategory[] = [];

/** Finds categories, subcategories and items of the menu that is shown. */
export default function SearchMenuView({ navigation }: ScreenProps<'menu_search_modal'>) {
  const styles = useMenuListStyle();
  const texts = useTexts();
  const menu = useAppSelector((state) => state.menuState.uiFilteredMenu) ?? NO_MENU;
  const [searchValue, setSearchValue] = useState('');
  // Null means that there is no search: the text is empty or there is no menu. A search that finds
  // nothing still gives a result, so SearchResult is drawn and shows its own empty text.
  const result = useMemo(
    () => (searchValue && menu.length > 0 ? getSearchResult(searchValue, menu) : null),
    [searchValue, menu],
  );
  const isWide = useIsWide();
  const isKeyboardShown = useIsKeyboardShown();
  usePageLock(true);
  // Called here and not in SearchResult, because that component is not mounted while the result is
  // null.
  useSpokenResult(result);

  // The field shows the cleaned text, not the raw one: '  hot ho ' becomes 'hot ho ', and the
  // space at the end stays so that another word can follow.
  function search(typed: string) {
    const text = removingUnWantedSpace(typed) ?? '';
    setSearchValue(text);
    // Tests and logs the local text, since searchValue still holds the old one until the next
    // render. The condition matches that of the memo, so a query is logged just when it is
    // searched.
    if (text && menu.length > 0)
      logEvent(MENU_SEARCH, ANALYTICS_EVENTS.MENU_SEARCH_QUERY, { query: text });
  }
  // Does more than a press on the free space, which goes back without logging or dismissing the
  // keyboard.
  function close() {
    logEvent(MENU_SEARCH, ANALYTICS_EVENTS.ICON_CLEAR);
    Keyboard.dismiss();
    handleSafeGoBack(navigation);
  }
  return (
    <ModalWrapper isSafeArea={false} aria-label={texts.SEARCH_FOR_AN_ITEM}>
      <NavigationHandleReload navigation={navigation} />
      <View style={styles.searchMainContainer}>
        <SearchBar
          menu={menu}
          value={searchValue}
          hasResult={result !== null}
          onChange={search}
          onClose={close}
        />
        {result ? (
          <SearchResult result={result} />
        ) : (
          <K3VTouchableOpacity
            role="none"
            focusable={false}
            activeOpacity={1}
            style={{ flex: 1 }}
            onPress={() => handleSafeGoBack(navigation)}
          />
        )}
      </View>
      {isWide || isKeyboardShown ? (
        <BasketQuestions />
      ) : (
        <ViewCartButton screenName="menu_screen" handleSearchNavigation />
      )}
    </ModalWrapper>
  );
}
