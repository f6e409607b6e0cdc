/*
 * Draws the towns of one letter: a heading, a grid of links and a line below. The town names
 * arrive as Base64 and are decoded here, before they are shown or turned into addresses. The
 * section reports its height under its title, from which TownIndex works out where the later
 * letters begin.
 */
import { memo } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import { K3VLinkButton } from '#/K3VBaseModule/UI/CustomUI/K3VLinkButton/K3VLinkButton';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { fromBase64 } from '#/K3VBaseModule/Utils/fromBase64';
import { getResponsiveFlexBasis } from '#/K3VBaseModule/Utils/ScreenModes';
import { VIEW_ID } from '#/YumviaApp/HomeModule/YumviaHomeViewIds';
import type { LocationGroup } from '../../TakeawayListModels';
import { townLinks } from './indexEntries';
import { CUISINE_COLUMN_SIZE, useIndexStyles } from './indexStyles';

interface TownSectionProps {
  readonly screenName: string;
  readonly section: LocationGroup;
  /**
   * Should stay the same function between renders, or the memo below is of no use.
   */
  readonly onLayout: (title: string, event: LayoutChangeEvent) => void;
}

/** The towns of one letter. */
export const TownSection = memo(function TownSection({
  screenName,
  section: { title, data },
  onLayout,
}: TownSectionProps) {
  const { isWide, styles } = useIndexStyles();
  const { SIZE_2, SIZE_5 } = CUISINE_COLUMN_SIZE;
  const cell = [styles.town, { width: getResponsiveFlexBasis(isWide ? SIZE_5 : SIZE_2) }];
  // The heading's top padding and the line's margin lie inside this view, so the reported height
  // includes them. A margin on the view itself would not be in it, and the scroll to later letters
  // would fall short.
  return (
    <View onLayout={(event) => onLayout(title, event)}>
      <K3VText
        screenName={screenName}
        id={VIEW_ID.SECTION_HEADER}
        webID={title}
        role="heading"
        aria-level={2}
        style={styles.sectionTitle}
      >
        {title}
      </K3VText>
      <View style={styles.grid}>
        {data.map(fromBase64).map((town, index) => (
          <K3VLinkButton
            key={index}
            to={townLinks.addressOf(town)}
            action={() => townLinks.open(town)}
            style={cell}
          >
            <K3VText
              screenName={screenName}
              id={VIEW_ID.SECTION_ITEM}
              role="heading"
              aria-level={2}
              style={styles.townText}
            >
              {town}
            </K3VText>
          </K3VLinkButton>
        ))}
      </View>
      <View style={styles.separator} />
    </View>
  );
});
