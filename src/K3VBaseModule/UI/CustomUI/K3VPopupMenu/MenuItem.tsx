/*
 * Draws one row of a popup menu: an optional picture or icon, the title and, on the marked entry,
 * a tick. The entry itself comes in as `item`, while styles and test ids arrive as separate props
 * and can be the same for a whole menu. The row holds no state: `isMarked` decides its role, its
 * marked styles and the tick, and a press goes straight to `onPress`, so the mark moves only when
 * the caller passes a new `isMarked`.
 */
import type { ReactNode } from 'react';
import type {
  ImageSourcePropType,
  ImageStyle,
  StyleProp,
  TextStyle,
  ViewStyle,
} from 'react-native';
import { SCREEN_NAME } from '#/K3VBaseModule/Config/ConfiguratorTables';
import { setFont } from '#/K3VBaseModule/UI/Theme/Fonts';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { Picture } from '#/platform/ui/picture';
import { FONT_ICON } from '../Icons/IconNames';
import { K3VIcon } from '../Icons/K3VIcon';
import { K3VText } from '../K3VText/K3VText';
import { K3VTouchableNativeFeedback } from '../K3VTouchableNativeFeedback/K3VTouchableNativeFeedback';
import { K3VView } from '../K3VView/K3VView';

export interface MenuEntry {
  /** What the entry is known by, and its title unless it has a label. */
  readonly key: string;
  /**
   * Gives way to `key` only when it is undefined; an empty string stays and leaves the title
   * blank.
   */
  readonly label?: string;
  readonly disabled?: boolean;
  /** An address, a picture of the app, or with `isCustomIcon` an element. */
  readonly image?: ReactNode | ImageSourcePropType;
}

export interface MenuItemLook {
  /**
   * Without it `image` isn't drawn, of whatever kind it is.
   */
  readonly showImage?: boolean;
  /**
   * Draws `image` as the element it is; `imageStyle` then has no effect.
   */
  readonly isCustomIcon?: boolean;
  readonly menuItemTextStyle?: StyleProp<TextStyle>;
  readonly menuItemContainerStyle?: StyleProp<ViewStyle>;
  readonly imageStyle?: StyleProp<ImageStyle>;
  /**
   * Goes to the tick, not to the entry's `image`.
   */
  readonly selectorImageStyle?: StyleProp<TextStyle>;
  /** Of the marked entry. */
  readonly markedRowStyle?: StyleProp<ViewStyle>;
  readonly markedTextStyle?: StyleProp<TextStyle>;
  /** Test ids of every entry and its title; without them an entry goes by its key. */
  readonly itemIds?: {
    readonly screenName: string;
    readonly item: string;
    readonly text: string;
  };
}

interface MenuItemProps extends MenuItemLook {
  readonly item: MenuEntry;
  /** Absent where the menu keeps no choice. */
  readonly isMarked?: boolean;
  readonly onPress: () => void;
}

const useStyles = makeStyles((colors) => ({
  row: { minHeight: 48, marginLeft: 8, flexDirection: 'row', alignItems: 'center' },
  title: {
    flex: 1,
    fontSize: setFont(14),
    color: colors.blackLight,
    textAlign: 'left',
    paddingHorizontal: 8,
  },
  image: { width: 30, height: 16, marginHorizontal: 8 },
  disabled: { color: colors.borderColor },
  mark: { marginLeft: 8, marginRight: 10, color: colors.blackLight },
}));

/**
 * For `isMarked`, undefined and false differ: false makes an unchecked radio, undefined a plain
 * menu item without a checked state. Among the title's styles the disabled colour comes last, so
 * it wins over the marked one.
 */
export function MenuItem({
  item,
  isMarked,
  onPress,
  showImage = false,
  isCustomIcon = false,
  itemIds,
  ...look
}: MenuItemProps) {
  const styles = useStyles();
  const { key, label = key, disabled = false, image } = item;
  // An address is wrapped as `{ uri }`, other values pass as they are. The cast lets elements
  // through too, but `source` is read only when `isCustomIcon` is off.
  const source = (typeof image === 'string' ? { uri: image } : image) as ImageSourcePropType;
  return (
    <K3VTouchableNativeFeedback
      role={isMarked === undefined ? 'menuitem' : 'radio'}
      aria-checked={isMarked}
      disabled={disabled}
      onPress={onPress}
    >
      <K3VView
        screenName={itemIds?.screenName ?? SCREEN_NAME.CONFIGURATOR_SCREEN}
        id={itemIds?.item ?? key}
        style={[styles.row, look.menuItemContainerStyle, isMarked && look.markedRowStyle]}
      >
        {showImage && isCustomIcon && (image as ReactNode)}
        {showImage && !isCustomIcon && image ? (
          <Picture source={source} resizeMode="contain" style={[styles.image, look.imageStyle]} />
        ) : null}
        <K3VText
          screenName={itemIds?.screenName}
          id={itemIds?.text}
          style={[
            styles.title,
            look.menuItemTextStyle,
            isMarked && look.markedTextStyle,
            disabled && styles.disabled,
          ]}
        >
          {label}
        </K3VText>
        {isMarked && (
          <K3VIcon icon={FONT_ICON.TICK} size={16} style={[styles.mark, look.selectorImageStyle]} />
        )}
      </K3VView>
    </K3VTouchableNativeFeedback>
  );
}
