/*
 * Shows up to 15 tiles in a row that scrolls sideways, or nothing when the setting is off or there
 * are no cuisines. Each render sorts the store's cuisines, puts the ticked ones in front and lets
 * showGroceryInCuisine build the remainder from the others. A tap on a tile goes to the handler of
 * useCuisineTap; the button at the end opens the page of all cuisines.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet } from 'react-native';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectIsZedaraEnabled } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectSelectedTAOrderType } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { SeeMoreButton } from '../../Components/Carousel/SeeMoreButton';
import { CuisinesRow } from '../../Components/Cuisine/CuisinesRow';
import { SCREEN_NAME } from '../../TakeawayListConstants';
import { selectGroceryList } from '../../TakeawayListSelectors';
import { isAmong, sortByCuisineCount } from '../../Utils/cuisineLists';
import { showGroceryInCuisine } from '../../Utils/showGroceryInCuisine';
import type { ListRoute } from './listRoute';
import { useCuisineTap } from './useCuisineTap';

const screenName = SCREEN_NAME.TAKEAWAY_LIST_SCREEN;
/**
 * Caps the tiles, groceries included, and decides on the button by the number of cuisines: 16 of
 * them bring it up, 15 do not.
 */
const MOST_TILES = 15;

const openAllCuisines = () => handleNavigation(SCREEN_OPTIONS.CUISINES_SCREEN.route_name);

/** The ticked cuisines, then the groceries, then the most served. */
export function CuisineStrip({ route }: { readonly route: ListRoute }) {
  const strip = useRef<ScrollViewInstance>(null);
  const handleCheckBox = useCuisineTap(route);
  const isOn = useAppSelector((state) => state.appConfiguratorState.show_cuisine_list);
  const held = useAppSelector((state) => state.takeawayListReducer.cuisinesArray);
  const ticked = useAppSelector((state) => state.takeawayListReducer.selectedCuisines);
  const orderType = useAppSelector(selectSelectedTAOrderType);
  const groceries = useAppSelector(selectGroceryList);
  const isZedaraEnabled = useAppSelector(selectIsZedaraEnabled);
  // Whenever the screen gets the focus, the strip jumps back to its start, where the ticked
  // cuisines stand. useCallback keeps the function the same between renders; a new one each time
  // would run the effect again and throw the customer's own scrolling away. The optional call
  // covers a strip that is not drawn.
  useFocusEffect(useCallback(() => strip.current?.scrollTo({ x: 0, animated: false }), []));

  const cuisines = sortByCuisineCount(held);
  // The hooks above have to run even when nothing is shown, so this return can't move up.
  if (!isOn || cuisines.length === 0) return null;
  // Takes out the ticked cuisines, which would otherwise appear twice and give two tiles the same
  // key.
  const others = cuisines.filter(({ name }) => !isAmong(ticked, name));
  // The order matters because the list is cut afterwards: with 3 ticked cuisines, 12 places are
  // left for the rest. A ticked one is dropped only if more than 15 are ticked.
  const tiles = [
    ...cuisines.filter(({ name }) => isAmong(ticked, name)),
    ...showGroceryInCuisine(orderType, groceries, isZedaraEnabled, others),
  ];

  return (
    <ScrollView
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.tiles}
    >
      {tiles.slice(0, MOST_TILES).map(({ name, image_url, grocery = false }) => (
        <CuisinesRow
          key={name}
          screenName={screenName}
          itemName={name}
          imageUrl={image_url}
          isSelected={isAmong(ticked, name)}
          isGrocery={grocery}
          isFromTakeawayList
          handleCheckBox={handleCheckBox}
        />
      ))}
      {cuisines.length > MOST_TILES && (
        <SeeMoreButton screenName={screenName} onPress={openAllCuisines} />
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ tiles: { paddingHorizontal: 10, paddingVertical: 8 } });
