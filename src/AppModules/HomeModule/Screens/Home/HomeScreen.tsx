/*
 * Draws the home of a single takeaway in one of two layouts, which a setting chooses. The work
 * that both need is done by hooks before the choice: the order type control, the reorder press,
 * the visit and the default order type. The routes that most presses lead to are preloaded once
 * the list of dishes is no longer null, and an empty list counts. The standard layout puts its
 * sections in a scrolling page, while the other one gets the same sections as functions and places
 * them itself.
 */
import { useDeferredValue } from 'react';
import { OrderTypeView } from '#/AppModules/MenuModule/Components/TopBar/OrderTypeView';
import { SAFE_AREA_CONSTRAINTS } from '#/K3VBaseModule/Constants/Constants';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { lazyScreen } from '#/K3VBaseModule/Navigation/lazyScreen';
import { usePreload } from '#/K3VBaseModule/Navigation/usePreload';
import { selectGroupOrdering } from '#/K3VBaseModule/Selectors/GroupOrderSelectors';
import { selectOrderType } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { BaseComponent } from '../../Components/BaseComponent';
import { HomePage } from '../../Components/HomePage';
import { HomeScreenBottomButtons } from '../../Components/HomeScreenBottomButtons';
import { useHomeStyle } from '../../Components/homeStyle';
import { selectFilteredRecommendation } from '../../HomeSelectors';
import { SCREEN_NAME, VIEW_ID } from '../../HomeViewIds';
import { DishesSection } from './DishesSection';
import type { HomeParts } from './HomeParts';
import { OffersSection } from './OffersSection';
import { CurrentOrderSection, PreviousOrderSection } from './OrderSections';
import { ReviewsSection } from './ReviewsSection';
import { StatusSection } from './StatusSection';
import { useDefaultOrderType } from './useDefaultOrderType';
import { useHomeVisit } from './useHomeVisit';
import { useOrderTypeControl } from './useOrderTypeControl';
import { useReOrderPress } from './useReOrderPress';

const SCREEN = SCREEN_NAME.HOME_SCREEN;

/** Where nearly every press leads. */
const NEXT_ROUTES = ['menu_screen', 'new_menu_item_detail_screen_modal'] as const;

/** The other layout, which few takeaways choose. */
const AdvancedHome = lazyScreen<HomeParts>(() => import('../AdvancedHome/CAHomeScreen'));

/**
 * The takeaway's name as the page's main heading, or the word for home as long as no name is
 * known.
 */
function Title() {
  const texts = useTexts();
  const { title } = useHomeStyle();
  const name = useAppSelector((state) => selectStoreConfigResponse(state)?.name);
  return (
    <K3VText
      screenName={SCREEN}
      id={VIEW_ID.TITLE}
      role="heading"
      aria-level={1}
      numberOfLines={1}
      style={title}
    >
      {isValidString(name) ? name : texts.HOME}
    </K3VText>
  );
}

/**
 * Shows the current order type in the header. It is disabled during a group order, as the boxes of
 * the other layout are.
 */
function OrderTypeButton({ onPress }: { readonly onPress: () => void }) {
  const orderType = useAppSelector(selectOrderType);
  const isGroupOrder = Boolean(useAppSelector(selectGroupOrdering));
  return (
    <OrderTypeView
      screenName={SCREEN}
      id={VIEW_ID.COLLECTION_DELIVERY_ICON}
      orderType={orderType}
      isBaseComponent
      isTransparent
      disabled={isGroupOrder}
      onPress={onPress}
    />
  );
}

/**
 * A component of its own, so the hook for the texts runs in its own render and both layouts can
 * use it.
 */
function MenuButton() {
  return <HomeScreenBottomButtons title={useTexts().VIEW_MENU} />;
}

/**
 * The first render gets false and draws only the status and the offers. React then renders again
 * in the background with true, which adds the orders, the dishes and the reviews. Anything needed
 * at first sight therefore belongs above the condition.
 */
function Sections() {
  // What is seen first must not wait for the rest.
  const isPainted = useDeferredValue(true, false);
  return (
    <HomePage fetchesAt="end" showsVerticalScrollIndicator={false}>
      <StatusSection />
      <OffersSection />
      {isPainted && (
        <>
          <CurrentOrderSection />
          <PreviousOrderSection />
          <DishesSection />
          <ReviewsSection />
        </>
      )}
    </HomePage>
  );
}

/** The home of a takeaway's own app. */
export default function HomeScreen() {
  const isAdvanced = useAppSelector((state) => state.appConfiguratorState.show_advance_home_screen);
  // These hooks stay above the branch on the layout: the setting can change while the home is
  // mounted, and React needs the same hooks in the same order each time.
  const orderType = useOrderTypeControl();
  const reOrder = useReOrderPress();
  useHomeVisit();
  useDefaultOrderType();
  // The dishes come last, so nothing waits for it.
  usePreload(
    NEXT_ROUTES,
    useAppSelector((state) => selectFilteredRecommendation(state) !== null),
  );

  if (isAdvanced) {
    // Each function returns an element and not the section's content, so the hooks inside a
    // section belong to that section, even when the other layout calls the function only under a
    // condition.
    const parts: HomeParts = {
      viewOfferbanners: () => <OffersSection />,
      renderCurrentOrder: () => <CurrentOrderSection />,
      takeawayCloseBanner: () => <StatusSection />,
      viewMenuButton: () => <MenuButton />,
      handleReOrderButtonClick: reOrder,
      handleOrderTypePress: orderType.choose,
    };
    // Takes the place of the whole standard layout, with its header, so the other one has to bring
    // its own frame.
    return <AdvancedHome {...parts} />;
  }
  // The menu button stands beside the sections and not among them, so it doesn't scroll away. The
  // header's button is given press, whereas the other layout is handed choose.
  return (
    <BaseComponent
      showHeader
      showLeftIcon={false}
      showZendeskChat
      showNotificationOption
      notificationCount={0}
      edges={SAFE_AREA_CONSTRAINTS.POSITION_NO_BOTTOM}
      customView={<Title />}
      actions={<OrderTypeButton onPress={orderType.press} />}
    >
      <Sections />
      <MenuButton />
    </BaseComponent>
  );
}
