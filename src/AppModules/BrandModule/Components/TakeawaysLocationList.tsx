/*
 * Lists a brand's towns as links under a heading. Each entry carries its target in two forms: `to`
 * describes the route, while `action` runs `open`, which tracks the choice, starts a search for
 * the town and then navigates. The brand's slug goes into routes and tracking, and its display
 * name only into the heading.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { useAppDispatch } from '#/K3VBaseModule/Store/hooks';
import { K3VLinkButton } from '#/K3VBaseModule/UI/CustomUI/K3VLinkButton/K3VLinkButton';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { seoFriendlyUrl } from '#/K3VBaseModule/Utils/Formatting';
import { isNonEmptyString } from '#/K3VBaseModule/Utils/Guards';
import { getResponsiveFlexBasis } from '#/K3VBaseModule/Utils/ScreenModes';
import { TOP_CUISINES } from '#/Web/Seo/getSeoContentForCuisineList';
import { VIEW_ID } from '#/YumviaApp/HomeModule/YumviaHomeViewIds';
import {
  CUISINE_COLUMN_SIZE,
  useIndexStyles,
} from '#/YumviaApp/TakeawayListModule/Screens/IndexPages/indexStyles';
import { getTakeawayListByPostcodeAction } from '#/YumviaApp/TakeawayListModule/TakeawaySearchActions';
import type { BrandDetails } from '../BrandModels';

interface TakeawaysLocationListProps {
  /**
   * Entries are unknown until `isNonEmptyString` filters them, so empty strings and other types
   * are dropped before drawing. The names left must be distinct, because each one is its own React
   * key.
   */
  readonly data: readonly unknown[];
  readonly brandDetails: BrandDetails;
  /** The brand's slug. */
  readonly selectedBrand: string;
}

const LIST = SCREEN_OPTIONS.BRANDED_TAKEAWAY_LIST.route_name;

/** The towns where a brand trades, each a link to its takeaways there. */
export const TakeawaysLocationList = memo(function TakeawaysLocationList({
  data,
  brandDetails: { brand },
  selectedBrand: brandName,
}: TakeawaysLocationListProps) {
  const dispatch = useAppDispatch();
  const texts = useTexts();
  const { isWide, styles } = useIndexStyles();
  const { SIZE_2, SIZE_4 } = CUISINE_COLUMN_SIZE;
  // Worked out once per render and shared by the links, so the columns line up.
  const width = getResponsiveFlexBasis(isWide ? SIZE_4 : SIZE_2);

  // Turns the town into its address form first, and uses that one value for tracking, search and
  // route.
  function open(name: string) {
    const town = seoFriendlyUrl(name);
    trackEvent(SEGMENT_EVENTS.SELECTED_LOCATION, {
      location: town,
      brand_name: brandName,
      source: SCREEN_OPTIONS.BRAND_HOME_PAGE.route_name,
    });
    // `redirectTAList` is false because the next line does the navigation, with the brand in its
    // parameters. The search is dispatched first, so it is already under way when the list screen
    // opens.
    dispatch(getTakeawayListByPostcodeAction({ town, redirectTAList: false }));
    handleNavigation(LIST, { brandName, town });
  }

  // The heading is drawn even if the filter leaves no town. BrandHomeComponent mounts this list
  // only when the unfiltered array has entries.
  return (
    <View style={styles.locationContainerSpacing}>
      <K3VText role="heading" aria-level={2} style={styles.locationTitle}>
        {texts.formatString(texts.BRANDED_TA_LOCATIONS_TITLE, brand?.name ?? '')}
      </K3VText>
      <View style={styles.grid}>
        {data.filter(isNonEmptyString).map((town) => (
          <K3VLinkButton
            key={town}
            to={{ screen: LIST, params: { town, brandName } }}
            action={() => open(town)}
            style={[styles.locationContainer, { width }]}
          >
            <K3VText
              screenName={TOP_CUISINES}
              id={VIEW_ID.SECTION_ITEM}
              role="heading"
              aria-level={2}
              style={[styles.townText, styles.locationTxtSpacing]}
            >
              {town}
            </K3VText>
          </K3VLinkButton>
        ))}
      </View>
    </View>
  );
});
