/*
 * Passes the facts that the card has already worked out to the line on distance and times and the
 * one on delivery. Nothing is calculated again here. The second line needs `facts.delivery`, and
 * may still draw nothing when that holds neither free delivery nor a charge.
 */
import type { CardView, getCardFacts, selectCardSettings } from './cardFacts';
import { DeliveryLine } from './DeliveryLine';
import { ReviewAndMilesComponent } from './ReviewAndMilesComponent';

interface CardLinesProps extends CardView {
  readonly screenName: string;
  readonly itemName: string;
  /**
   * Taken from the function itself, so a changed fact shows up here as a type error.
   */
  readonly facts: ReturnType<typeof getCardFacts>;
  readonly settings: ReturnType<typeof selectCardSettings>;
  readonly isFromOffer?: boolean;
}

/** How far away a takeaway is, how long it takes, and what its deliveries cost. */
export function CardLines({ item, facts, settings, isFromOffer, ...view }: CardLinesProps) {
  // Only these two are spread into the children; `filterByType` is passed by hand, as the line
  // calls it `selectedOrderType`.
  const named = { screenName: view.screenName, itemName: view.itemName };
  return (
    <>
      <ReviewAndMilesComponent
        {...named}
        viewType={view.viewType}
        selectedOrderType={view.filterByType}
        isOrderTypeEnabled={facts.isOrderTypeEnabled}
        isSimpleTakeawayListing={settings.isSimpleTakeawayListing}
        town={item.town}
        distanceInMiles={item.distanceInMiles}
        milesText={facts.milesText}
        show_delivery={item.show_delivery}
        show_collection={item.show_collection}
        deliveryWaitingTime={facts.deliveryWaitingTime}
        collectionWaitingTime={facts.collectionWaitingTime}
        isFromOffer={isFromOffer}
      />
      {facts.delivery && (
        <DeliveryLine
          {...named}
          delivery={facts.delivery}
          currency={facts.currencySymbol}
          isFromOffer={isFromOffer}
        />
      )}
    </>
  );
}
