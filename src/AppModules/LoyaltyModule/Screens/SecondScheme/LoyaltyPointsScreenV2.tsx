/*
 * Dispatches a load of the loyalty points each time the screen gains focus and draws whatever the
 * store then holds. The body picks one of three views in a fixed order: the loader, the failure
 * view, then the page itself. The page turns the stored scheme into counts once and hands them to
 * the phone banner and the tab content. The active tab is state of the body, shared by the tab bar
 * and the content below it. On a phone the outer scroll view also drives the paging of the
 * history.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useMemo, useState } from 'react';
import { ScrollView, View } from 'react-native';
import type { RootState } from '#/App/rootReducer';
import { AccountWrapper } from '#/AppModules/ProfileModule/Components/AccountWrapper';
import { fetchLoyaltyPointsAction } from '#/AppModules/ProfileModule/ProfileActions';
import { selectLoyaltyData } from '#/AppModules/ProfileModule/ProfileSelectors';
import { selectLoyaltyMember } from '#/AppModules/ProfileModule/Utils/selectLoyaltyMember';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectCurrencySymbol } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { FailedView } from '#/K3VBaseModule/UI/CustomUI/Screen/FailedView';
import { Spinner } from '#/K3VBaseModule/UI/CustomUI/Spinner/Spinner';
import { column } from '#/K3VBaseModule/UI/Theme/column';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { ConfigAccordion } from '../../Components/ConfigAccordion';
import { LOYALTY_STATUS, type LoyaltyTab, OPTIONS, SCREEN_NAME } from '../../LoyaltyConstants';
import { countPoints } from '../../Utils/tierRules';
import { Header } from './Header';
import { MobileStatsBanner } from './MobileStatsBanner';
import { Tab } from './Tab';
import { TabContent } from './TabContent';
import { useEndOfScroll } from './useEndOfScroll';
import { useNextTransactions } from './useNextTransactions';

/**
 * The order of the values in OPTIONS is the order of the tabs on screen.
 */
const TABS = Object.values(OPTIONS);

/**
 * An empty text leaves the spinner alone, without a blank line under it.
 */
function Loading({ text }: { readonly text: string }) {
  const styles = useStyles();
  const { red } = useColors();
  return (
    <View style={styles.loading}>
      <Spinner size="large" color={red} />
      {text ? <K3VText style={styles.loadingText}>{text}</K3VText> : null}
    </View>
  );
}

/**
 * Answers with a plain boolean, so the component renders again only when the answer flips. Without
 * a customer_id nothing is known of the member, and missing data then doesn't count as a failure.
 */
const selectIsEmptyHanded = (state: RootState) =>
  !selectLoyaltyData(state).points &&
  !state.profileState.loyaltyTransactions &&
  Boolean(selectLoyaltyMember(state)?.customer_id);

/** A member of whom nothing came has no zero points: the load has failed. */
function useHasFailed(isLoading: boolean) {
  // Before the first load the store is just as empty as after a failed one. This flag tells the
  // two apart, so the failure view doesn't flash up on opening.
  const [hasAsked, setHasAsked] = useState(false);
  // Setting state while rendering makes React render again at once; the hasAsked check stops that
  // from looping.
  if (isLoading && !hasAsked) setHasAsked(true);
  // The selector hook must stay first in this chain: behind a false operand it would be skipped,
  // and the order of hooks would change between renders.
  return useAppSelector(selectIsEmptyHanded) && hasAsked && !isLoading;
}

function Body({ onRetry }: { readonly onRetry: () => void }) {
  const styles = useStyles();
  const isWide = useIsWide();
  // Kept here, above the early returns, so the chosen tab survives a reload that swaps the page
  // for the spinner.
  const [activeTab, setActiveTab] = useState<LoyaltyTab>(OPTIONS.DASHBOARD);
  const loader = useAppSelector(({ basketState }) => basketState.loyaltyMigrationLoaderObj);
  const { points: scheme } = useAppSelector(selectLoyaltyData);
  // The same scheme gives the same object, which lets the memoized banner skip renders.
  const points = useMemo(() => countPoints(scheme), [scheme]);
  // Only a status other than ENABLED together with a valid message turns the scheme off; with no
  // message it counts as available.
  const isAvailable = useAppSelector(({ basketState: { loyaltyPointDetails: details } }) =>
    Boolean(details.status === LOYALTY_STATUS.ENABLED || !isValidString(details.message)),
  );
  const currency = useAppSelector(selectCurrencySymbol);
  const askForMore = useNextTransactions();
  // A wide history scrolls by itself.
  const end = useEndOfScroll(() => {
    // The end of the dashboard or the rewards must not load history pages, hence the check of the
    // tab.
    if (!isWide && isAvailable && activeTab === OPTIONS.HISTORY) askForMore();
  });

  // The loader is either false or an object, so false is ruled out before its state is read. The
  // hook stands above the returns because it has to run on each render.
  const hasFailed = useHasFailed(loader !== false && loader.state);

  if (loader !== false && loader.state) return <Loading text={loader.loadingText} />;
  if (hasFailed) return <FailedView onRetry={onRetry} />;
  const tabs = { options: TABS, activeTab, onTabPress: setActiveTab };
  return (
    <ScrollView
      {...setTestId(SCREEN_NAME.LOYALTY_POINTS)}
      {...end}
      style={styles.page}
      contentContainerStyle={isWide ? styles.wideContent : styles.phoneContent}
    >
      {isWide ? (
        <Header {...tabs} screenName={SCREEN_NAME.LOYALTY_HEADER} />
      ) : (
        <>
          <MobileStatsBanner points={points} screenName={SCREEN_NAME.LOYALTY_MOBILE_STATE_BANNER} />
          <View style={styles.column}>
            {isAvailable && scheme && (
              <ConfigAccordion additionalPointsData={scheme} currency={currency} />
            )}
            <View style={styles.tabs}>
              <Tab {...tabs} screenName={SCREEN_NAME.LOYALTY_POINTS} />
            </View>
          </View>
        </>
      )}
      <View style={!isWide && styles.column}>
        <TabContent
          activeTab={activeTab}
          points={points}
          isLandscapeDevice={isWide}
          isAvailable={isAvailable}
        />
      </View>
    </ScrollView>
  );
}

/** The newer scheme: points, levels, rewards and the points' history. */
export function LoyaltyPointsScreenV2() {
  const dispatch = useAppDispatch();
  // useFocusEffect runs again whenever its callback changes, so a new function on each render
  // would dispatch on each render. The void keeps the dispatch's result from being taken for a
  // cleanup function.
  const load = useCallback(() => void dispatch(fetchLoyaltyPointsAction()), [dispatch]);
  useFocusEffect(load);
  return (
    <AccountWrapper screenName={SCREEN_OPTIONS.LOYALTY_POINTS.route_name}>
      <Body onRetry={load} />
    </AccountWrapper>
  );
}

const useStyles = makeStyles((colors) => ({
  page: { flex: 1, backgroundColor: colors.grey },
  phoneContent: { paddingBottom: 32 },
  wideContent: { padding: 24, paddingBottom: 40 },
  column: { ...column, paddingHorizontal: 16 },
  tabs: { alignItems: 'center', marginTop: 16 },
  loading: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    padding: 24,
    backgroundColor: colors.grey,
  },
  loadingText: { ...typography('MEDIUM', 16), color: colors.textMain, textAlign: 'center' },
}));
