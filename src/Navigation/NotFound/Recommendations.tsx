/*
 * Shows a carousel of takeaways and opens the menu of the one pressed. A press dispatches the
 * opening, reports the takeaway to analytics and then resets the stored menu response, in that
 * order. The list is drawn as given; the not-found page leaves this component out when the list is
 * empty.
 */
import { resetMenuResponseAction } from '#/AppModules/MenuModule/MenuActions';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppDispatch } from '#/K3VBaseModule/Store/hooks';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { getTakeAwayListColumns, isLandscapeMode } from '#/K3VBaseModule/Utils/ScreenModes';
import type { TakeawayListProps } from '#/YumviaApp/TakeawayListModule/Components/Card/TakeawayList';
import { RenderCarouselList } from '#/YumviaApp/TakeawayListModule/Components/Carousel/RenderCarouselList';
import { openMenuPage } from '#/YumviaApp/TakeawayListModule/TakeawayListActions';
import { FILTER_TAKEAWAY_CONSTANTS } from '#/YumviaApp/TakeawayListModule/TakeawayListConstants';
import type { TakeawayListItem } from '#/YumviaApp/TakeawayListModule/TakeawayListModels';

/**
 * Serves both as the carousel's titleValue and as the source handed to openMenuPage, so the two
 * stay equal.
 */
const SOURCE = FILTER_TAKEAWAY_CONSTANTS.ORDER_HISTORY_STORE_RECOMMNEDATION;

interface RecommendationsProps {
  readonly screenName: string;
  readonly takeaways: readonly TakeawayListItem[];
}

/** Takeaways to try, for who has ended up nowhere. */
export function Recommendations({ screenName, takeaways }: RecommendationsProps) {
  const texts = useTexts();
  const dispatch = useAppDispatch();
  const modes = useScreenModes();

  // The position counts from 0 and is reported from 1: the third card arrives as 2 and is sent as
  // 3. A missing position is reported as 1.
  const onCLickNearByTA: TakeawayListProps['handlePersistLogic'] = (takeaway, _, position = 0) => {
    dispatch(openMenuPage(takeaway, null, SOURCE));
    trackEvent(SEGMENT_EVENTS.ON_CLICK_ORDER_HISTORY_STORE_RECOMMNEDATION, {
      name: takeaway.name,
      ID: takeaway.id,
      position: position + 1,
    });
    dispatch(resetMenuResponseAction());
  };
  // The arrows need a landscape layout and more than three takeaways, so four show them and three
  // don't.
  return (
    <RenderCarouselList
      screenName={screenName}
      title={texts.NOT_FOUND_TA_CARUOSEL_TITLE.toUpperCase()}
      titleValue={SOURCE}
      dataList={takeaways}
      numColumns={getTakeAwayListColumns(modes)}
      showNavArrows={isLandscapeMode(modes) && takeaways.length > 3}
      showCustomActionButton={false}
      customContainerStyle={{ maxWidth: 1200, alignSelf: 'center' }}
      handlePersistLogic={onCLickNearByTA}
    />
  );
}
