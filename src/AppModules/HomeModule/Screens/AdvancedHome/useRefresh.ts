/*
 * Gives a pull-to-refresh its handler and its spinner flag, and starts the home's sync on each
 * pull.
 */
import { useEffect, useState } from 'react';
import { selectStoreId } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppStore } from '#/K3VBaseModule/Store/hooks';
import { dashboardSync } from '../../HomeActions';

const SPINNER_MS = 1000;

/** Fetches at once what the home shows; the spinner turns for a second. */
export function useRefresh() {
  const { dispatch, getState } = useAppStore();
  const [refreshing, setRefreshing] = useState(false);
  useEffect(() => {
    if (!refreshing) return;
    // Runs apart from the fetch, so the spinner stops on time however long the answer takes. The
    // cleanup drops the timer on unmount.
    const timer = setTimeout(() => setRefreshing(false), SPINNER_MS);
    return () => clearTimeout(timer);
  }, [refreshing]);

  function onRefresh() {
    setRefreshing(true);
    dispatch(dashboardSync(selectStoreId(getState()) ?? undefined));
  }
  return { refreshing, onRefresh };
}
