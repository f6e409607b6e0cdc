/*
 * Lists the dishes that fit the deal selected in the basket's state and lets the customer return
 * when done. It works as a screen of its own, with `navigation` given, or as a panel in the wide
 * basket, with `onClose` given. The selected deal supplies both the title and the id by which the
 * dishes are picked from the menu's deal items. The back row and the button at the bottom share
 * one handler, so both ways out do the same.
 */
import { useLayoutEffect } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { MenuItem } from '#/AppModules/MenuModule/Components/Item/MenuItem';
import { selectDealItemsObject } from '#/AppModules/MenuModule/MenuSelectors';
import { getAvailableDealItems } from '#/AppModules/MenuModule/Utils/itemLists';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import {
  checkIfScreenInStack,
  handleNavigation,
  handleReplace,
} from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VButton } from '#/K3VBaseModule/UI/CustomUI/K3VButton/K3VButton';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { makeResponsiveStyles } from '#/K3VBaseModule/UI/Theme/ResponsiveStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';

const screenName = SCREEN_OPTIONS.APPLICABLE_DEAL_ITEMS_SCREEN.route_name;

/**
 * Goes back to a basket that is already open. If there is none in the stack, the basket takes this
 * screen's place, so the list doesn't remain behind it.
 */
function backToBasket() {
  if (checkIfScreenInStack('basket')) handleNavigation('basket');
  else handleReplace('basket');
}

interface ApplicableDealItemsListProps {
  /** The screen that the list is; it has none within the wide basket. */
  readonly navigation?: ScreenProps<'applicable_deals_screen'>['navigation'];
  /** Within the wide basket: shows the checkout again. */
  readonly onClose?: () => void;
}

/** The dishes that would complete the chosen deal. */
export default function ApplicableDealItemsList({
  navigation,
  onClose = backToBasket,
}: ApplicableDealItemsListProps) {
  const styles = useStyles();
  const texts = useTexts();
  const isWide = useIsWide();
  const { height } = useWindowDimensions();
  // No deal may be selected, which is why its fields are read with optional chaining. The title is
  // then an empty string, and the lookup below gets an undefined id.
  const deal = useAppSelector((state) => state.basketState.selectedDealItemInBasket);
  const deals = useAppSelector(selectDealItemsObject);
  const title = deal?.label ?? '';
  const items = getAvailableDealItems(deals, deal?.deal_item_id);
  // The header belongs to the navigator, so the title is handed over from here, and again whenever
  // another deal is selected. A layout effect does this before the screen is painted, which avoids
  // a flash of the old title. Within the wide basket there is no `navigation`, and nothing is set.
  useLayoutEffect(() => navigation?.setOptions({ headerTitle: title }), [navigation, title]);

  // On a wide page the height is capped at 84% of the window, for example 840 of 1000, and the
  // list scrolls inside that. The button stands outside the `ScrollView`, so it stays in reach
  // however many dishes there are. The back row is drawn only when wide.
  return (
    <View style={[styles.parentContainer, isWide && { maxHeight: height * 0.84 }]}>
      <ScrollView showsVerticalScrollIndicator={false} style={styles.scroll}>
        {isWide && (
          <K3VTouchableOpacity
            webID="back_arrow"
            aria-label={`${texts.BACK}: ${title}`}
            style={styles.back}
            onPress={onClose}
          >
            <K3VIcon icon={FONT_ICON.BACK} size={20} />
            <K3VText
              screenName={screenName}
              id="deals_selection_screen_title"
              style={styles.backTitle}
            >
              {title}
            </K3VText>
          </K3VTouchableOpacity>
        )}
        <View style={styles.dealItemsView}>
          <MenuItem
            items={items}
            screenName={screenName}
            isColumnView={!isWide}
            gridStyle={styles.menuGridStyle}
            customViewStyle={styles.card}
          />
        </View>
      </ScrollView>
      <View style={styles.bottomButtonContainer}>
        <K3VButton
          screenName={screenName}
          id="proceed"
          uppercase
          title={texts.PROCEED}
          style={styles.proceedButton}
          buttonTextStyle={styles.proceedButtonText}
          onPress={onClose}
        />
      </View>
    </View>
  );
}

const useStyles = makeResponsiveStyles((colors) => {
  // Shared by both layouts, so that the wrapping rows and their padding stay alike. Only the
  // background differs: white by default, the light background on a tablet in landscape, where it
  // matches the container's.
  const dealItemsView = { flexDirection: 'row', flexWrap: 'wrap', padding: 6 } as const;
  return {
    defaultStyle: {
      parentContainer: { flex: 1, borderRadius: 12, backgroundColor: colors.white },
      scroll: { flexShrink: 1 },
      back: {
        flexDirection: 'row',
        alignItems: 'center',
        columnGap: 8,
        minHeight: 48,
        padding: 12,
      },
      backTitle: { ...typography('BOLD', 16, 22), flexShrink: 1, color: colors.textMain },
      dealItemsView: { ...dealItemsView, backgroundColor: colors.white },
      menuGridStyle: { width: '50%', padding: 6 },
      card: { boxShadow: '0 3px 8px rgba(0, 0, 0, 0.15)' },
      bottomButtonContainer: { padding: 15 },
      proceedButton: { borderRadius: 6 },
      proceedButtonText: {
        ...typography('SEMI_BOLD', 14),
        letterSpacing: 1,
        color: colors.buttonTextColor,
      },
    },
    tabletLandscapeStyle: {
      parentContainer: { borderRadius: 12, backgroundColor: colors.backgroundLight },
      dealItemsView: { ...dealItemsView, backgroundColor: colors.backgroundLight },
      menuGridStyle: { width: '50%', marginVertical: 10, paddingHorizontal: 6 },
      bottomButtonContainer: { padding: 15, paddingTop: 20 },
    },
  };
});
