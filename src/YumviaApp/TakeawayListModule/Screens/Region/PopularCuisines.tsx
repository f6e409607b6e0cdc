/*
 * Draws a grid of links to the cuisines found among a town's takeaways, or nothing when there are
 * none. getPopularCuisines picks the names from the takeaways passed in, while the pictures come
 * from the store's cuisinesArray and are matched by name. Each cell has both a link target and a
 * press handler, and one helper builds the route parameters for both, so they lead to the same
 * list. A press navigates, then tracks the choice, then asks the store for the list of that
 * cuisine.
 */
import { View } from 'react-native';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { Missing } from '#/K3VBaseModule/Network/ServerModels';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VImage } from '#/K3VBaseModule/UI/CustomUI/K3VImage/K3VImage';
import { K3VLinkButton } from '#/K3VBaseModule/UI/CustomUI/K3VLinkButton/K3VLinkButton';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { seoFriendlyUrl } from '#/K3VBaseModule/Utils/Formatting';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { getCuisinesListBasedOnLocation } from '../../TakeawayListActions';
import type { TakeawayListItem } from '../../TakeawayListModels';
import { getPopularCuisines } from '../../Utils/sections';
import { SectionHeading } from './SectionHeading';

interface PopularCuisinesProps {
  /**
   * May be missing: it goes to getPopularCuisines as it is, with no check in this component.
   */
  readonly takeaways: readonly TakeawayListItem[] | Missing;
  readonly town: string;
}

const CUISINE_LIST = SCREEN_OPTIONS.CUISINE_BASED_TA_LIST_SCREEN.route_name;

/** The cuisines that most of a town's takeaways cook, each a link to its list. */
export function PopularCuisines({ takeaways, town }: PopularCuisinesProps) {
  const dispatch = useAppDispatch();
  const styles = useStyles();
  const texts = useTexts();
  // Only a small window of a browser gets cells of 50%, two to a row. A small screen in the native
  // app keeps 20%, five to a row.
  const isNarrow = useScreenModes().isSmallScreenMode && isWeb();
  const cuisines = useAppSelector((state) => state.takeawayListReducer.cuisinesArray);
  const popular = getPopularCuisines(takeaways);
  // The route takes the town and the cuisine in their URL form, whereas the event gets both as
  // they are displayed.
  const paramsOf = (name: string) => ({
    town: seoFriendlyUrl(town),
    selectedCuisines: seoFriendlyUrl(name),
  });

  function handleCuisine(name: string) {
    handleNavigation(CUISINE_LIST, paramsOf(name));
    trackEvent(SEGMENT_EVENTS.POPULAR_CUISINE_SELECTION, { town, selectedCuisines: name });
    // The town goes in by its URL form but the cuisine by its plain name, unlike in the route's
    // parameters, where both are in URL form.
    dispatch(getCuisinesListBasedOnLocation(seoFriendlyUrl(town), name));
  }

  // Must stay below the hooks: React needs the same hooks to run in the same order on every
  // render, also when nothing is drawn.
  if (popular.length === 0) return null;
  return (
    <View style={styles.section}>
      <SectionHeading
        icon={FONT_ICON.SPARKLE}
        title={texts.formatString(texts.POPULAR_CUISINES_NEAR_ME, town)}
      />
      <View style={styles.grid}>
        {popular.map(([name]) => (
          <K3VLinkButton
            key={name}
            to={{ screen: CUISINE_LIST, params: paramsOf(name) }}
            action={() => handleCuisine(name)}
            style={[styles.cell, { width: isNarrow ? '50%' : '20%' }]}
          >
            <K3VImage
              source={cuisines?.find((cuisine) => cuisine.name === name)?.image_url}
              loading="lazy"
              style={styles.picture}
            />
            <K3VText role="heading" aria-level={3} style={styles.name}>
              {name}
            </K3VText>
          </K3VLinkButton>
        ))}
      </View>
    </View>
  );
}

/**
 * The picture's radius of 35 is half its width of 70, which makes it almost a circle. Its
 * background colour fills that shape while there is no image to draw.
 */
const useStyles = makeStyles((colors) => ({
  section: { paddingHorizontal: 8 },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { alignItems: 'center', gap: 8, paddingVertical: 12, borderRadius: 12 },
  picture: { width: 70, height: 65, borderRadius: 35, backgroundColor: colors.smoothDark },
  name: { ...typography('SEMI_BOLD', 15), textAlign: 'center', textTransform: 'capitalize' },
}));
