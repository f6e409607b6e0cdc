/*
 * Lays out a surface from top to bottom: title bar, fixed header, search, content and footer, with
 * a close button floating over the corner. The content is the part that gives way when space is
 * short. On the web it scrolls by itself, unless the footer is kept in view; then the page scrolls
 * and the footer's measured height is handed to the content as a CSS variable. Back and close are
 * passed to the owner, except that back falls to the navigation when no handler is given.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleSafeGoBack, type ScreenHandle } from '#/K3VBaseModule/Navigation/NavigationService';
import type { SchemeColorName } from '#/K3VBaseModule/UI/Theme/CustomerAppTheme';
import { COOKIE_ROOM } from '#/K3VBaseModule/UI/Theme/fixedToWindow';
import { useTheme } from '#/K3VBaseModule/UI/Theme/MUIThemeProvider';
import type { ElevationToken, RadiusToken, SpacingToken } from '#/K3VBaseModule/UI/Theme/Tokens';
import { useSchemeColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { Picture } from '#/platform/ui/picture';
import { Box, type BoxProps } from '../Box/Box';
import { Button } from '../Button/Button';
import { FONT_ICON } from '../Icons/IconNames';
import { boxShadow } from './boxShadow';
import { CardTitleBar } from './CardTitleBar';
import { KeyboardSticky } from './KeyboardSticky';

export interface CardProps extends BoxProps {
  readonly radius?: RadiusToken;
  readonly disableTopRadius?: boolean;
  readonly disableBottomRadius?: boolean;
  /**
   * Narrows the box's `unknown` to a token. The card turns it into a shadow itself and doesn't
   * pass it on.
   */
  readonly elevation?: ElevationToken;
  readonly color?: SchemeColorName;
  readonly bordered?: boolean;
  readonly borderColor?: SchemeColorName;
  readonly shadowColor?: SchemeColorName;
  /**
   * Pads the parts inside, not the card as a whole, so title bar and footer can reach its edges.
   */
  readonly p?: SpacingToken;
  readonly title?: string | null;
  /** False hides the title bar whatever there is for it. */
  readonly showHeader?: boolean;
  readonly showBack?: boolean;
  readonly headerButton?: ReactNode;
  readonly headerBorder?: boolean;
  readonly onRequestBack?: () => void;
  readonly navigation?: ScreenHandle;
  /**
   * Doesn't bring a title bar by itself; where there is one, it leaves room for the button.
   */
  readonly showClose?: boolean;
  readonly closeElevation?: boolean;
  readonly onRequestClose?: () => void;
  /** A band above the content that doesn't scroll. */
  readonly header?: () => ReactNode;
  readonly searchComponent?: ReactNode;
  readonly footer?: ReactNode;
  /**
   * Stands above the footer and outside its sticky part; without a `footer` it isn't shown.
   */
  readonly footerTopComponent?: ReactNode;
  readonly footerPadding?: StyleProp<ViewStyle>;
  /** Keeps the footer above the on-screen keyboard. */
  readonly stickyViewEnabled?: boolean;
  /** Of a card that a site's page scrolls: its footer stays at the window's foot until the card ends. */
  readonly keepsFooterInView?: boolean;
  /** Leaves room for the status bar. */
  readonly safeAreaInsets?: boolean;
  readonly bgImage?: string;
}

/**
 * For the web only. A native view doesn't scroll by style, so long content there has to bring its
 * own scroll view.
 */
const scrolling = { overflowY: 'auto' } as object;
// A box that hides what sticks out would also hold what is to stay in view.
const clipped = { overflow: 'clip' } as object;

/** The surface on which dialogs, sheets and blocks of a page put their content. */
export function Card({
  radius = 'lg',
  disableTopRadius = false,
  disableBottomRadius = false,
  elevation = 'none',
  color = 'white',
  bordered = false,
  borderColor = 'borderColor',
  shadowColor = 'defaultBlack',
  p = 'md',
  title,
  showHeader = true,
  showBack = false,
  headerButton,
  headerBorder = false,
  onRequestBack,
  navigation,
  showClose = false,
  closeElevation = false,
  onRequestClose,
  header,
  searchComponent,
  footer,
  footerTopComponent,
  footerPadding,
  stickyViewEnabled = false,
  keepsFooterInView = false,
  safeAreaInsets = false,
  bgImage,
  style,
  screenName,
  children,
  ...box
}: CardProps) {
  const theme = useTheme();
  const colors = useSchemeColors();
  const texts = useTexts();
  const { top } = useSafeAreaInsets();
  const corner = theme.borderRadius[radius];
  // An empty or null title counts as none, but a back arrow or header button alone is enough for a
  // bar.
  const hasTitleBar = showHeader && Boolean(showBack || title || headerButton);
  // Off the web `keepsFooterInView` has no effect, and the footer simply follows the content.
  const isFooterKept = keepsFooterInView && isWeb();
  // Stays 0 until the footer's first layout, and is measured only while the footer is kept. A
  // footer 80 high makes the room 80px plus `COOKIE_ROOM`.
  const [footerHeight, setFooterHeight] = useState(0);
  // What has the focus comes to stand above the footer.
  const roomAtFoot = { '--room-at-foot': `calc(${footerHeight}px + ${COOKIE_ROOM})` } as object;
  // Serves both the arrow and the title. An owner's `onRequestBack` replaces the navigation step,
  // it doesn't precede it.
  const goBack = () => (onRequestBack ? onRequestBack() : void handleSafeGoBack(navigation));

  // Hiding the overflow cuts picture and content at the rounded corners. For a kept footer
  // `clipped` comes later in the style list and replaces that value; the caller's `style` comes
  // last and can override both.
  const surface: ViewStyle = {
    boxShadow: boxShadow(Object.values(theme.elevation[elevation]), colors[shadowColor]),
    backgroundColor: colors[color],
    borderTopLeftRadius: disableTopRadius ? 0 : corner,
    borderTopRightRadius: disableTopRadius ? 0 : corner,
    borderBottomLeftRadius: disableBottomRadius ? 0 : corner,
    borderBottomRightRadius: disableBottomRadius ? 0 : corner,
    borderWidth: bordered ? 1 : 0,
    borderColor: colors[borderColor],
    overflow: 'hidden',
    zIndex: 1,
    paddingTop: safeAreaInsets ? top : undefined,
  };
  // The picture comes first so that the rest is drawn over it. The close button comes last and has
  // the highest `zIndex`, 10 against the footer's 9, so it stays on top and can be pressed.
  return (
    <Box {...box} screenName={screenName} style={[surface, isFooterKept && clipped, style]}>
      {bgImage ? <Picture source={{ uri: bgImage }} style={StyleSheet.absoluteFill} /> : null}
      {hasTitleBar && (
        <CardTitleBar
          title={title}
          showBack={showBack}
          headerButton={headerButton}
          hasLine={headerBorder}
          lineColor={borderColor}
          p={p}
          roomForClose={showClose}
          goBack={goBack}
          screenName={screenName}
        />
      )}
      {header && <View>{header()}</View>}
      {searchComponent ? <Box px={p}>{searchComponent}</Box> : null}
      <Box px={p} style={[styles.content, isFooterKept ? roomAtFoot : isWeb() && scrolling]}>
        <Box my={p} style={styles.grows}>
          {children}
        </Box>
      </Box>
      {footer ? (
        <>
          {footerTopComponent}
          <KeyboardSticky isEnabled={stickyViewEnabled} staysInView={isFooterKept}>
            <Box
              webID="card_footer"
              p="md"
              onLayout={
                isFooterKept
                  ? ({ nativeEvent }) => setFooterHeight(nativeEvent.layout.height)
                  : undefined
              }
              style={[
                styles.footer,
                { backgroundColor: colors.white },
                // Dark pages show no shadow.
                isFooterKept && { borderTopWidth: 1, borderColor: colors.borderColor },
                footerPadding,
              ]}
            >
              {footer}
            </Box>
          </KeyboardSticky>
        </>
      ) : null}
      {showClose && (
        <Button
          type="icon"
          size="md"
          color="default"
          icon={FONT_ICON.CLOSE}
          onPress={() => onRequestClose?.()}
          screenName={screenName}
          id="close"
          style={[
            styles.close,
            closeElevation && { boxShadow: boxShadow([theme.component.card.closeElevation]) },
          ]}
        >
          {texts.CLOSE}
        </Button>
      )}
    </Box>
  );
}

/**
 * `content` grows to push the footer down in a tall card and shrinks in a low one, so that bars
 * and footer keep their height. `grows` lets the children fill what is left.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, flexShrink: 1, flexBasis: 'auto' },
  grows: { flexGrow: 1 },
  footer: { boxShadow: '0 -2px 15px rgba(0, 0, 0, 0.12)', zIndex: 9 },
  close: { position: 'absolute', right: 16, top: 8, zIndex: 10 },
});
