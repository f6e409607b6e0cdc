/*
 * Turns the route into a look by way of `useRouteTakeaway` and draws one view for each look. The
 * same look feeds the navigator's header, so title, call icon and body change together and the
 * header can't name a takeaway that the body doesn't show yet.
 */
import { useEffect, useLayoutEffect } from 'react';
import { logScreen } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { setBackActionAsMenuScreen } from '#/K3VBaseModule/Navigation/NavigationService';
import type { ParamsOf } from '#/K3VBaseModule/Navigation/RouteTypes';
import type { ScreenNavigation, ScreenRoute } from '#/K3VBaseModule/Navigation/ScreenProps';
import {
  selectStoreConfigResponse,
  selectTakeawayName,
} from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector, useAppStore } from '#/K3VBaseModule/Store/hooks';
import { FailedView } from '#/K3VBaseModule/UI/CustomUI/Screen/FailedView';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import NotFoundScreen from '#/Navigation/NotFound/NotFoundScreen';
import { type TakeawayLook, useRouteTakeaway } from '../useRouteTakeaway';
import { CallIcon } from './CallIcon';
import { TakeawayBody } from './TakeawayBody';
import { TakeawaySkeleton } from './TakeawaySkeleton';

interface TakeAwayDetailProps {
  readonly navigation: ScreenNavigation;
  /** A takeaway's own app shows the page as its contact page too. */
  readonly route: Omit<ScreenRoute, 'params'> & {
    readonly params?: Partial<ParamsOf<'takeaway_details'>>;
  };
}

function useDetailsHeader({ navigation, route }: TakeAwayDetailProps, look: TakeawayLook) {
  const { getState } = useAppStore();
  const { ABOUT_US } = useTexts();
  const isWide = useIsWide();
  // Native apps have the call icon at any width, the web only in a wide window.
  const hasCall = !isWeb() || isWide;
  const name = useAppSelector(selectTakeawayName);
  const isFound = look === 'found';
  // The name in the state may still be that of the takeaway before, so it counts only once the
  // look is 'found'. A missing name falls back to the general title too.
  const headerTitle = (isFound && name) || ABOUT_US;
  // A layout effect sets the options before the frame is painted, so no old title flashes up.
  useLayoutEffect(() => {
    navigation.setOptions({
      headerTitle,
      headerRight: () => (hasCall && isFound ? <CallIcon /> : null),
      hideElevation: true,
      // The state is read at the press, not at the render. The list and the id thus stay out of
      // the dependencies, and changes to them don't set the options anew.
      onBackPress() {
        const state = getState();
        const storeId = selectStoreConfigResponse(state)?.id;
        const { takeawayList } = state.takeawayListReducer;
        setBackActionAsMenuScreen(navigation, storeId, route, takeawayList);
      },
    });
  }, [navigation, route, headerTitle, hasCall, isFound, getState]);
}

/** The information page of one takeaway. */
export default function TakeAwayDetail({ navigation, route }: TakeAwayDetailProps) {
  const { look, isAsked, retry } = useRouteTakeaway(route);
  useDetailsHeader({ navigation, route }, look);
  // Logged once for each mount; a new route on the mounted screen isn't logged again.
  useEffect(() => logScreen(ANALYTICS_SCREENS.TAKEAWAY_DETAILS), []);
  // 'missing' stems from the failure state, whereas 'failed' means that loading is over without
  // that state and yet no takeaway is held. Only the latter offers a retry.
  switch (look) {
    case 'opening':
      return null;
    case 'loading':
      return <TakeawaySkeleton />;
    case 'missing':
      return <NotFoundScreen isFromMenuScreen navigation={navigation} route={route} />;
    case 'failed':
      return <FailedView onRetry={retry} />;
    case 'found':
      return <TakeawayBody isWhole={isAsked} />;
  }
}
