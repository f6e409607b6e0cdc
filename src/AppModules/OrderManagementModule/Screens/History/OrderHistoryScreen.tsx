/*
 * Puts the order history together: it requests the data, sets up the header, and lays the list out
 * beside a pane on wide screens. `useOrderChoice` owns the chosen order; the list changes it
 * through callbacks, and the pane shows its receipt or, with none chosen, `SidePane`. The requests
 * only dispatch actions, and the views below read the results from the store.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { View } from 'react-native';
import { BasketIcon } from '#/AppModules/BasketModule/Components/BasketIcon/BasketIcon';
import { PageWithBar } from '#/AppModules/BasketModule/Components/ViewCart/PageWithBar';
import { ViewCartButton } from '#/AppModules/BasketModule/Components/ViewCart/ViewCartButton';
import { makeGetTotalSavingsAction } from '#/AppModules/TotalSavingsModule/TotalSavingsActions';
import { logScreen } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { AppConfig } from '#/K3VBaseModule/Config/AppConfig';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { usePreload } from '#/K3VBaseModule/Navigation/usePreload';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { useIsWide, useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { showCartViewInBottom } from '#/K3VBaseModule/Utils/Menus';
import { MetaTagsWeb } from '#/Web/Seo/MetaTagsWeb';
import { fetchMatchPredictionsAction } from '../../AroundOrderActions';
import { makeGetOrderListAction } from '../../OrderManagementActions';
import { selectStoreRecommendationOrderHistory } from '../../OrderManagementSelectors';
import { SCREEN_NAME } from '../../OrderManagementViewIds';
import { disableReorderButtonAction, resetReOrderFlags } from '../../ReOrderActions';
import { useReorderList } from '../../useReorderList';
import { selectIsGameOn } from '../../Widgets/ScoreGame/gameSelectors';
import { HistoryFrame } from './HistoryFrame';
import { HistoryList } from './HistoryList';
import { OrderHistoryTotalSavings } from './OrderHistoryTotalSavings';
import { ReceiptPane } from './ReceiptPane';
import { SidePane } from './SidePane';
import { useOrderChoice } from './useOrderChoice';

/**
 * Kept outside the component so that `usePreload` gets the same array on every render.
 */
const NEXT_ROUTES = ['order_tracking', 'view_order'] as const;

/** The list is asked for once, what stands around it with every return. */
function useHistoryData() {
  const dispatch = useAppDispatch();
  useReorderList(useAppSelector(selectStoreRecommendationOrderHistory));
  useEffect(() => {
    dispatch(makeGetOrderListAction());
    // Runs when the screen is unmounted, not when it merely loses focus, so the reorder flags
    // outlast a visit to a screen opened on top of this one.
    return () => {
      dispatch(resetReOrderFlags());
      dispatch(disableReorderButtonAction(false));
    };
  }, [dispatch]);
  // `useFocusEffect` runs again whenever its callback changes. Without `useCallback` each render
  // of the focused screen would request the savings and log the screen once more.
  useFocusEffect(
    useCallback(() => {
      dispatch(makeGetTotalSavingsAction());
      logScreen(ANALYTICS_SCREENS.ORDER_HISTORY);
    }, [dispatch]),
  );
  // At a site's start the score game is switched on after the page is drawn.
  const isGameOn = useAppSelector(selectIsGameOn);
  // Kept apart from the effect above because it depends on `isGameOn`: when the game is switched
  // on during a visit, only the predictions are fetched, and the screen is not logged twice.
  useFocusEffect(
    useCallback(() => {
      if (isGameOn) dispatch(fetchMatchPredictionsAction());
    }, [dispatch, isGameOn]),
  );
}

function useHeader(navigation: ScreenProps['navigation'], isWide: boolean) {
  useEffect(() => {
    // A wide screen never gets the icon, whatever the config says. When the window grows wide the
    // effect runs again, and the undefined `headerRight` removes an icon set earlier.
    const hasBasket = !isWide && AppConfig.SHOW_CART_ICON_IN_APP_HEADER;
    navigation.setOptions({
      hideElevation: true,
      headerRight: hasBasket ? () => <BasketIcon /> : undefined,
    });
  }, [navigation, isWide]);
}

/** The customer's orders. */
export default function OrderHistoryScreen({ navigation }: ScreenProps) {
  const isWide = useIsWide();
  const modes = useScreenModes();
  // The width is passed in because the choice of an order depends on the layout; the id of
  // `chosen` also goes to the list to mark its row.
  const { chosen, setOrderIdClicked, differentOrderSelected, clearChoice } = useOrderChoice(isWide);
  useHistoryData();
  useHeader(navigation, isWide);
  usePreload(NEXT_ROUTES);

  // Built on every render but mounted only when wide: on a narrow screen `isWide && pane` hands
  // the frame `false`, and neither the receipt nor `SidePane` runs.
  const pane = chosen ? (
    <ReceiptPane
      navigation={navigation}
      order={chosen}
      isChanging={differentOrderSelected}
      onClose={clearChoice}
    />
  ) : (
    <SidePane />
  );
  // The savings stand above the list on a narrow screen only. The basket bar belongs to
  // `PageWithBar`, outside the scrolling list, and depends on the screen modes rather than on
  // `isWide`.
  return (
    <View style={{ flex: 1 }}>
      <MetaTagsWeb page="order_history" />
      {!isWide && <OrderHistoryTotalSavings />}
      <PageWithBar
        bar={
          showCartViewInBottom(modes) && (
            <ViewCartButton
              screenName={SCREEN_NAME.ORDER_HISTORY}
              handleBasketNavigation={!isCustomerApp()}
            />
          )
        }
      >
        <HistoryFrame pane={isWide && pane}>
          <HistoryList
            navigation={navigation}
            chosenId={chosen?.id}
            setOrderIdClicked={setOrderIdClicked}
            clearChoice={clearChoice}
          />
        </HistoryFrame>
      </PageWithBar>
    </View>
  );
}
