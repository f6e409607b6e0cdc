/*
 * Picks a page's text from the policies in the store and requests them on focus if they are
 * missing. The text shown is state of its own, so showPage can swap it without navigating.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { logScreen } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { policyLookupAction } from '#/K3VBaseModule/AppState/StartupActions';
import { UI_STATE_TYPES } from '#/K3VBaseModule/Constants/Constants';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import {
  selectIsGuestUser,
  selectPolicyLookupResponse,
} from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { POLICY_PAGES } from './policyPages';
import { getPolicyLookupResponse } from './Utils/policyTexts';

const { PRIVACY_POLICY, GUEST_PRIVACY_POLICY } = SCREEN_OPTIONS;

/** The text of a page, which is asked for when it isn't held yet. */
export function usePolicy(routeName: string) {
  const store = useAppStore();
  const isGuest = useAppSelector(selectIsGuestUser);
  const policies = useAppSelector(selectPolicyLookupResponse)?.data;
  const hasFailed = useAppSelector(
    ({ uiState }) => uiState.policyUIState === UI_STATE_TYPES.FAILURE,
  );
  const isForGuest = isGuest && routeName === PRIVACY_POLICY.route_name;
  const ownPage = isForGuest ? GUEST_PRIVACY_POLICY.route_name : routeName;
  // A link to another policy may put that in this one's place.
  const [shownPage, showPage] = useState(ownPage);
  const { type } = POLICY_PAGES[ownPage] ?? {};

  useFocusEffect(
    useCallback(() => {
      // Coming back to the page undoes a swap made by a link.
      showPage(ownPage);
      // Read from the store, not from `policies`: as a dependency, arriving data would run this
      // effect again, log the screen twice and undo a swap.
      const isHeld = Boolean(selectPolicyLookupResponse(store.getState())?.data);
      // A page without a type, such as the cookie document, asks on each focus.
      if (!isHeld || !type) store.dispatch(policyLookupAction());
      // Looked up by routeName, because the guests' entry has no analytics screen.
      const screen = POLICY_PAGES[routeName]?.analyticsScreen;
      if (screen) logScreen(screen);
    }, [store, routeName, ownPage, type]),
  );

  const shown = POLICY_PAGES[shownPage];
  // Also empty for a policy without text; isMissing tells the two apart.
  const html = policies && shown?.type ? getPolicyLookupResponse(policies, shown.type) : '';
  return {
    html,
    titleKey: shown?.title,
    isMissing: !policies,
    hasFailed,
    retry: () => store.dispatch(policyLookupAction()),
    showPage,
  };
}
