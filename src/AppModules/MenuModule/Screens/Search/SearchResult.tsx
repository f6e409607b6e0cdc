/*
 * Turns the categories a search has found into a flat list of sections, one for each subcategory
 * with items, and draws them with the menu's own headers and rows. The same flattening feeds the
 * spoken count, so what is heard agrees with what is listed. Pressing a section's picture stores
 * its address in state, which opens the full view over the list.
 */
import { memo, useEffect, useMemo, useState } from 'react';
import { SectionList, View } from 'react-native';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logEvent } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { ImageFullViewContainer } from '#/K3VBaseModule/UI/CustomUI/ImageFullViewContainer/ImageFullViewContainer';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { safeArray } from '#/K3VBaseModule/Utils/Guards';
import { useSpokenChange } from '#/K3VBaseModule/Utils/useSpokenChange';
import { SubCatItem } from '../../Components/Item/SubCatItem';
import { SubCatSectionHeader } from '../../Components/ItemSheet/SubCatSectionHeader';
import type { MenuCategory, ShownItem } from '../../MenuModels';
import { selectCanZoomPictures } from '../../MenuSelectors';
import { SCREEN_NAME, VIEW_ID } from '../../MenuViewIds';
import { useMenuCategoryItemsStyle } from '../../Styles/MenuCategoryItemsStyle';
import { useNewMenuStyle } from '../../Styles/NewMenuStyle';
import { getName } from '../../Utils/itemNames';

const screenName = SCREEN_NAME.MENU_SEARCH_SCREEN;
/** Each key brings another result, so little more than what shows is drawn. */
const FIRST_ROWS = 6;
/**
 * Counted in screen heights: 3 keeps the visible part and about one screen above and below it
 * mounted.
 */
const WINDOWS = 3;

type Result = readonly MenuCategory<ShownItem>[];

/** How many items it has found, for screen readers. */
export function useSpokenResult(result: Result | null) {
  const texts = useTexts();
  // Counts items, not sections: sections with 3 and 1 items give 4 and the plural word, a single
  // item gives the singular, and 0 gives the empty text.
  const count = result ? toSections(result).reduce((sum, { data }) => sum + data.length, 0) : 0;
  const found = count > 0 ? `${count} ${count === 1 ? texts.ITEM : texts.ITEMS}` : texts.EMPTY_MENU;
  // Without a result the text is blank, as otherwise a screen with nothing typed would be reported
  // as having found nothing.
  useSpokenChange(result ? found : '');
}

/** The subcategories that have items. */
const toSections = (result: Result) =>
  result.flatMap(({ id, name: category, subcat }) =>
    safeArray(subcat).flatMap(({ item: data, ...subcategory }) =>
      data?.length ? { ...subcategory, key: `${id}_${subcategory.id}`, category, data } : [],
    ),
  );

/**
 * Shows the same text that useSpokenResult gives for a count of 0, so the two should change
 * together.
 */
function NothingFound() {
  const styles = useNewMenuStyle();
  const texts = useTexts();
  return (
    <K3VView
      screenName={screenName}
      id={VIEW_ID.EMPTY_MENU_TEXT_CONTAINER}
      style={[styles.flex1, { paddingTop: 30, alignItems: 'center' }]}
    >
      <K3VText screenName={screenName} id={VIEW_ID.EMPTY_MENU_TEXT} style={styles.noItemText}>
        {texts.EMPTY_MENU}
      </K3VText>
    </K3VView>
  );
}

/** What the search has found, as rows that open the item's sheet. */
export const SearchResult = memo(function SearchResult({ result }: { readonly result: Result }) {
  const canZoom = useAppSelector(selectCanZoomPictures);
  const styles = useMenuCategoryItemsStyle();
  const isWide = useIsWide();
  // An empty string means that no picture is open; closing the full view sets it back.
  const [subCatImage, setSubCatImage] = useState('');
  // A category 7 with subcategory 1 holding two items and subcategory 2 holding none becomes one
  // section with the key '7_1'. The category's id is part of the key because a subcategory's id
  // may occur under several categories. The memo keeps the sections the same objects when just the
  // open picture changes.
  const sections = useMemo(() => toSections(result), [result]);
  // Runs once for each new result, not when a picture opens. The logged length is the number of
  // categories found, not of dishes, and an empty result logs nothing.
  useEffect(() => {
    const { MENU_SEARCH } = ANALYTICS_SCREENS;
    if (result.length > 0)
      logEvent(MENU_SEARCH, ANALYTICS_EVENTS.MENU_SEARCH_RESULT, { length: result.length });
  }, [result]);
  // Has to stay below the hooks, which must run in the same order on each render. It tests the
  // sections because a result can hold categories whose subcategories have no items.
  if (sections.length === 0) return <NothingFound />;
  // With taps set to 'handled', the first press on a row opens it even while the keyboard is up,
  // instead of just closing the keyboard. Dragging the list does close it.
  return (
    <>
      <SectionList
        sections={sections}
        keyExtractor={({ id }, index) => String(id ?? index)}
        initialNumToRender={FIRST_ROWS}
        windowSize={WINDOWS}
        stickySectionHeadersEnabled={false}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
        automaticallyAdjustKeyboardInsets
        ItemSeparatorComponent={() => <View style={styles.itemSeparator} />}
        contentContainerStyle={isWide && { padding: 12 }}
        renderSectionHeader={({ section }) => (
          <K3VView screenName={screenName} id={VIEW_ID.SECTION_CATEGORY}>
            <SubCatSectionHeader
              fromSearchMenu
              screenName={screenName}
              title={getName(section.name, section.second_language_name)}
              image={section.image}
              handleItemSelected={setSubCatImage}
            />
          </K3VView>
        )}
        renderItem={({ item, section }) => (
          <SubCatItem
            fromSearchMenu
            screenName={screenName}
            subCategories={item}
            categoryTitle={section.category}
            subCategoryTitle={section.name}
          />
        )}
      />
      <ImageFullViewContainer
        visible={canZoom && subCatImage !== ''}
        selectedImage={subCatImage}
        screenName={screenName}
        requestClose={() => setSubCatImage('')}
      />
    </>
  );
});
