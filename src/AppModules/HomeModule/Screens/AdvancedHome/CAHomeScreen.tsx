import { ScrollView } from 'react-native';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VRefreshControl } from '#/K3VBaseModule/UI/CustomUI/K3VRefreshControl/K3VRefreshControl';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { BaseComponent } from '../../Components/BaseComponent';
import { useHomeStyle } from '../../Components/homeStyle';
import { SCREEN_NAME } from '../../HomeViewIds';
import type { HomeParts } from '../Home/HomeParts';
import { Greeting } from './Greeting';
import { LatestOrder } from './LatestOrder';
import { OrderTypeChoice } from './OrderTypeChoice';
import { Photos } from './Photos';
import { selectIsOpen } from './servedTypes';
import { useRefresh } from './useRefresh';

/** The other layout of a takeaway's own home: it first asks how the order is had. */
export default function CAHomeScreen({
  renderCurrentOrder,
  takeawayCloseBanner,
  viewMenuButton,
  handleReOrderButtonClick,
}: HomeParts) {
  const styles = useHomeStyle();
  const isOpen = useAppSelector(selectIsOpen);
  const isSignedIn = useAppSelector(selectHasUserLoggedIn);
  const refresh = useRefresh();
  return (
    <BaseComponent>
      {!isOpen && takeawayCloseBanner()}
      <ScrollView
        style={styles.page}
        contentContainerStyle={[styles.content, { paddingTop: 20 }]}
        refreshControl={
          // A browser brings its own.
          isWeb() ? undefined : (
            <K3VRefreshControl screenName={SCREEN_NAME.HOME_SCREEN} {...refresh} />
          )
        }
      >
        <Greeting />
        <OrderTypeChoice />
        {isSignedIn && renderCurrentOrder()}
        {isSignedIn && <LatestOrder onReOrder={handleReOrderButtonClick} />}
        <Photos />
      </ScrollView>
      {viewMenuButton()}
    </BaseComponent>
  );
}
