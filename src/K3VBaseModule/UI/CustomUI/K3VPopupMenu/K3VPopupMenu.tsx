/*
 * Opens a menu over its button in two passes. `show` measures the button and stores it as
 * `anchor`, which mounts the modal with the menu still invisible; the menu's first layout then
 * gives `size`, from which `placeMenu` finds the position, and the menu fades and grows in. `hide`
 * runs the animation back and only then clears both, so the next opening measures afresh. The mark
 * of a selector is kept apart from this and outlasts closing.
 */
import {
  type ComponentRef,
  type ReactNode,
  type Ref,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import {
  Animated,
  Easing,
  I18nManager,
  Modal,
  ScrollView,
  type StyleProp,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { dialogSurface } from '#/K3VBaseModule/UI/Theme/dialogLook';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { nativeDriver } from '#/platform/ui/nativeDriver';
import { prefersReducedMotion } from '#/platform/ui/reducedMotion';
import { BlurFill } from '../BlurFill/BlurFill';
import { K3VDivider } from '../K3VDivider/K3VDivider';
import { type MenuEntry, MenuItem, type MenuItemLook } from './MenuItem';
import { type Anchor, menuWidthFor, placeMenu, type Size } from './placeMenu';

/**
 * Opening is up to the owner of this handle: the menu puts no press handler on `button`.
 */
export interface PopupMenuHandle {
  show(): void;
  /** `after` runs once the menu has gone. */
  hide(after?: () => void): void;
  /** Marks the entry with that key and no other. */
  setInputDataState(key: string): void;
}

interface K3VPopupMenuProps<Entry extends MenuEntry> extends MenuItemLook {
  readonly ref?: Ref<PopupMenuHandle>;
  /** Stays in its place; the menu opens over it. */
  readonly button: ReactNode;
  readonly inputData: readonly Entry[];
  /**
   * Runs while the menu is still on the screen. Work that needs it gone belongs in `onHidden`.
   */
  readonly onSelected: (entry: Entry) => void;
  /**
   * Runs after every hide, with or without a choice, and after the callback given to `hide`.
   */
  readonly onHidden?: () => void;
  readonly animationDuration?: number;
  /** Keeps a mark on one entry: the one of `value`, or at first the first if there is no `value`. */
  readonly selector?: boolean;
  readonly value?: string | null;
  readonly divider?: boolean;
  /**
   * Puts the anchor's top at a fixed distance from the window's lower edge; its left, width and
   * height are still the button's.
   */
  readonly isFromBottom?: boolean;
  readonly style?: StyleProp<ViewStyle>;
  readonly testID?: string;
  /** By which a screen reader announces the menu. */
  readonly 'aria-label'?: string;
}

/**
 * In a window 800 high the anchor's top becomes 640.
 */
const BOTTOM_OFFSET = 160;
const easing = Easing.bezier(0.4, 0, 0.2, 1);

const useStyles = makeStyles((colors) => ({
  menu: {
    position: 'absolute',
    ...dialogSurface(colors, '0 2px 12px rgba(0, 0, 0, 0.24)'),
    borderRadius: 4,
    overflow: 'hidden',
  },
}));

/** A menu that opens over the control it belongs to. */
export function K3VPopupMenu<Entry extends MenuEntry>({
  ref,
  button,
  inputData,
  onSelected,
  onHidden,
  animationDuration = 200,
  selector = false,
  value,
  divider = true,
  isFromBottom = false,
  style,
  testID,
  'aria-label': label,
  ...look
}: K3VPopupMenuProps<Entry>) {
  const styles = useStyles();
  const window = useWindowDimensions();
  const holder = useRef<ComponentRef<typeof View>>(null);
  const [anchor, setAnchor] = useState<Anchor>();
  const [size, setSize] = useState<Size>();
  // Drives opacity and scale alike, from 0, unseen, to 1. With reduced motion the scale stays at 1
  // and only the fade is left.
  const [shown] = useState(() => new Animated.Value(0));
  // With no value and an empty list nothing is marked.
  const [marked, setMarked] = useState(value ?? inputData[0]?.key);
  const [lastValue, setLastValue] = useState(value);
  // Only a change of `value` moves the mark from outside. If the user chooses "b" while `value`
  // stays "a", the mark stays on "b". A value that turns null keeps the present mark. Doing this
  // during render avoids showing the old mark first.
  if (value !== lastValue) {
    setLastValue(value);
    setMarked(value ?? marked);
  }

  const animate = (toValue: number, after?: () => void) =>
    Animated.timing(shown, {
      toValue,
      easing,
      duration: animationDuration,
      useNativeDriver: nativeDriver,
    }).start(after);

  function show() {
    // The answer comes through a callback, so the menu mounts only once the position is known.
    // Each `show` measures again, since the button may have scrolled.
    holder.current?.measureInWindow((left, top, width, height) => {
      setAnchor({ left, top: isFromBottom ? window.height - BOTTOM_OFFSET : top, width, height });
    });
  }

  function hide(after?: () => void) {
    // Clearing `anchor` unmounts the modal, so it has to wait for the fade. `size` must go too, or
    // the next first layout would be ignored and the menu would never fade in.
    animate(0, () => {
      setAnchor(undefined);
      setSize(undefined);
      after?.();
      onHidden?.();
    });
  }

  // Without a dependency list the handle is renewed on every render, so `show` and `hide` work
  // with the current window and props.
  useImperativeHandle(ref, () => ({ show, hide, setInputDataState: setMarked }));

  function choose(entry: Entry) {
    onSelected(entry);
    // A plain menu has no mark to move.
    if (selector) setMarked(entry.key);
    hide();
  }

  const { isRTL } = I18nManager.getConstants();
  // Undefined during the first pass. The menu is then laid out without a position, which nobody
  // sees as its opacity is 0.
  const place = anchor && size ? placeMenu(anchor, size, window, isRTL) : undefined;
  // A right-to-left layout mirrors `left`; its `end` is the window's left edge.
  const across = isRTL ? { end: place?.left } : { left: place?.left };
  // `collapsable={false}` keeps Android from dropping the outer view, which has to exist to be
  // measured. The menu's height is capped at the window's less 16, so 784 of 800, and longer lists
  // scroll inside it.
  return (
    <View ref={holder} collapsable={false} testID={testID}>
      {button}
      {anchor && (
        <Modal
          {...{ 'aria-label': label }}
          visible
          transparent
          statusBarTranslucent
          supportedOrientations={['portrait', 'landscape']}
          onRequestClose={() => hide()}
        >
          <BlurFill onPress={() => hide()} />
          <Animated.View
            role={selector ? 'radiogroup' : 'menu'}
            onLayout={({ nativeEvent }) => {
              // Only the first layout counts; later ones, such as after a change of entries,
              // neither move the menu nor start the animation again.
              if (size) return;
              setSize(nativeEvent.layout);
              animate(1);
            }}
            style={[
              styles.menu,
              { width: menuWidthFor(window, anchor), maxHeight: window.height - 16 },
              { ...across, top: place?.top, transformOrigin: place?.origin },
              { opacity: shown, transform: [{ scale: prefersReducedMotion() ? 1 : shown }] },
              style,
            ]}
          >
            <ScrollView showsVerticalScrollIndicator={false}>
              {inputData.map((entry, at) => (
                <View key={at}>
                  <MenuItem
                    {...look}
                    item={entry}
                    isMarked={selector ? entry.key === marked : undefined}
                    onPress={() => choose(entry)}
                  />
                  {divider && at < inputData.length - 1 && <K3VDivider />}
                </View>
              ))}
            </ScrollView>
          </Animated.View>
        </Modal>
      )}
    </View>
  );
}
