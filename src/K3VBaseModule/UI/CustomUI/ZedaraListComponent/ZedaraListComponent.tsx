/*
 * Draws one pressable tile: a background picture, a one-line label at the lower left and, if the
 * item has one, a smaller picture at the lower right. The tile's place in the list chooses its
 * test id from the caller's table, and the ids of the button and the label are built from that
 * one. Sizes come from a responsive style with a second set for large web screens.
 */
import { type ImageSourcePropType, View } from 'react-native';
import { K3VResponsiveStyle, useResponsiveStyle } from '#/K3VBaseModule/UI/Theme/ResponsiveStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { Picture } from '#/platform/ui/picture';
import { K3VImageBackground } from '../K3VImageBackground/K3VImageBackground';
import { K3VText } from '../K3VText/K3VText';
import { K3VTouchableOpacity } from '../K3VTouchableOpacity/K3VTouchableOpacity';
import { getZedaraListId } from './getZedaraListId';

interface ZedaraListComponentProps {
  readonly item: {
    readonly bgUrl?: ImageSourcePropType;
    readonly labelVal?: string;
    readonly imageUrl?: ImageSourcePropType;
  };
  /**
   * Counted from zero, while the keys of the table count from one: index 0 looks up
   * `ZEDARA_LIST_1`.
   */
  readonly index: number;
  readonly screenName: string;
  /** The caller's table of test ids. */
  readonly viewId: Readonly<Partial<Record<string, string>>>;
  readonly handleClick: () => void;
}

/**
 * Spread into both sets of sizes below, so that the row's layout and its clipping stay the same in
 * each.
 */
const tile = {
  borderRadius: 8.5,
  flexDirection: 'row',
  alignItems: 'flex-end',
  justifyContent: 'space-between',
  overflow: 'hidden',
} as const;

/**
 * The negative margins push the picture 3 below and 10 beyond the right edge of the tile, whose
 * `overflow: 'hidden'` cuts off what sticks out. The label's bottom margin lifts it from the same
 * lower edge, by 12 or by 24.
 */
const zedaraListStyles = new K3VResponsiveStyle({
  defaultStyle: {
    container: { paddingRight: 10, flex: 1 },
    zedaraBgImage: { borderRadius: 8.5, overflow: 'hidden' },
    takeawayMainContainer: { ...tile, minHeight: 72, paddingLeft: 8, width: '100%' },
    flex_1: { flex: 1 },
    listText: { marginBottom: 12, ...typography('BOLD', 11) },
    listImage: { width: 65, height: 65, marginBottom: -3, marginRight: -10 },
  },
  webLargeScreenStyle: {
    takeawayMainContainer: { ...tile, minHeight: 80, height: 110, paddingLeft: 16 },
    listText: { marginBottom: 24, ...typography('BOLD', 15) },
    listImage: { width: 100, height: 100, marginBottom: -3, marginRight: -10 },
  },
});

/** One tile of the quick picks: offers, groceries, gifts. */
export function ZedaraListComponent({
  item,
  index,
  screenName,
  viewId,
  handleClick,
}: ZedaraListComponentProps) {
  const styles = useResponsiveStyle(zedaraListStyles);
  // The table needs an entry for each index that is drawn, because two more ids derive from it:
  // "Gifts" also gives `Gifts_button` and `Gifts_text`.
  const id = viewId[getZedaraListId(index)];
  return (
    <View style={styles.container}>
      <K3VImageBackground
        screenName={screenName}
        id={id}
        source={item.bgUrl}
        style={styles.zedaraBgImage}
      >
        <K3VTouchableOpacity
          screenName={screenName}
          id={`${id}_button`}
          style={styles.takeawayMainContainer}
          onPress={handleClick}
        >
          <View style={styles.flex_1}>
            <K3VText
              screenName={screenName}
              id={`${id}_text`}
              numberOfLines={1}
              style={styles.listText}
            >
              {item.labelVal}
            </K3VText>
          </View>
          {item.imageUrl ? (
            <Picture source={item.imageUrl} resizeMode="contain" style={styles.listImage} />
          ) : null}
        </K3VTouchableOpacity>
      </K3VImageBackground>
    </View>
  );
}
