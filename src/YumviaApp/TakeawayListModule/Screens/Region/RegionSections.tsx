/*
 * Draws each section as a heading with a grid of cards, in a list that leaves the scrolling to the
 * page around it. The screen's modes give the number of columns, which sets both the cards per row
 * and the width of a cell. Headings and cards take their section's name from the same helper, so
 * both read alike. A pressed card is tracked first and opened after that.
 */
import { StyleSheet, View } from 'react-native';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { selectSelectedTAOrderType } from '#/K3VBaseModule/Selectors/SliceSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { SectionFlatList } from '#/K3VBaseModule/UI/CustomUI/SectionFlatList/SectionFlatList';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { getLocationListColumns } from '#/K3VBaseModule/Utils/ScreenModes';
import { TakeawayList } from '../../Components/Card/TakeawayList';
import { useOpenTakeaway } from '../../Components/Card/useOpenTakeaway';
import { FILTER_TAKEAWAY_CONSTANTS, SCREEN_NAME } from '../../TakeawayListConstants';
import type { ListSection, TakeawayListItem } from '../../TakeawayListModels';
import { SectionHeading } from './SectionHeading';

interface RegionSectionsProps {
  readonly sections: readonly ListSection[];
  readonly town: string;
  /** As the page's address names it. */
  readonly townSlug: Text;
}

/**
 * One name for the event, the cards and the opening of a takeaway, so that they agree on where the
 * customer came from.
 */
const source = SCREEN_NAME.TAKEAWAY_LIST_SCREEN;

/** A town's offers, its best and its newest takeaways: a grid of cards each. */
export function RegionSections({ sections, town, townSlug }: RegionSectionsProps) {
  const texts = useTexts();
  const orderType = useAppSelector(selectSelectedTAOrderType);
  const columns = getLocationListColumns(useScreenModes());
  const openTakeaway = useOpenTakeaway(source);
  // The section's title ends where the town begins: "10% off or more in" and "York" give "10% off
  // or more in York".
  const titleOf = ({ title }: ListSection) => `${title} ${town}`;

  // The event carries the town as the address spells it, not the displayed name that the headings
  // use.
  function open(takeaway: TakeawayListItem) {
    trackEvent(SEGMENT_EVENTS.TAKEAWAY_SELECT, {
      takeaway_name: takeaway.name,
      location: townSlug,
      source,
    });
    openTakeaway(takeaway);
  }

  function renderCard({ item, index }: { item: TakeawayListItem; index: number }) {
    // The list passes only the item and its index, so the section is looked up by the takeaway's
    // id. A takeaway that stands in several sections is given the title of the first one on each
    // of its cards.
    const first = sections.find(({ data }) => data.some(({ id }) => id === item.id));
    // With 4 columns a cell takes 25% of the row, with 1 the whole of it. The limit on the card's
    // width applies only from 2 columns up, so a single card can fill a narrow screen.
    return (
      <View style={[styles.cell, { width: `${100 / columns}%` }]}>
        <TakeawayList
          item={item}
          screenName={source}
          viewType={FILTER_TAKEAWAY_CONSTANTS.TAKEAWAY_LIST}
          filterByType={orderType}
          position={index}
          takeawaySelectedSection={first && titleOf(first)}
          customCardStyle={columns > 1 && styles.card}
          handlePersistLogic={open}
        />
      </View>
    );
  }

  // Scrolling is off because the page's ScrollView already moves everything; a second scroller in
  // the same direction would compete with it.
  return (
    <SectionFlatList<TakeawayListItem, ListSection>
      sections={sections}
      isHorizontal={false}
      rowCount={columns}
      scrollEnabled={false}
      sectionContainerStyle={styles.section}
      keyExtractor={({ id }) => String(id)}
      renderHeader={(section) => (
        <SectionHeading
          icon={section.icon}
          title={titleOf(section)}
          subTitle={texts.formatString(section.subTitle, town)}
        />
      )}
      renderItem={renderCard}
    />
  );
}

const styles = StyleSheet.create({
  section: { paddingHorizontal: 8 },
  cell: { padding: 8 },
  card: { maxWidth: 320 },
});
