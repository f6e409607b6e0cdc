/*
 * Draws the hero of a brand page: a banner behind a white panel with logo, title and subtitle, and
 * in the UK a postcode field. A submitted postcode goes through `search`, which tracks it, closes
 * the keyboard, starts a takeaway search limited to the brand and then raises the button's loading
 * flag. The country comes from the store; the texts arrive ready formatted from the caller.
 */
import { Keyboard, StyleSheet, View } from 'react-native';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { selectCountryId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VFastImage } from '#/K3VBaseModule/UI/CustomUI/K3VFastImage/K3VFastImage';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeResponsiveStyles } from '#/K3VBaseModule/UI/Theme/ResponsiveStyles';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isUKApp } from '#/K3VBaseModule/Utils/CountryFields';
import { PostcodeSearch } from '#/YumviaApp/TakeawayListModule/Components/LocationSearch/PostcodeSearch';
import { handleFindTakeawayBtnLoading } from '#/YumviaApp/TakeawayListModule/TakeawayListActions';
import { VIEW_ID } from '#/YumviaApp/TakeawayListModule/TakeawayListViewIds';
import { getTakeawayListAction } from '#/YumviaApp/TakeawayListModule/TakeawaySearchActions';
import type { Brand } from '../../BrandModels';

interface SearchSectionProps {
  readonly screenName: string;
  readonly title: string;
  readonly subTitle: string;
  /** The brand's slug. */
  readonly selectedBrand: string;
  /**
   * When this is absent the logo box is left out and the banner has no address, so the hero falls
   * back to its dark background colour.
   */
  readonly brandDetails?: Brand;
}

/** The top of a brand's page: who it is, and where it is near a postcode. */
export function SearchSection({
  screenName,
  title,
  subTitle,
  selectedBrand: brandName,
  brandDetails,
}: SearchSectionProps) {
  const dispatch = useAppDispatch();
  const styles = useStyles();
  // Decides only whether the postcode field is drawn; the banner, logo and headings do not depend
  // on it.
  const isUK = isUKApp(useAppSelector(selectCountryId));

  // The postcode is passed on exactly as PostcodeSearch delivers it, with no check or reformatting
  // here.
  function search(postCode: string) {
    trackEvent(SEGMENT_EVENTS.ADDRESS_SEARCHED, {
      postcode: postCode,
      brand_name: brandName,
      source: screenName,
    });
    Keyboard.dismiss();
    // Unlike the town links, which navigate by themselves, this leaves the move to the list to the
    // search: `redirectTAList` is true, and the brand goes along with it.
    dispatch(
      getTakeawayListAction({
        postCode,
        redirectTAList: true,
        brandName,
        isBrandTAListRedirect: true,
      }),
    );
    // Nothing in this component lowers the flag again, so the end of the search has to do that
    // elsewhere.
    dispatch(handleFindTakeawayBtnLoading(true));
  }

  // The banner fills the hero absolutely and comes first among the children, so the panel is
  // painted over it. Moved after the panel, it would cover the text and the field.
  return (
    <View style={styles.hero}>
      <K3VFastImage
        source={{ uri: brandDetails?.banner_url }}
        accessible={false}
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.panel}>
        {brandDetails?.logo_url ? (
          <View {...setTestId(screenName, VIEW_ID.LOGO_CONTAINER)} style={styles.logoBox}>
            <K3VFastImage
              screenName={screenName}
              id={VIEW_ID.LOGO_IMAGE}
              source={{ uri: brandDetails.logo_url }}
              accessible={false}
              resizeMode="contain"
              style={styles.logo}
            />
          </View>
        ) : null}
        <K3VText
          screenName={screenName}
          id={VIEW_ID.LOCATION_HEADING}
          role="heading"
          aria-level={1}
          style={styles.title}
        >
          {title}
        </K3VText>
        <K3VText
          screenName={screenName}
          id={VIEW_ID.LOCATION_HEADING}
          role="heading"
          aria-level={2}
          style={styles.subTitle}
        >
          {subTitle}
        </K3VText>
        {isUK && (
          <View style={styles.search}>
            <PostcodeSearch screenName={screenName} onSearch={search} />
          </View>
        )}
      </View>
    </View>
  );
}

const useStyles = makeResponsiveStyles((colors) => {
  // `as const` keeps values such as 'center' as literal types. Without it they widen to string,
  // which the style types do not accept.
  const hero = {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingVertical: 32,
    backgroundColor: colors.smoothDark,
  } as const;
  // On a screen 360 wide the hero's padding leaves 360 − 2 × 16 = 328 for the panel, and the
  // panel's own leaves 328 − 2 × 8 = 312 for the field. More side padding here comes straight off
  // the field.
  const panel = {
    width: '100%',
    maxWidth: 760,
    alignItems: 'center',
    gap: 8,
    // The field has just enough room for its hint.
    paddingHorizontal: 8,
    paddingTop: 24,
    paddingBottom: 44,
    borderRadius: 16,
    backgroundColor: colors.white,
  } as const;
  const title = { ...typography('BLACK', 26, 32), textAlign: 'center' } as const;
  // Each entry copies its base and then overrides it, and the later key wins: the hero's vertical
  // padding goes from 32 to 72 while its horizontal 16 stays. The title takes the larger type but
  // keeps its centring. With the spread last, the overrides would be lost.
  const wide = {
    hero: { ...hero, paddingVertical: 72 },
    panel: { ...panel, paddingHorizontal: 48, paddingTop: 32, paddingBottom: 56 },
    title: { ...title, ...typography('BLACK', 36, 44) },
  };
  return {
    defaultStyle: {
      hero,
      panel,
      title,
      subTitle: { ...typography('REGULAR', 16, 22), textAlign: 'center', color: colors.textGrey },
      logoBox: {
        padding: 4,
        borderWidth: 1,
        borderColor: colors.imageBorder,
        borderRadius: 12,
      },
      logo: { width: 70, height: 70, borderRadius: 8 },
      search: { width: '100%', alignItems: 'center', marginTop: 12 },
    },
    tabletLandscapeStyle: wide,
  };
});
