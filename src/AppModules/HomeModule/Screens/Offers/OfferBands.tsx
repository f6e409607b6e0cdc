/*
 * Draws the discount bands as one sectioned list with a heading over each band and a strip of
 * takeaway cards beneath it. OfferBands hands the bands to SectionFlatList, which calls back for
 * the top heading, for a band's heading and for a card. The selected order type and the press
 * handler are fetched once in OfferBands and shared by the cards. BandHeading takes its words from
 * the current texts instead of the band, so the headings follow a change of language without a new
 * search.
 */
import { View } from 'react-native';
import { useHeadingCase } from '#/K3VBaseModule/Localization/useHeadingCase';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectSelectedTAOrderType } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VIcon, K3VText } from '#/K3VBaseModule/UI/CustomUI';
import { SectionFlatList } from '#/K3VBaseModule/UI/CustomUI/SectionFlatList/SectionFlatList';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isLandscapeDevice, offerWidth } from '#/K3VBaseModule/Utils/Platform';
import { TakeawayList } from '#/YumviaApp/TakeawayListModule/Components/Card/TakeawayList';
import { useOpenTakeaway } from '#/YumviaApp/TakeawayListModule/Components/Card/useOpenTakeaway';
import { FILTER_TAKEAWAY_CONSTANTS } from '#/YumviaApp/TakeawayListModule/TakeawayListConstants';
import type {
  OfferBand,
  TakeawayListItem,
} from '#/YumviaApp/TakeawayListModule/TakeawayListModels';
import { offersBaseData } from '#/YumviaApp/TakeawayListModule/Utils/sectionTables';
import { OffersHeading } from './OffersHeading';

/**
 * Offers renders this list only when there is at least one band. The screen name is passed on
 * unchanged to the top heading, the cards and the press handler.
 */
interface OfferBandsProps {
  readonly bands: readonly OfferBand[];
  readonly screenName: string;
}

/**
 * The words are looked up by the band's id; a band whose id isn't in the table keeps the title and
 * subtitle it came with.
 */
function BandHeading({ band }: { readonly band: OfferBand }) {
  const { id, icon, iconColor } = band;
  const styles = useStyles();
  const headingCase = useHeadingCase();
  // The band itself still speaks the language of its search.
  const { title, subTitle } = offersBaseData(useTexts()).find((own) => own.id === id) ?? band;
  // The band names its colour as a plain string, so the theme is turned into a map that takes any
  // string. An unknown name gives undefined, and the icon then gets no colour from here.
  const colors = new Map<string, string>(Object.entries(useColors()));
  return (
    <View style={styles.heading}>
      <K3VIcon icon={icon} size={28} color={colors.get(iconColor)} />
      <View style={styles.texts}>
        <K3VText role="heading" aria-level={2} style={[styles.title, headingCase]}>
          {title}
        </K3VText>
        <K3VText style={styles.subTitle}>{subTitle}</K3VText>
      </View>
    </View>
  );
}

/** The takeaways with a discount, the best discounts first; each band is a strip of cards. */
export function OfferBands({ bands, screenName }: OfferBandsProps) {
  const styles = useStyles();
  const orderType = useAppSelector(selectSelectedTAOrderType);
  const openTakeaway = useOpenTakeaway(screenName);

  function renderCard({
    item,
    index,
  }: {
    readonly item: TakeawayListItem;
    readonly index: number;
  }) {
    // A card is told only its item and index, so its band is found by the takeaway's id. The title
    // passed on is the band's own, which may be in another language than the heading above the
    // card.
    const band = bands.find(({ data }) => data.some(({ id }) => id === item.id));
    return (
      <TakeawayList
        item={item}
        screenName={screenName}
        viewType={FILTER_TAKEAWAY_CONSTANTS.TAKEAWAY_LIST}
        filterByType={orderType}
        isFromOffer
        position={index}
        takeawaySelectedSection={band?.title}
        customCardStyle={styles.card}
        handlePersistLogic={openTakeaway}
      />
    );
  }

  return (
    <SectionFlatList<TakeawayListItem, OfferBand>
      sections={bands}
      containerStyle={styles.bands}
      sectionContainerStyle={styles.band}
      contentContainerStyle={styles.strip}
      keyExtractor={({ id }) => String(id)}
      renderContainerHeader={() => <OffersHeading screenName={screenName} />}
      renderHeader={(band) => <BandHeading band={band} />}
      renderItem={renderCard}
    />
  );
}

/**
 * On a landscape device the bands stand as panels, 16 from the sides and 16 apart; elsewhere they
 * reach both edges and lie 8 apart.
 */
const useStyles = makeStyles((colors) => ({
  bands: isLandscapeDevice ? { gap: 16, paddingVertical: 24 } : { gap: 8, paddingBottom: 16 },
  band: {
    marginHorizontal: isLandscapeDevice ? 16 : 0,
    paddingVertical: 16,
    backgroundColor: colors.white,
  },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingBottom: 12,
  },
  texts: { flex: 1, gap: 2 },
  title: typography('BOLD', 20, 26),
  subTitle: { ...typography('REGULAR', 14, 20), color: colors.textGrey },
  strip: { gap: 16, paddingHorizontal: 16 },
  card: { width: offerWidth, maxWidth: offerWidth },
}));
