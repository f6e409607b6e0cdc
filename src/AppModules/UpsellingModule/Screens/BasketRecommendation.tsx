/*
 * Offers recommended items on the way to the basket, from a list worked out once from the
 * recommendations and the cart. Each row and the footer still read the live cart, so quantities
 * and the wording of the button change while the list stays put. A row opens the item sheet, the
 * footer goes on to the basket, and back or close leaves the screen. On a wide layout the screen
 * draws its own header; otherwise the title is left to the navigation options.
 */
import { useLayoutEffect, useState } from 'react';
import { FlatList, View } from 'react-native';
import { getRecommendationItems } from '#/AppModules/BasketModule/Utils/recommendations';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleReplace, handleSafeGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { CloseButton } from '#/K3VBaseModule/UI/CustomUI/CloseButton/CloseButton';
import { usePageLock } from '#/K3VBaseModule/UI/CustomUI/K3VModalWrapper/usePageLock';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { ModalWrapper } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/ModalWrapper';
import { MODAL_TYPES } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/modalKinds';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { SuggestionFooter } from '../Components/SuggestionFooter';
import { SuggestionRow } from '../Components/SuggestionRow';
import type { SuggestedItem } from '../UpsellingModels';
import { selectBasketUpsellRecommendation, selectCartItemMap } from '../UpsellingSelectors';
import { itemSheetParams } from '../Utils/itemSheetParams';

/** A last look at what is not in the cart yet, on the way to the basket. */
export default function BasketRecommendation({
  navigation,
}: ScreenProps<'basket_recommendation_modal'>) {
  const styles = useStyles();
  const title = useTexts().READY_TO_CHECKOUT;
  const isWide = useIsWide();
  const store = useAppStore();
  // Fixed on opening, so that an item stays in its place when it is added.
  const [items] = useState(() => {
    // Both selectors read the same snapshot, so the recommendations are held against the cart as
    // it was at that moment. A subscription would take an item out of the list as soon as it was
    // added.
    const state = store.getState();
    return getRecommendationItems(
      selectBasketUpsellRecommendation(state),
      selectCartItemMap(state),
    );
  });
  usePageLock(true);
  // A layout effect, so that the title is set before the screen is painted. It runs again when the
  // title changes with the language. Back takes the same way out as the close button.
  useLayoutEffect(() => {
    navigation.setOptions({ title, onBackPress: () => handleSafeGoBack(navigation) });
  }, [navigation, title]);

  // The flag stands after the spread, so it holds whatever itemSheetParams returns. It tells the
  // item sheet that it was opened from here, which the list shown after adding an item doesn't do.
  const openItem = (item: SuggestedItem) =>
    navigation.navigate(SCREEN_OPTIONS.NEW_MENU_ITEM_DETAIL_SCREEN.route_name, {
      ...itemSheetParams(item),
      fromBasketRecommendation: true,
    });

  // The dialog gets its label only on a wide layout, where the heading is drawn inside it as well.
  // The rows hold their names to one line here, unlike those in UpsellingList, and leave them a
  // little less width.
  return (
    <ModalWrapper webType={MODAL_TYPES.WEB_MODAL_VERTICAL} aria-label={isWide ? title : undefined}>
      <View style={styles.page}>
        {isWide && (
          <View style={styles.header}>
            <K3VText role="heading" aria-level={2} style={styles.title}>{`${title} `}</K3VText>
            <CloseButton
              size={20}
              style={styles.close}
              onPress={() => handleSafeGoBack(navigation)}
            />
          </View>
        )}
        <FlatList
          data={items}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => (
            <SuggestionRow item={item} nameWidth="70%" nameLines={1} onPress={openItem} />
          )}
        />
        <SuggestionFooter
          items={items}
          onPress={() => handleReplace(SCREEN_OPTIONS.BASKET.route_name)}
        />
      </View>
    </ModalWrapper>
  );
}

/**
 * The title takes all the room that is left, which pushes the close button to the far edge.
 */
const useStyles = makeStyles((colors) => ({
  page: { flex: 1, backgroundColor: colors.white },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 16,
    paddingLeft: 20,
    borderBottomWidth: 1,
    borderBottomColor: colors.greyDark,
  },
  title: { flex: 1, ...typography('BOLD', 18, 24), color: colors.textMain },
  close: { padding: 4 },
}));
