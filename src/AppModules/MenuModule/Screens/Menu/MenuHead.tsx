/*
 * Draws what stands above the menu's items: one head for the phone's list, another for the wide
 * site, and a block of offers for the wide site. The selectors at the top turn the store's state
 * into yes-or-no answers, so a component renders again when an answer flips and not on each change
 * of the state behind it. Both heads take isUnknown, which turns their parts into loading
 * placeholders, and look, which tells how far the menu has come. In the new dine-in flow all three
 * draw nothing.
 */
import { View } from 'react-native';
import type { RootState } from '#/App/rootReducer';
import { selectIsNewDineInFlow } from '#/AppModules/DineInModule/Utils/isNewDineInFlowChecker';
import { selectSelectedEventOrderFlow } from '#/K3VBaseModule/Selectors/EventSelectors';
import { selectIsAtTable } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { selectIsMenuLoading } from '#/K3VBaseModule/Selectors/SliceSelectors';
import {
  selectIsStoreAccessible,
  selectStoreConfigResponse,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { AppCardSkeletonLoader } from '#/K3VBaseModule/UI/CustomUI/SkeletonLoaders/SkeletonLoaders';
import { isCustomerApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { isNotRestaurant } from '#/K3VBaseModule/Utils/Takeaways';
import { AdvancedDiscountBanner } from '../../Components/Header/AdvancedDiscountBanner';
import { AppDownloadBanner } from '../../Components/Header/AppDownloadBanner';
import { TakeAwayInfoBar } from '../../Components/Header/TakeAwayInfoBar';
import { selectTakeawayLogo } from '../../Components/Header/TakeAwayNameInfoComponent';
import { TakeawayMenuBackgroundImage } from '../../Components/Header/TakeawayMenuBackgroundImage';
import { TakeawayStatusBanner } from '../../Components/Header/TakeawayStatusBanner';
import { RecommendedForYouList } from '../../Components/Recommendations/RecommendedForYouList';
import { NATIVE_ID, VIEW_ID } from '../../MenuViewIds';
import { useNewMenuStyle } from '../../Styles/NewMenuStyle';
import { showAppDownloadBanner } from '../../Utils/showAppDownloadBanner';
import { menuScroll, taImageOpacity } from './menuMotion';
import { OrdersHere } from './OrdersHere';
import type { MenuLook } from './useMenuSections';

/**
 * While the menu loads, the status shows just for a store that isn't accessible; once loading is
 * over it passes in either case.
 */
const selectShowsStatus = (state: RootState): boolean =>
  !selectIsMenuLoading(state) || !selectIsStoreAccessible(state);

/**
 * Both must hold: no event order is selected, and the customer isn't at a table.
 */
const selectTakesOffers = (state: RootState): boolean =>
  !selectSelectedEventOrderFlow(state) && !selectIsAtTable(state);

/** The app of a single takeaway shows them on its home. */
const selectShowsOrders = (state: RootState): boolean =>
  !isCustomerApp() && !selectIsAtTable(state);

/**
 * Takes the whole store config, which may still be undefined, and leaves the decision to
 * showAppDownloadBanner.
 */
const selectOffersApp = (state: RootState): boolean =>
  showAppDownloadBanner(selectStoreConfigResponse(state));

interface HeadProps {
  /** Until the page's own takeaway has come, another one's may be held. */
  readonly isUnknown: boolean;
  /**
   * With isUnknown it decides what is drawn: unknown and 'loading' gives placeholders, unknown
   * with another look leaves just the background picture, and a known takeaway gets its full head
   * whatever the look.
   */
  readonly look: MenuLook;
}

/** What stands above the phone's menu and scrolls with it. */
export function MenuHead({ isUnknown, look }: HeadProps) {
  const styles = useNewMenuStyle();
  const isDineIn = useAppSelector(selectIsNewDineInFlow);
  // Just the truth of the logo matters here: without one, the discount banner gets an extra top
  // margin.
  const hasLogo = Boolean(useAppSelector(selectTakeawayLogo));
  const offersApp = useAppSelector(selectOffersApp);
  const takesOffers = useAppSelector(selectTakesOffers);
  const showsOrders = useAppSelector(selectShowsOrders);
  const showsStatus = useAppSelector(selectShowsStatus);
  // The return comes after all the hooks, so their order stays the same when the dine-in flow is
  // switched on or off while the head is mounted.
  if (isDineIn) return null;
  return (
    <>
      <TakeawayMenuBackgroundImage
        opacity={menuScroll}
        taImageOpacity={taImageOpacity}
        isLoading={isUnknown}
      />
      {(!isUnknown || look === 'loading') && <TakeAwayInfoBar isLoading={isUnknown} />}
      {(!isUnknown || look === 'loading') && (
        <View style={styles.menuHeaderContainer}>
          {isUnknown ? (
            // Most takeaways that have a site of their own have an app too.
            isCustomerApp() && isWeb() && <AppCardSkeletonLoader />
          ) : (
            <>
              {offersApp && <AppDownloadBanner />}
              {/* The takeaway's own are known before its menu. */}
              {takesOffers && (look === 'content' || look === 'loading') && (
                <AdvancedDiscountBanner
                  style={[
                    styles.AdvancedDiscountContainer,
                    !hasLogo && styles.AdvancedDiscountTopMargin,
                  ]}
                />
              )}
              {showsOrders && <OrdersHere />}
              {showsStatus && <TakeawayStatusBanner />}
            </>
          )}
          <RecommendedForYouList isUnknown={isUnknown} />
        </View>
      )}
    </>
  );
}

/** The takeaway's head on the wide site. */
export function WideHead({ isUnknown, look }: HeadProps) {
  const styles = useNewMenuStyle();
  const isDineIn = useAppSelector(selectIsNewDineInFlow);
  // The selector gives a boolean, so a new config object with the same kind of business causes no
  // render. Without a config, businessType is undefined and isNotRestaurant has to answer for
  // that.
  const isShop = useAppSelector((state) =>
    isNotRestaurant(selectStoreConfigResponse(state)?.businessType),
  );
  // The status is also held back below while isUnknown is true, because the selector may still be
  // answering for another takeaway.
  const showsStatus = useAppSelector(selectShowsStatus);
  if (isDineIn) return null;
  return (
    <>
      <TakeawayMenuBackgroundImage isLoading={isUnknown} />
      {(!isUnknown || look === 'loading') && (
        <View id={NATIVE_ID.TA_INFO_SECTION} style={styles.infoSection}>
          <K3VView
            webID={VIEW_ID.INFO_CARD}
            style={isShop ? styles.groceryInforContainer : styles.infoContainer}
          >
            <TakeAwayInfoBar isLoading={isUnknown} />
            {!isUnknown && showsStatus && <TakeawayStatusBanner />}
          </K3VView>
        </View>
      )}
    </>
  );
}

/** What the wide site shows above the items. */
export function MenuOffers() {
  const isDineIn = useAppSelector(selectIsNewDineInFlow);
  // Asked apart from isDineIn: a customer at a table outside the new dine-in flow still gets this
  // block, but without the discount banner.
  const isAtTable = useAppSelector(selectIsAtTable);
  const offersApp = useAppSelector(selectOffersApp);
  // Returning null also removes the wrapping view, so neither its id nor its row gap is left on
  // the page.
  if (isDineIn) return null;
  return (
    <View id={NATIVE_ID.MENU_LIST_TOP_SECTION} style={{ rowGap: 16 }}>
      {!isAtTable && (
        <K3VView webID={VIEW_ID.ADVANCE_DISCOUND}>
          <AdvancedDiscountBanner />
        </K3VView>
      )}
      <OrdersHere />
      <RecommendedForYouList />
      {offersApp && (
        <K3VView webID={VIEW_ID.APP_DOWNLOAD_BANNER}>
          <AppDownloadBanner />
        </K3VView>
      )}
    </View>
  );
}
