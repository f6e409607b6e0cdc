/*
 * Loads the customer's loyalty transactions into the store and shows the balance, a notice strip
 * and the list of orders. On focus, load dispatches the request and decideOnStrip chooses whether
 * the strip appears; refreshing the list repeats both. The transactions come back through the
 * store as record, which feeds the balance, the empty message and PointList. Only the visibility
 * of the strip is local state.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { AccountWrapper } from '#/AppModules/ProfileModule/Components/AccountWrapper';
import { getLoyaltyTransactions } from '#/AppModules/ProfileModule/ProfileActions';
import type { LoyaltyTransactionsPage } from '#/AppModules/ProfileModule/ProfileModels';
import { logScreen } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectCurrencySymbol } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { K3VPaginatedFlatList } from '#/K3VBaseModule/UI/CustomUI/K3VPaginatedFlatList/K3VPaginatedFlatList';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { legibleOn } from '#/K3VBaseModule/UI/Theme/colorMath';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isDisplayBanner } from '#/K3VBaseModule/Utils/Savings';
import { MetaTagsWeb } from '#/Web/Seo/MetaTagsWeb';
import { getCurrentLoyaltyPoints } from '../../Utils/loyaltyRules';
import { LoyaltyBannerView } from './LoyaltyBannerView';
import { LoyaltyPointListItem } from './LoyaltyPointListItem';
import { SCREEN_NAME, SCREEN_VIEW_ID } from './LoyaltyViewIds';

const SCREEN = SCREEN_NAME.LOYALTY_SCREEN;
const ROUTE = SCREEN_OPTIONS.LOYALTY_POINTS.route_name;

/** Why points can't be used at the moment. */
function StatusStrip({ message }: { readonly message: string | null | undefined }) {
  const styles = useStyles();
  const { height } = useWindowDimensions();
  // A tenth of the window's height is the least, 80 in a window of 800, and a longer message can
  // make the strip taller.
  return (
    <View style={[styles.strip, { minHeight: height / 10 }]}>
      <K3VText
        screenName={SCREEN}
        id={SCREEN_VIEW_ID.DISABLE_LOYALTY_POINTS_MESSAGE_BANNER_TEXT}
        style={styles.stripText}
      >
        {message}
      </K3VText>
    </View>
  );
}

interface PointListProps {
  /**
   * The whole page of transactions and not just its list, since the rows also need its category
   * names.
   */
  readonly record: LoyaltyTransactionsPage;
  readonly onRefresh: () => void;
}

/**
 * The labels sit outside the list, so they stay in place while the rows scroll. The stripes come
 * from the index: row 0 is white, row 1 grey.
 */
function PointList({ record, onRefresh }: PointListProps) {
  const styles = useStyles();
  const texts = useTexts();
  const { white, grey } = useColors();
  const currency = useAppSelector(selectCurrencySymbol);
  return (
    <>
      <View style={styles.labels}>
        {[texts.ORDER_DATE, texts.ORDER_AMOUNT, texts.POINTS_GAINED].map((label) => (
          <K3VText key={label} style={styles.label}>
            {label}
          </K3VText>
        ))}
      </View>
      <K3VView screenName={SCREEN} id={SCREEN_VIEW_ID.POINT_LIST} style={styles.fill}>
        <K3VPaginatedFlatList
          screenName={SCREEN}
          data={record.transactions}
          showsVerticalScrollIndicator={false}
          onRefresh={onRefresh}
          renderItem={({ item, index }) => (
            <LoyaltyPointListItem
              item={item}
              index={index}
              backgroundViewColor={index % 2 ? grey : white}
              currency={currency}
              loyaltyPoints={record}
            />
          )}
        />
      </K3VView>
    </>
  );
}

/** The older scheme of a takeaway's own app: the balance, and what each order earned. */
export function LoyaltyPointsScreen() {
  const styles = useStyles();
  const texts = useTexts();
  // getState reads the store at the moment of a call without subscribing the component, unlike the
  // selectors below.
  const { dispatch, getState } = useAppStore();
  const record = useAppSelector(({ profileState }) => profileState.loyaltyTransactions);
  const message = useAppSelector(
    (state) => selectStoreConfigResponse(state)?.loyalty_status_message,
  );
  const [bannerVisible, setBannerVisible] = useState(false);

  // The empty dependency list logs the visit on mount, not on every return of the focus.
  useEffect(() => logScreen(ANALYTICS_SCREENS.LOYALTY_POINTS), []);

  // void drops what dispatch returns, because a focus effect may return nothing but a cleanup
  // function. useCallback keeps the function stable; a new one on each render would make
  // useFocusEffect load again each time.
  const load = useCallback(() => void dispatch(getLoyaltyTransactions(true)), [dispatch]);
  // Opened by its address, the page may be there before the takeaway is.
  const hasTakeaway = useAppSelector((state) => Boolean(selectStoreConfigResponse(state)));
  // Its identity changes when hasTakeaway does, so useFocusEffect runs it again if the store's
  // configuration arrives while the screen has the focus.
  const decideOnStrip = useCallback(() => {
    // Leaves the strip as it was until there is a configuration to judge by.
    if (!hasTakeaway) return;
    const state = getState();
    setBannerVisible(
      isDisplayBanner(
        selectStoreConfigResponse(state)?.loyalty_status_message,
        state.profileState.loyaltyTransactions,
      ),
    );
  }, [hasTakeaway, getState]);
  useFocusEffect(load);
  useFocusEffect(decideOnStrip);

  function refresh() {
    load();
    decideOnStrip();
  }

  // Undefined means that there is no list of transactions yet, so neither the message nor the list
  // appears; 0 shows the message, and a larger count the list. The ternary below ends in null
  // because a bare 0 inside a View is an error in React Native.
  const count = record?.transactions?.length;
  return (
    <AccountWrapper screenName={ROUTE}>
      <MetaTagsWeb page={ROUTE} />
      <View style={styles.page}>
        {bannerVisible && <StatusStrip message={message} />}
        <LoyaltyBannerView value={getCurrentLoyaltyPoints(record)} />
        {count === 0 && (
          <View style={styles.empty}>
            <K3VText
              screenName={SCREEN}
              id={SCREEN_VIEW_ID.ZERO_POINTS_INFO_MESSAGE_TEXT}
              style={styles.emptyText}
            >
              {texts.ZERO_POINTS_INFO_MESSAGE}
            </K3VText>
          </View>
        )}
        {record && count ? <PointList record={record} onRefresh={refresh} /> : null}
      </View>
    </AccountWrapper>
  );
}

/**
 * The strip's white text stands on lightGrey passed through legibleOn, so a new text colour has to
 * be given to that call too.
 */
const useStyles = makeStyles((colors) => ({
  fill: { flex: 1 },
  page: { flex: 1, backgroundColor: colors.white },
  strip: {
    alignItems: 'center',
    justifyContent: 'center',
    padding: 12,
    backgroundColor: legibleOn(colors.defaultWhite, colors.lightGrey),
  },
  stripText: { ...typography('MEDIUM', 15), color: colors.defaultWhite, textAlign: 'center' },
  labels: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: colors.greyDark,
  },
  label: {
    flex: 1,
    paddingHorizontal: 4,
    ...typography('SEMI_BOLD', 13),
    color: colors.textMain,
    textAlign: 'center',
  },
  empty: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 24,
    backgroundColor: colors.white,
  },
  emptyText: { ...typography('REGULAR', 16, 24), color: colors.textMain, textAlign: 'center' },
}));
