/*
 * Lists the transactions in sorted order, with a message when there are none and a spinner while
 * the store says that they are loading. The same list element goes into one of two places: a
 * ScrollView of its own in landscape, or straight into the page otherwise. In landscape the props
 * from useEndOfScroll, built on useNextTransactions, go to that ScrollView, and the figures stand
 * above the list.
 */
import { useMemo } from 'react';
import { ScrollView, View } from 'react-native';
import type { LoyaltyTransaction } from '#/AppModules/ProfileModule/ProfileModels';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectCurrencySymbol } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { Spinner } from '#/K3VBaseModule/UI/CustomUI/Spinner/Spinner';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { RenderCommonContentView } from '../../Components/RenderCommonContentView';
import { StatsDashboard } from '../../Components/StatsDashboard';
import { sortTransactions } from '../../Utils/sortTransactions';
import type { TabContentProps } from './Dashboard';
import { TrasactionComponent } from './TrasactionComponent';
import { useEndOfScroll } from './useEndOfScroll';
import { useNextTransactions } from './useNextTransactions';

interface HistoryProps extends TabContentProps {
  readonly transactions: readonly LoyaltyTransaction[];
}

/**
 * isLow halves the height from 400 to 200, which History asks for in landscape on the web.
 */
function EmptyComponent({ isLow, screenName }: { isLow: boolean; screenName: string }) {
  const styles = useStyles();
  const texts = useTexts();
  return (
    <View style={[styles.empty, isLow && styles.lowEmpty]}>
      <K3VText screenName={screenName} style={styles.emptyText}>
        {texts.NO_TRANSACTION_YET}
      </K3VText>
    </View>
  );
}

/**
 * Reads the loading flag from the store itself, so History needn't pass it on.
 */
function RenderFooter() {
  const styles = useStyles();
  const isLoading = useAppSelector(({ profileState }) => profileState.loyaltyTransactionLoader);
  return isLoading ? <Spinner size="small" style={styles.footer} /> : null;
}

/** How the points came and went. On a phone the page scrolls it, and asks for what follows. */
export function History({ transactions, isLandscapeDevice, points, screenName }: HistoryProps) {
  const texts = useTexts();
  const currency = useAppSelector(selectCurrencySymbol);
  // Sorted again when the array itself is replaced, so a change made inside the same array would
  // go unseen.
  const rows = useMemo(() => sortTransactions(transactions), [transactions]);
  // The hooks run in both layouts, as React requires, though their result is used here in
  // landscape alone.
  const end = useEndOfScroll(useNextTransactions());
  const list = (
    <>
      {rows.length === 0 && (
        <EmptyComponent isLow={isLandscapeDevice && isWeb()} screenName={screenName} />
      )}
      {rows.map((item, place) => (
        <TrasactionComponent key={place} item={item} currency={currency} screenName={screenName} />
      ))}
      <RenderFooter />
    </>
  );
  // On the web tabIndex makes the inner list reachable by keyboard, and on Android
  // nestedScrollEnabled lets it scroll inside another scrolling view.
  return (
    <K3VView screenName={screenName}>
      {isLandscapeDevice && <StatsDashboard points={points} screenName={screenName} />}
      <RenderCommonContentView
        isInnerScrollView
        title={texts.RECENT_TRANSACTION}
        isLandscapeDevice={isLandscapeDevice}
      >
        {isLandscapeDevice ? (
          <ScrollView
            {...end}
            nestedScrollEnabled
            tabIndex={0}
            aria-label={texts.RECENT_TRANSACTION}
          >
            {list}
          </ScrollView>
        ) : (
          list
        )}
      </RenderCommonContentView>
    </K3VView>
  );
}

const useStyles = makeStyles((colors) => ({
  empty: { height: 400, alignItems: 'center', justifyContent: 'center' },
  lowEmpty: { height: 200 },
  emptyText: { ...typography('MEDIUM', 16), color: colors.textMain },
  footer: { paddingVertical: 16 },
}));
