/*
 * Gives the home its scrolling page and its pull to refresh. A pull turns the spinner for a fixed
 * time and dispatches one dashboardSync, at the start or at the end of that time as the layout
 * chooses. The spinner is not tied to the answer, so it may stop before the data has come.
 */
import { useState } from 'react';
import { ScrollView, type ScrollViewProps } from 'react-native';
import { selectStoreId } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { K3VRefreshControl } from '#/K3VBaseModule/UI/CustomUI/K3VRefreshControl/K3VRefreshControl';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { useTimer } from '#/K3VBaseModule/Utils/useTimer';
import { dashboardSync } from '../HomeActions';
import { SCREEN_NAME } from '../HomeViewIds';
import { useHomeStyle } from './homeStyle';

interface HomePageProps extends ScrollViewProps {
  /** A pull fetches what the home shows as the spinner begins to turn, or once it has turned. */
  readonly fetchesAt: 'start' | 'end';
}

const SPINNER_MS = 1000;

function usePullToRefresh(fetchesAt: HomePageProps['fetchesAt']) {
  const { dispatch, getState } = useAppStore();
  const [refreshing, setRefreshing] = useState(false);
  const spinner = useTimer();
  // The store id is read when the fetch is sent, not when the page is drawn, so a fetch at the end
  // uses the takeaway that is open by then.
  const fetchAll = () => dispatch(dashboardSync(selectStoreId(getState())));

  function onRefresh() {
    setRefreshing(true);
    if (fetchesAt === 'start') fetchAll();
    spinner.start(SPINNER_MS, () => {
      // Runs after SPINNER_MS in both modes; with 'start' the fetch has already gone out and only
      // the spinner is left to stop.
      setRefreshing(false);
      if (fetchesAt === 'end') fetchAll();
    });
  }
  return { refreshing, onRefresh };
}

/** What scrolls in both layouts of a takeaway's home. */
export function HomePage({ fetchesAt, contentContainerStyle, ...page }: HomePageProps) {
  const styles = useHomeStyle();
  const refresh = usePullToRefresh(fetchesAt);
  // The caller's remaining props are spread last and so replace a style or refreshControl set
  // here. The contentContainerStyle is taken out beforehand, so that it adds to the page's own
  // padding and gap rather than replacing them.
  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={[styles.content, contentContainerStyle]}
      refreshControl={
        // A browser brings its own.
        isWeb() ? undefined : (
          <K3VRefreshControl screenName={SCREEN_NAME.HOME_SCREEN} {...refresh} />
        )
      }
      {...page}
    />
  );
}
