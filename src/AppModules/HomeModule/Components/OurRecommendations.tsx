/*
 * Lists the first few recommended dishes as pressable rows, each with the number already in the
 * basket. A press goes to the caller's onOpen if there is one, and otherwise opens the dish's
 * detail sheet with its add-ons filled in from the store.
 */
import { StyleSheet, View } from 'react-native';
import type { CartEntry } from '#/AppModules/BasketModule/BasketModels';
import { withAddOns } from '#/AppModules/MenuModule/Components/Recommendations/openRecommendedItem';
import { getQuantity } from '#/AppModules/MenuModule/Utils/menuAndCart';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { SMALLEST_TARGET } from '#/K3VBaseModule/UI/Theme/pressTarget';
import type { RecommendedItem } from '../HomeModels';
import { OurRecommendationItem } from './OurRecommendationItem';

export interface OurRecommendationsProps {
  /**
   * Shown in the order given; nothing here sorts or filters it.
   */
  readonly response: readonly RecommendedItem[];
  /**
   * Only counted from. A new list redraws this component, but a row whose quantity comes out the
   * same is skipped by its memo.
   */
  readonly cartItems: readonly CartEntry[];
  readonly screenName: string;
  readonly currency?: string;
  /** In place of opening the dish's sheet right here. */
  readonly onOpen?: (item: RecommendedItem) => void;
}

/**
 * A list of eight shows its first five, a list of three shows all three. The slice copies, so the
 * caller's list is left as it is.
 */
const MOST_SHOWN = 5;

/** The dishes that sell well here; each opens its sheet. */
export function OurRecommendations({
  response,
  cartItems,
  screenName,
  currency,
  onOpen,
}: OurRecommendationsProps) {
  const styles = useStyles();
  // Takes getState without subscribing, since the store is needed only at the moment of a press.
  const { getState } = useAppStore();

  // Used only without onOpen; a caller that passes onOpen gets the dish as it came, without the
  // add-ons merged in.
  const openSheet = (item: RecommendedItem) =>
    handleNavigation('new_menu_item_detail_screen_modal', {
      // The popular record lacks what the dish is chosen with.
      itemDetail: withAddOns(getState(), item),
      subCatImage: item.image,
      isLandscapeTabletWebDevice: false,
    });
  // The id serves as the key, so it must be unique within the list. The dividing line is drawn
  // above every row but the first, which leaves none at the top or bottom edge.
  return (
    <View>
      {response.slice(0, MOST_SHOWN).map((item, index) => (
        <K3VTouchableOpacity
          key={String(item.id)}
          style={[styles.row, index > 0 && styles.next]}
          onPress={() => (onOpen ?? openSheet)(item)}
        >
          <OurRecommendationItem
            screenName={screenName}
            name={item.name}
            price={item.price}
            currency={currency}
            offer={item.offer}
            quantity={getQuantity(item, cartItems, false)}
          />
        </K3VTouchableOpacity>
      ))}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  row: { minHeight: SMALLEST_TARGET, justifyContent: 'center', gap: 4, paddingVertical: 12 },
  next: { borderTopWidth: StyleSheet.hairlineWidth, borderColor: colors.borderColor },
}));
