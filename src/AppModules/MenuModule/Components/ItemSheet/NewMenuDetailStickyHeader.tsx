import { Animated, View } from 'react-native';
import { CloseButton } from '#/K3VBaseModule/UI/CustomUI/CloseButton/CloseButton';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { VIEW_ID } from '../../MenuViewIds';
import { useItemDetailStyle } from '../../Styles/ItemDetailStyle';
import { useTopBarComponentStyle } from '../../Styles/TopBarComponentStyle';
import { CLOSE_SLOP } from './closeSlop';

interface NewMenuDetailStickyHeaderProps {
  readonly screenName?: string;
  /** The cross beside the name always shows. */
  readonly textOpacity: Animated.WithAnimatedValue<number>;
  /** The item's. */
  readonly name?: string;
  readonly showItemDetailAsTwoColumn?: boolean;
  readonly onClose: () => void;
}

/** The item's name and the way out, once the sheet's own header scrolls away. */
export function NewMenuDetailStickyHeader({
  screenName,
  textOpacity,
  name,
  showItemDetailAsTwoColumn = false,
  onClose,
}: NewMenuDetailStickyHeaderProps) {
  const styles = useItemDetailStyle();
  const bar = useTopBarComponentStyle();
  return (
    <View
      style={[
        showItemDetailAsTwoColumn
          ? bar.stickyHeaderContainerForTwoColumn
          : bar.stickyHeaderContainer,
        styles.stickyHeaderViewStyle,
        showItemDetailAsTwoColumn && styles.twoColumnHeaderSpacing,
      ]}
    >
      <Animated.View style={{ flex: 1, opacity: textOpacity }}>
        <K3VText
          numberOfLines={1}
          style={[
            styles.itemNameStyle,
            showItemDetailAsTwoColumn && styles.itemNameStyleForTwoColumn,
          ]}
        >
          {name}
        </K3VText>
      </Animated.View>
      <CloseButton
        screenName={screenName}
        id={VIEW_ID.ITEM_MODAL_CLOSE_ICON}
        size={18}
        hitSlop={CLOSE_SLOP}
        style={styles.closeButtonSticky}
        onPress={onClose}
      />
    </View>
  );
}
