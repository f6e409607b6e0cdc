/*
 * Draws a wrapping grid of links from a list of names or records. entriesOf turns the raw list
 * into text, value and picture, while the links passed in decide where a value leads, so the same
 * grid serves cuisines and the towns of one cuisine. Until useIsWhole says otherwise, only the
 * first entries are drawn.
 */
import { memo, useMemo } from 'react';
import { View } from 'react-native';
import { K3VFastImage } from '#/K3VBaseModule/UI/CustomUI/K3VFastImage/K3VFastImage';
import { K3VLinkButton } from '#/K3VBaseModule/UI/CustomUI/K3VLinkButton/K3VLinkButton';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { getResponsiveFlexBasis } from '#/K3VBaseModule/Utils/ScreenModes';
import { VIEW_ID } from '#/YumviaApp/HomeModule/YumviaHomeViewIds';
import { entriesOf, type IndexLinks } from './indexEntries';
import { CUISINE_COLUMN_SIZE, useIndexStyles } from './indexStyles';
import { FIRST_ENTRIES, useIsWhole } from './useIsWhole';

interface IndexGridProps {
  readonly screenName: string;
  /**
   * Unknown on purpose: entriesOf checks each entry and leaves out those without a name.
   */
  readonly list: readonly unknown[];
  readonly links: IndexLinks;
}

/** All cuisines, or all towns of one. */
export const IndexGrid = memo(function IndexGrid({ screenName, list, links }: IndexGridProps) {
  const { isWide, styles } = useIndexStyles();
  const { SIZE_2, SIZE_4 } = CUISINE_COLUMN_SIZE;
  const width = getResponsiveFlexBasis(isWide ? SIZE_4 : SIZE_2);
  // Kept while the list is the same, so useIsWhole gets the same array on each render and not one
  // that only looks new.
  const entries = useMemo(() => entriesOf(list), [list]);
  const isWhole = useIsWhole(entries);
  return (
    <View style={styles.grid}>
      {entries
        .slice(0, isWhole ? undefined : FIRST_ENTRIES)
        .map(({ text, value, picture }, index) => (
          <K3VLinkButton
            key={`_${index}`}
            to={links.addressOf(value)}
            action={() => links.open(value)}
            style={[styles.cuisine, { width }]}
          >
            {picture ? (
              <K3VFastImage
                source={{ uri: picture }}
                aria-label={text}
                style={styles.cuisineImage}
              />
            ) : null}
            <K3VText
              screenName={screenName}
              id={VIEW_ID.SECTION_ITEM}
              role="heading"
              aria-level={2}
              style={styles.cuisineText}
            >
              {text}
            </K3VText>
          </K3VLinkButton>
        ))}
    </View>
  );
});
