import {
  createContext,
  forwardRef,
  type ReactNode,
  useContext,
  useDeferredValue,
  useEffect,
  useState,
} from 'react';
import {
  Animated,
  Dimensions,
  type ScrollViewInstance,
  type ScrollViewProps,
  View,
} from 'react-native';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide, useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { nativeDriver } from '#/platform/ui/nativeDriver';
import K3VWebContainer from '#/Web/Page/K3VWebContainer';
import { VIEW_ID } from '../../TakeawayListViewIds';

/** Half of the room between two cards; the list keeps as much again at its sides. */
export const GUTTER = 8;

/** What stands around the cards. */
interface Surroundings {
  /** From edge to edge above all else. */
  readonly banner?: ReactNode;
  readonly left?: ReactNode;
  readonly above?: ReactNode;
  readonly right?: ReactNode;
  /** Only a site has these. */
  readonly below?: ReactNode;
  readonly showFooter?: boolean;
  readonly fullWidth?: boolean;
  /** Follows how far the list is scrolled. */
  readonly offset?: Animated.Value;
}

type WithChildren = { readonly children?: ReactNode };

const Around = createContext<Surroundings & { readonly height?: number }>({});

// Known to browsers only.
const sticky = { position: 'sticky', top: 0 } as object;

function Columns({ children }: WithChildren) {
  const styles = useStyles();
  const { left, above, right, height } = useContext(Around);
  const { isLargeScreenMode } = useScreenModes();
  const side = isWeb() && [sticky, { height }];
  return (
    <View style={styles.columns}>
      {left ? <View style={[styles.left, side]}>{left}</View> : null}
      <View id={VIEW_ID.TAKEAWAY_LIST_CONTAINER} style={styles.fill}>
        {above ? <View style={[styles.above, isWeb() && sticky]}>{above}</View> : null}
        {children}
      </View>
      {right ? (
        <View style={[isLargeScreenMode ? styles.half : styles.narrower, side]}>{right}</View>
      ) : null}
    </View>
  );
}

function SitePage({ children }: WithChildren) {
  const { below, showFooter, fullWidth } = useContext(Around);
  const isWide = useIsWide();
  // The first cards don't wait for what follows the last one.
  const hasEnd = useDeferredValue(true, false);
  return (
    <K3VWebContainer
      showFooter={hasEnd && showFooter}
      fullWidth={fullWidth}
      setMinimumHeight={isWide || showFooter}
    >
      <Columns>{children}</Columns>
      {hasEnd && below}
    </K3VWebContainer>
  );
}

/**
 * The scroll view of the virtual list. On a site it holds the whole page, so that the wheel works
 * everywhere and the questions and the footer follow the last card.
 */
export const ListScroller = forwardRef<ScrollViewInstance, ScrollViewProps>(function ListScroller(
  { children, onScroll, ...props },
  ref,
) {
  const styles = useStyles();
  const { banner, offset } = useContext(Around);
  // A list that is drawn anew, as after a search behind another page, begins at its top.
  useEffect(() => offset?.setValue(0), [offset]);
  const rows = <View style={styles.rows}>{children}</View>;
  return (
    <Animated.ScrollView
      {...props}
      ref={ref}
      onScroll={
        offset
          ? Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
              useNativeDriver: nativeDriver,
              listener: onScroll,
            })
          : onScroll
      }
      scrollEventThrottle={16}
      bounces={false}
      overScrollMode="never"
      showsVerticalScrollIndicator={isWeb()}
      keyboardShouldPersistTaps="handled"
      automaticallyAdjustKeyboardInsets
      contentContainerStyle={styles.grow}
    >
      {isWeb() ? (
        <>
          {banner}
          <SitePage>{rows}</SitePage>
        </>
      ) : (
        rows
      )}
    </Animated.ScrollView>
  );
});

/** Lays blocks out around a list that scrolls in `ListScroller`. */
export function ListFrame({ children, ...around }: Surroundings & WithChildren) {
  const styles = useStyles();
  const [height, setHeight] = useState(() => Dimensions.get('window').height);
  return (
    <View style={styles.fill} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      <Around value={{ ...around, height }}>
        {isWeb() ? (
          children
        ) : (
          <>
            {around.banner}
            <Columns>{children}</Columns>
          </>
        )}
      </Around>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  fill: { flex: 1 },
  grow: { flexGrow: 1 },
  columns: { flexGrow: 1, flexShrink: 1, flexDirection: 'row' },
  rows: { flexGrow: 1, paddingHorizontal: GUTTER },
  left: { width: 310 },
  above: { zIndex: 2, backgroundColor: colors.white },
  half: { width: '50%' },
  // Wide enough for a marker's callout.
  narrower: { width: '35%' },
}));
