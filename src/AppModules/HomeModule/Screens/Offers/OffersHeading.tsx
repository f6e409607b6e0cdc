/*
 * Draws the top heading of the offers, with a line of text naming the searched town and postcode.
 * It appears only in the UK, and only when both town and postcode are known; otherwise OfferBands
 * starts directly with its first band. It is the level-one heading above the level-two headings of
 * the bands.
 */
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectCountryId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VIcon, K3VText } from '#/K3VBaseModule/UI/CustomUI';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VReadMoreTextView } from '#/K3VBaseModule/UI/CustomUI/K3VReadMoreTextView/K3VReadMoreTextView';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isUKApp } from '#/K3VBaseModule/Utils/CountryFields';
import { slugToReadableName } from '#/K3VBaseModule/Utils/Formatting';
import { isValidRouteString } from '#/K3VBaseModule/Utils/Guards';
import { selectSearchedAddressData } from '#/YumviaApp/TakeawayListModule/TakeawayListSelectors';
import { VIEW_ID } from '#/YumviaApp/TakeawayListModule/TakeawayListViewIds';

/** Tells search engines where the offers are. */
export function OffersHeading({ screenName }: { readonly screenName: string }) {
  const styles = useStyles();
  const texts = useTexts();
  const isWide = useIsWide();
  const isUK = isUKApp(useAppSelector(selectCountryId));
  // With no searched address the fallback lets the destructuring succeed, and the check below then
  // returns null.
  const { town, postCode } = useAppSelector(selectSearchedAddressData) ?? {};
  // A search by postcode alone may know no town.
  const place = isValidRouteString(town) && slugToReadableName(town);
  // place is false when the town fails its guard, so this also covers a search without a town; the
  // headline would otherwise have a hole in it. The return stands after the hooks so that their
  // order stays the same.
  if (!isUK || !place || !postCode) return null;
  // The headline takes the town first and the postcode second, while the content takes the town
  // alone. On a wide screen the content is shown in full, elsewhere it is held to two lines.
  return (
    <View style={styles.row}>
      <K3VIcon icon={FONT_ICON.DISCOUNTS_FILL} size={26} />
      <View style={styles.texts}>
        <K3VText
          screenName={screenName}
          id={VIEW_ID.OFFERS_SEO_HEADER}
          role="heading"
          aria-level={1}
          style={styles.title}
        >
          {texts.formatString(texts.OFFERS_HEADLINE, place, postCode)}
        </K3VText>
        <K3VReadMoreTextView
          screenName={screenName}
          id={VIEW_ID.OFFERS_SEO_CONTENT}
          numberOfLines={2}
          showFullText={isWide}
          style={styles.content}
        >
          {texts.formatString(texts.OFFERS_CONTENT, place)}
        </K3VReadMoreTextView>
      </View>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  row: { flexDirection: 'row', gap: 12, paddingHorizontal: 16, paddingTop: 20 },
  texts: { flex: 1, gap: 6 },
  title: typography('BOLD', 22, 28),
  content: { ...typography('REGULAR', 15, 22), color: colors.textGrey },
}));
