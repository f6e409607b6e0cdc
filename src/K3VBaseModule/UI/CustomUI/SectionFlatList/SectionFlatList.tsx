import type { ReactNode } from 'react';
import { FlatList, type FlatListProps, type StyleProp, View, type ViewStyle } from 'react-native';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';

interface Section<Item> {
  readonly data: readonly Item[];
}

type InnerList<Item> = Omit<FlatListProps<Item>, 'data' | 'horizontal' | 'numColumns'>;

export interface SectionFlatListProps<Item, Row extends Section<Item> = Section<Item>>
  extends InnerList<Item> {
  readonly sections?: readonly Row[];
  readonly isHorizontal?: boolean;
  /** Columns of a section that isn't a strip. */
  readonly rowCount?: number;
  readonly containerStyle?: StyleProp<ViewStyle>;
  readonly sectionContainerStyle?: StyleProp<ViewStyle>;
  readonly renderHeader?: (section: Row, index: number) => ReactNode;
  /** Only the marketplace's site shows it. */
  readonly renderContainerHeader?: () => ReactNode;
}

const useStyles = makeStyles((colors) => ({
  section: { margin: 3, backgroundColor: colors.white, elevation: 2, borderRadius: 5 },
}));

/** Sections one under the other, each a strip or a grid of its own. */
export function SectionFlatList<Item, Row extends Section<Item>>({
  sections = [],
  isHorizontal = true,
  rowCount = 1,
  containerStyle,
  sectionContainerStyle,
  renderHeader,
  renderContainerHeader,
  ...list
}: SectionFlatListProps<Item, Row>) {
  const styles = useStyles();
  if (sections.length === 0) return null;
  return (
    <View style={containerStyle}>
      {isWeb() && isYumviaApp() && renderContainerHeader?.()}
      {sections.map((section, at) => (
        <View key={at} style={sectionContainerStyle ?? styles.section}>
          {renderHeader?.(section, at)}
          <FlatList
            key={isHorizontal ? 'strip' : rowCount}
            keyExtractor={(_, index) => String(index)}
            showsHorizontalScrollIndicator={isWeb()}
            {...list}
            data={section.data}
            horizontal={isHorizontal}
            numColumns={isHorizontal ? undefined : rowCount}
          />
        </View>
      ))}
    </View>
  );
}
