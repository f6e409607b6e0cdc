/*
 * Draws the takeaway list screen and decides which face it shows: not found, loading, a shimmer
 * placeholder, or the list with its tags, order type sheet and cart bar. The route that comes in
 * is handed on to the children and to useFirstShow, which requests a list that is not there yet.
 * The switches in the store decide whether the page of all branches may be shown at all.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PageWithBar } from '#/AppModules/BasketModule/Components/ViewCart/PageWithBar';
import { ViewCartButton } from '#/AppModules/BasketModule/Components/ViewCart/ViewCartButton';
import CodePushSync from '#/AppModules/UpdateModule/CodePushSync';
import { LoadingScreen } from '#/K3VBaseModule/Navigation/LoadingScreen';
import { enableLocateUsPage } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { showCartViewInBottom } from '#/K3VBaseModule/Utils/Menus';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import NotFoundScreen from '#/Navigation/NotFound/NotFoundScreen';
import { browserPage } from '#/platform/page/browserPage';
import { SCREEN_NAME } from '../../TakeawayListConstants';
import { VIEW_ID } from '../../TakeawayListViewIds';
import { StatusBarCover } from './ListHeader';
import { ListPage, type ListPageProps } from './ListPage';
import { ListTags } from './ListTags';
import { isLocateUs } from './listRoute';
import { ListOrderTypeSheet } from './OrderTypeChoice';
import { useFirstShow } from './useFirstShow';

/** The takeaways of a place, or all branches of a franchise. */
export default function TakeawaySearchList({ navigation, route }: ListPageProps) {
  const styles = useStyles();
  const modes = useScreenModes();
  const { left, right } = useSafeAreaInsets();
  // Only the route of all branches can be off; on the other routes the first half is false and the
  // switch is not consulted.
  const isOff = useAppSelector((state) => isLocateUs(route) && !enableLocateUsPage(state));
  const hasSwitches = useAppSelector((state) => state.appConfiguratorState.server_update);
  // Read once, when the screen mounts, so a later change of the address does not swap a live list
  // for the placeholder. Outside the web the query is not read.
  const [showShimmer] = useState(() => isWeb() && browserPage.query().includes('shimmer'));
  // Must stay above the early return, since hooks have to run in the same order on each render. It
  // therefore runs while the page is still off too, and sees the switch when it comes on.
  useFirstShow(route);

  // Before the server's update a missing switch proves nothing, so the visitor sees loading and
  // not a page that was not found.
  if (isOff)
    return hasSwitches ? (
      <NotFoundScreen navigation={navigation} route={route} />
    ) : (
      <LoadingScreen />
    );
  return (
    <View style={[styles.screen, { paddingLeft: left, paddingRight: right }]}>
      <StatusBarCover route={route} />
      {showShimmer ? (
        <View id={VIEW_ID.FRANCHISE_HOME_PAGE} style={styles.screen}>
          <LoadingScreen />
        </View>
      ) : (
        <>
          <ListTags route={route} />
          <ListOrderTypeSheet />
          <PageWithBar
            bar={
              showCartViewInBottom(modes) && (
                <ViewCartButton
                  screenName={SCREEN_NAME.TAKEAWAY_LIST_SCREEN}
                  handleBasketNavigation
                />
              )
            }
          >
            <ListPage navigation={navigation} route={route} />
          </PageWithBar>
          <CodePushSync />
        </>
      )}
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: colors.white },
}));
