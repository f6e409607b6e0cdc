/*
 * Lays out a modal screen inside `ModalWrapper`: a heading row with the close button, a body that
 * scrolls, and a footer. The close button, a press on the backdrop and a downward drag all end in
 * `close`, so they behave alike. `isWide` picks between two shapes: a box as high as its content
 * with round lower corners, or a sheet that grows to the bottom edge and can be dragged by its
 * heading row. The surface is drawn here, which is why `container` is false unless a caller asks
 * for the wrapper's box as well.
 */
import type { ReactNode, Ref } from 'react';
import { Animated, Keyboard, type ScrollViewInstance, type TextStyle, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleSafeGoBack, type ScreenHandle } from '#/K3VBaseModule/Navigation/NavigationService';
import { useTheme } from '#/K3VBaseModule/UI/Theme/MUIThemeProvider';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import type { Theme } from '#/K3VBaseModule/UI/Theme/Tokens';
import { useSchemeColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { isLandscapeScreen } from '#/K3VBaseModule/Utils/Platform';
import { isTabletLandscape, isTabletPortrait } from '#/K3VBaseModule/Utils/ScreenModes';
import { KeyboardAwareScrollView } from '#/platform/ui/keyboard';
import { SheetHandle } from '../BottomSheet/SheetHandle';
import { useSheetDrag } from '../BottomSheet/useSheetDrag';
import { Box } from '../Box/Box';
import { Button } from '../Button/Button';
import { FlexBox } from '../FlexBox/FlexBox';
import { Heading } from '../Heading/Heading';
import { FONT_ICON } from '../Icons/IconNames';
import { K3VStatusBar } from '../K3VStatusBar/K3VStatusBar';
import { ModalWrapper, type ModalWrapperProps } from '../ModalWrapper/ModalWrapper';
import { MODAL_TYPES } from '../ModalWrapper/modalKinds';

/**
 * `webType` matters only with `container` true, since the wrapper reads it for its own box alone.
 */
interface ModalLayoutProps
  extends Pick<ModalWrapperProps, 'container' | 'webType' | 'mobileType' | 'onBackdropPress'> {
  /**
   * Picks the theme entry that gives both the greatest width and the look of the surface.
   */
  readonly size?: keyof Theme['pages']['modal'];
  readonly title?: string | null;
  readonly align?: TextStyle['textAlign'];
  readonly showClose?: boolean;
  /** False for content that scrolls itself, such as a list. */
  readonly showScrollView?: boolean;
  /**
   * Replaces going back, so a caller that passes it must leave the screen itself.
   */
  readonly onRequestClose?: () => void;
  readonly navigation?: ScreenHandle;
  readonly footer?: ReactNode;
  /**
   * Stays unattached when `showScrollView` is false.
   */
  readonly scrollViewRef?: Ref<ScrollViewInstance> | null;
  readonly children?: ReactNode;
}

/** The close button with the room around it. */
const CLOSE_SIZE = 68;

/**
 * Each layer from `place` down to `scroll` may shrink. Without that, a long body would push the
 * footer out of the window in place of scrolling.
 */
const useStyles = makeStyles(() => ({
  // No wider than the dialog: beside and above it, presses reach the backdrop.
  place: { flexShrink: 1, width: '100%', alignSelf: 'center', pointerEvents: 'box-none' },
  dialog: { overflow: 'hidden', justifyContent: 'center', zIndex: 9 },
  drag: { flexShrink: 1, flexGrow: 1, width: '100%', alignSelf: 'center' },
  content: { width: '100%', flexShrink: 1, alignSelf: 'center', overflow: 'hidden' },
  handle: { position: 'absolute', top: 0, left: 0, right: 0 },
  close: { position: 'absolute', top: 0, right: 0, padding: 16 },
  scroll: { flexGrow: 1, flexShrink: 1 },
}));

/** The standard layout of a modal screen: title, scrolling body and footer. */
export function ModalLayout({
  size = 'md',
  title,
  align,
  showClose = true,
  showScrollView = true,
  onRequestClose,
  navigation,
  footer,
  scrollViewRef,
  container = false,
  webType = MODAL_TYPES.OTHERS,
  mobileType = MODAL_TYPES.BOTTOM_SHEET,
  onBackdropPress,
  children,
}: ModalLayoutProps) {
  const styles = useStyles();
  const theme = useTheme();
  const colors = useSchemeColors();
  const { CLOSE } = useTexts();
  const { top, bottom } = useSafeAreaInsets();
  const modes = useScreenModes();
  // Tablets count as wide in both orientations.
  const isWide = isLandscapeScreen(modes) || isTabletLandscape(modes) || isTabletPortrait(modes);

  function close() {
    // Comes first, so the keyboard goes away whichever way the screen is left.
    Keyboard.dismiss();
    if (onRequestClose) onRequestClose();
    else handleSafeGoBack(navigation);
  }
  // The drag's style moves the whole content, but its handlers sit on the heading row alone, so a
  // finger on the body scrolls. With neither a title nor a close button there is no such row, and
  // the sheet can't be dragged.
  const drag = useSheetDrag(close);
  // A sheet takes all the height below the top inset and a gap: an inset of 44 and a `spacing.lg`
  // of 24 leave 68 above it. A wide box doesn't grow, and keeps the bottom inset as a margin.
  const place = {
    maxWidth: theme.pages.modal[size].maxWidth,
    flexGrow: isWide ? 0 : 1,
    paddingTop: isWide ? top : top + theme.spacing.lg,
    marginBottom: isWide ? bottom : 0,
  };
  const bottomRadius = isWide ? 16 : 0;
  // The close button is positioned absolutely and takes no room of its own, so the row reserves 68
  // in height and at the right. A centred title gets the same on the left to stay in the middle:
  // in a dialog 400 wide it has 264, centred on 200.
  const roomForClose = showClose && {
    minHeight: CLOSE_SIZE,
    paddingRight: CLOSE_SIZE,
    paddingLeft: align === 'center' ? CLOSE_SIZE : undefined,
  };
  // The later lines win over the theme's entry. The bottom inset is padding here for a sheet, so
  // that its white reaches the screen's edge; a wide box has it as a margin in `place`, and it
  // never counts twice.
  const surface = {
    ...theme.pages.modal[size],
    backgroundColor: colors.white,
    borderBottomLeftRadius: bottomRadius,
    borderBottomRightRadius: bottomRadius,
    paddingBottom: isWide ? 0 : bottom,
  };

  // `customBackDropPress` goes with `backDropPressAction`: without the flag the wrapper would go
  // back by itself and pass over `onRequestClose`.
  return (
    <ModalWrapper
      webType={webType}
      mobileType={mobileType}
      container={container}
      onBackdropPress={onBackdropPress}
      customBackDropPress
      backDropPressAction={close}
      aria-label={title ?? undefined}
    >
      <K3VStatusBar isModal />
      <View style={[styles.place, place]}>
        <FlexBox
          id="modalDilogue"
          flexDirection="column"
          flexGrow={isWide ? 0 : 1}
          flexShrink={1}
          flexBasis="auto"
          width="100%"
          style={styles.dialog}
        >
          <Animated.View style={[styles.drag, drag.style]}>
            <Box id="modalContent" style={[styles.content, !isWide && { flexGrow: 1 }, surface]}>
              {(isValidString(title) || showClose) && (
                <FlexBox
                  flexDirection="column"
                  px="md"
                  py="lg"
                  style={roomForClose}
                  {...(!isWide && drag.handlers)}
                >
                  {!isWide && (
                    <View style={styles.handle}>
                      <SheetHandle />
                    </View>
                  )}
                  {isValidString(title) && (
                    <Heading level={1} size="h5" align={align} spacing="none">
                      {title}
                    </Heading>
                  )}
                  {showClose && (
                    <Box style={styles.close}>
                      <Button
                        type="icon"
                        size="md"
                        color="default"
                        icon={FONT_ICON.CLOSE}
                        id="close"
                        onPress={close}
                      >
                        {CLOSE}
                      </Button>
                    </Box>
                  )}
                </FlexBox>
              )}
              {showScrollView ? (
                <KeyboardAwareScrollView
                  ref={scrollViewRef}
                  bottomOffset={100}
                  style={styles.scroll}
                >
                  <Box px="md" py="md">
                    {children}
                  </Box>
                </KeyboardAwareScrollView>
              ) : (
                children
              )}
              {footer ? (
                <FlexBox flexDirection="column" px="md" py="lg">
                  {footer}
                </FlexBox>
              ) : null}
            </Box>
          </Animated.View>
        </FlexBox>
      </View>
    </ModalWrapper>
  );
}
