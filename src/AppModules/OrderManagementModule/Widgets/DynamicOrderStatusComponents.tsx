import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { lateWidget } from '#/K3VBaseModule/UI/lateWidget';
import { isSameString } from '#/K3VBaseModule/Utils/Guards';
import { DynamicImageComponent } from '#/YumviaApp/HomeModule/Components/DynamicImageComponent';
import { OrderTrackingWidget } from '../Components/OrderTracking/OrderTrackingWidget';
import { getOrderTrackingConfiguration } from '../OrderManagementSelectors';
import { checkPlatform, type OrderScreen } from '../Utils/orderScreenProps';
import { CustomerExperience } from './Experience/CustomerExperience';
import { OrderExperience } from './Experience/OrderExperience';
import { OrderStatusAnimation } from './FirstMinute/OrderStatusAnimation';
import { LiveTrackingMap } from './LiveMap/LiveTrackingMap';
import { CouponPromotion } from './Offers/CouponPromotion';
import { ReceiveOffers } from './Offers/ReceiveOffers';
import { ItemSubstitutedInfoWidget } from './Substitution/ItemSubstitutedInfoWidget';
import { MapTracker } from './TakeawayMap/MapTracker';
import { DriverPinComponent } from './Texts/DriverPinComponent';
import { JoinBetaTextView } from './Texts/JoinBetaTextView';
import { TextView } from './Texts/TextView';
import { type DrawWidget, widget } from './widget';

/** What the server's list may name. */
const WIDGETS: ReadonlyMap<string, DrawWidget> = new Map([
  widget('OrderTrackingWidget', OrderTrackingWidget),
  widget('OrderStatusAnimation', OrderStatusAnimation),
  widget('CustomerExperience', CustomerExperience),
  widget('OrderExperience', OrderExperience),
  widget('CouponPromotion', CouponPromotion),
  widget('ReceiveOffers', ReceiveOffers),
  // What stands below a map would jump if its frame came late.
  widget('LiveTrackingMap', LiveTrackingMap),
  widget('MapTracker', MapTracker),
  widget('DriverPinComponent', DriverPinComponent),
  widget('ViewComponent', TextView),
  widget('JoinBetaView', JoinBetaTextView),
  widget('ItemSubstitutedInfoWidget', ItemSubstitutedInfoWidget),
  widget('ImageComponent', ({ imageUrl, ...props }) =>
    imageUrl ? <DynamicImageComponent {...props} imageUrl={imageUrl} /> : null,
  ),
  widget(
    'FootballBanner',
    lateWidget(async () => (await import('./ScoreGame/FootballBanner')).FootballBanner),
  ),
]);

/** The widgets of an order under way, in the order of the server's list. */
export function DynamicOrderStatusComponents(screen: OrderScreen) {
  const list = useAppSelector(getOrderTrackingConfiguration);
  return list.map((entry, position) => {
    const isEnabled = isSameString(entry.status, Constants.ENABLED);
    return isEnabled && checkPlatform(entry.platform)
      ? WIDGETS.get(entry.component)?.(screen, entry, position)
      : null;
  });
}
