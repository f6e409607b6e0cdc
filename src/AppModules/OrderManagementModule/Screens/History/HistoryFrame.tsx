import { createContext, forwardRef, type ReactNode, useContext, useState } from 'react';
import {
  Dimensions,
  ScrollView,
  type ScrollViewInstance,
  type ScrollViewProps,
  View,
} from 'react-native';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide, useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import K3VWebContainer from '#/Web/Page/K3VWebContainer';
import { useSiteBackground } from '#/Web/Page/useSiteBackground';

type WithChildren = { readonly children?: ReactNode };

const Beside = createContext<{ readonly pane?: ReactNode; readonly height?: number }>({});

// Known to browsers only.
const sticky = { position: 'sticky', top: 0 } as object;

/** List and pane; where there is no room for both, one above the other. */
function Columns({ children }: WithChildren) {
  const styles = useStyles();
  const { pane, height } = useContext(Beside);
  const modes = useScreenModes();
  const hasBasket = useAppSelector(
    ({ basketState }) => basketState.localCartItemQuantityAndPrice !== null,
  );
  if (isWeb() && !modes.isLargeScreenMode)
    return (
      <View style={styles.grow}>
        {children}
        {pane}
      </View>
    );
  return (
    <View style={styles.columns}>
      <View style={styles.main}>{children}</View>
      {pane ? (
        <View
          style={[
            styles.side,
            isWeb() ? [sticky, { maxHeight: height }] : styles.atEdge,
            isWeb() && hasBasket && styles.aboveBar,
          ]}
        >
          {pane}
        </View>
      ) : null}
    </View>
  );
}

function SitePage({ children }: WithChildren) {
  const styles = useStyles();
  const isWide = useIsWide();
  const backgroundImage = useSiteBackground();
  return (
    <K3VWebContainer
      setMinimumHeight={isWide}
      contentStyle={[styles.page, isWide && backgroundImage ? { backgroundImage } : null]}
    >
      <Columns>{children}</Columns>
    </K3VWebContainer>
  );
}

/** The scroll view of the list. On a site it holds the whole page, so that the footer follows the last order. */
export const HistoryScroller = forwardRef<ScrollViewInstance, ScrollViewProps>(
  function HistoryScroller({ children, ...props }, ref) {
    const styles = useStyles();
    const isWide = useIsWide();
    const isOnPicture = useSiteBackground() !== undefined;
    // A wide site's page has room at its sides.
    const room = isWide && isWeb() ? isOnPicture && styles.panel : styles.narrowRows;
    const rows = <View style={[styles.rows, room]}>{children}</View>;
    return (
      <ScrollView
        {...props}
        ref={ref}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.grow}
      >
        {isWeb() ? <SitePage>{rows}</SitePage> : rows}
      </ScrollView>
    );
  },
);

/** Lays the pane beside a list that scrolls in `HistoryScroller`. */
export function HistoryFrame({ pane, children }: WithChildren & { readonly pane?: ReactNode }) {
  const styles = useStyles();
  const [height, setHeight] = useState(() => Dimensions.get('window').height);
  return (
    <View style={styles.frame} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      <Beside value={{ pane, height }}>{isWeb() ? children : <Columns>{children}</Columns>}</Beside>
    </View>
  );
}

const useStyles = makeStyles((colors) => ({
  frame: { flex: 1, backgroundColor: colors.grey },
  page: { backgroundColor: colors.grey },
  grow: { flexGrow: 1 },
  columns: { flexGrow: 1, flexShrink: 1, flexDirection: 'row', gap: 16 },
  rows: { flexGrow: 1, paddingBottom: 24 },
  narrowRows: { paddingHorizontal: 12 },
  // The picture is the takeaway's: titles in either theme's colour may not be seen on it.
  panel: {
    flexGrow: 0,
    marginVertical: 16,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: colors.grey,
  },
  main: { flex: 2 },
  side: { flex: 1, paddingVertical: 16 },
  atEdge: { paddingRight: 12 },
  // The basket's bar floats over the corner in which a receipt has its buttons.
  aboveBar: { paddingBottom: 84 },
}));
