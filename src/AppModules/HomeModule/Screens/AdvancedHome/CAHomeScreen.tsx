/*
 * Stacks the page between a banner, shown only while nothing is served, and the menu button. The
 * sections that the home can already draw arrive as render functions and are called in place; the
 * greeting, the choice of order type, the latest order and the photos read the store themselves.
 */
import { SAFE_AREA_CONSTRAINTS } from '#/K3VBaseModule/Constants/Constants';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { BaseComponent } from '../../Components/BaseComponent';
import { HomePage } from '../../Components/HomePage';
import type { HomeParts } from '../Home/HomeParts';
import { Greeting } from './Greeting';
import { LatestOrder } from './LatestOrder';
import { OrderTypeChoice } from './OrderTypeChoice';
import { Photos } from './Photos';
import { selectIsOpen } from './servedTypes';

/** The other layout of a takeaway's own home: it first asks how the order is had. */
export default function CAHomeScreen({
  renderCurrentOrder,
  takeawayCloseBanner,
  viewMenuButton,
  handleReOrderButtonClick,
}: HomeParts) {
  // True when either type is served: with delivery closed and collection open, no banner is drawn.
  const isOpen = useAppSelector(selectIsOpen);
  // Both order sections hang on this, so they leave the page on logout.
  const isSignedIn = useAppSelector(selectHasUserLoggedIn);
  return (
    // The tabs below keep the bottom clear.
    <BaseComponent edges={SAFE_AREA_CONSTRAINTS.POSITION_NO_BOTTOM}>
      {!isOpen && takeawayCloseBanner()}
      <HomePage fetchesAt="start" contentContainerStyle={{ paddingTop: 20 }}>
        <Greeting />
        <OrderTypeChoice />
        {isSignedIn && renderCurrentOrder()}
        {isSignedIn && <LatestOrder onReOrder={handleReOrderButtonClick} />}
        <Photos />
      </HomePage>
      {viewMenuButton()}
    </BaseComponent>
  );
}
