/*
 * Lists the subcategories of the category handed over in the route's parameters and opens the
 * items of the one pressed. The category comes as a whole object, so a route without it has
 * nothing to show and the screen goes back. The next screen is given ids, slugs and a title
 * instead of objects.
 */
import { useEffect, useState } from 'react';
import { FlatList, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { handleNavigation, handleSafeGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { CategoryListComponent } from '../../Components/Lists/CategoryListComponent';
import { TopBarComponent } from '../../Components/TopBar/TopBarComponent';
import type { MenuSubcategory, ShownItem } from '../../MenuModels';
import { useMenuCategoryItemsStyle } from '../../Styles/MenuCategoryItemsStyle';
import { useNewMenuSubCategoryStyle } from '../../Styles/NewMenuSubCategoryStyle';
import { categorySlug } from '../../Utils/categoryLinks';
import { routePlace } from '../../Utils/routePlace';

/** The subcategories of a category; each opens its items. */
export default function NewSubCatListScreen({
  navigation,
  route,
}: ScreenProps<'new_menu_subcategory_screen'>) {
  const styles = useNewMenuSubCategoryStyle();
  const listStyles = useMenuCategoryItemsStyle();
  const { left, right } = useSafeAreaInsets();
  const store = useAppStore();
  // The list is not mounted until its box has been measured. The first height above 0 is then
  // kept: layouts of 0, 612 and 580 leave 612, so later changes cause no further renders from
  // here.
  const [height, setHeight] = useState(0);
  // The fallback lets the destructuring work when the route has no parameters at all; the category
  // is then undefined.
  const { item: category, title, description } = route.params ?? {};

  // No address carries the category.
  const isEmpty = !category;
  // Leaving is a side effect, so it waits until after the render. Depending on the boolean instead
  // of the category keeps a new category object from running the effect again.
  useEffect(() => {
    if (isEmpty) handleSafeGoBack(navigation);
  }, [isEmpty, navigation]);
  // Must follow the hooks above. It also narrows the type, so that open can read the category
  // without further checks.
  if (!category) return null;

  // Reads the store configuration at the moment of the press, so the screen need not subscribe to
  // it and draw again when it changes. The place is spread first, so the keys written after it win
  // if a name occurs twice.
  const open = (subcategory: MenuSubcategory<ShownItem>) =>
    handleNavigation('subcat_items', {
      ...routePlace(selectStoreConfigResponse(store.getState())),
      categoryId: category.id,
      categoryName: categorySlug(category),
      subCategoryId: subcategory.id,
      subCategoryName: categorySlug(subcategory),
      title: subcategory.name,
    });

  return (
    <View style={[styles.container, { paddingLeft: left, paddingRight: right }]}>
      <TopBarComponent />
      <View style={styles.categoryHeaderContainer}>
        <K3VText accessibilityRole="header" style={listStyles.subCatHeaderText}>
          {title}
        </K3VText>
      </View>
      {isValidString(description) && (
        <View style={listStyles.subCatHeaderContainer}>
          <K3VText style={listStyles.subCatSectionTextStyle}>{description}</K3VText>
        </View>
      )}
      <View
        style={listStyles.flex1}
        onLayout={({ nativeEvent }) => setHeight((held) => held || nativeEvent.layout.height)}
      >
        {height > 0 && (
          <FlatList
            data={category.data}
            keyExtractor={({ id }, index) => String(id ?? index)}
            showsVerticalScrollIndicator={false}
            contentContainerStyle={styles.flatListContentContainerStyle}
            ItemSeparatorComponent={() => <K3VView style={styles.itemSeparator} />}
            renderItem={({ item }) => (
              <CategoryListComponent title={item.name ?? ''} onPress={() => open(item)} />
            )}
          />
        )}
      </View>
    </View>
  );
}
