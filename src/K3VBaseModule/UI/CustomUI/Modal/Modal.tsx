/*
 * Shows a card, or bare children, in a modal window whose size, margin and corner radius come from
 * the theme's entry for `size`. It keeps no open state: `visible` and the focus of the screen
 * decide together, and ways of closing only call `requestClose`. The tokens and the window's
 * measures become the `dialog` style, which the box around the card wears, while the card fills
 * that box.
 */
import { useIsFocused } from '@react-navigation/native';
import { type DimensionValue, useWindowDimensions, type ViewStyle } from 'react-native';
import type { SchemeColorName } from '#/K3VBaseModule/UI/Theme/CustomerAppTheme';
import { dialogSurface } from '#/K3VBaseModule/UI/Theme/dialogLook';
import { useTheme } from '#/K3VBaseModule/UI/Theme/MUIThemeProvider';
import type { SpacingToken, Theme } from '#/K3VBaseModule/UI/Theme/Tokens';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { Box } from '../Box/Box';
import { Card, type CardProps } from '../Card/Card';
import { K3VModalWrapper } from '../K3VModalWrapper/K3VModalWrapper';
import type { ModalPresentationProps } from '../K3VModalWrapper/ModalPresentation';
import { K3VStatusBar } from '../K3VStatusBar/K3VStatusBar';

type Size = keyof Theme['component']['modal']['size'];

/**
 * With an `animationType` and no `animationIn`, the latter stays undefined in place of its usual
 * 'slideInUp'.
 */
type Presentation = Pick<
  ModalPresentationProps,
  | 'animationType'
  | 'animationIn'
  | 'animationInTiming'
  | 'animationOutTiming'
  | 'transparent'
  | 'onModalHide'
>;

interface CardDialogProps extends Omit<CardProps, 'style' | 'height'>, Presentation {
  readonly visible?: boolean;
  /**
   * Has to make `visible` false itself; until then the dialog stays.
   */
  readonly requestClose: () => void;
  /** Keeps the dialog when someone presses beside it. */
  readonly disablebackDrop?: boolean;
  readonly size?: Size;
  /**
   * Null and undefined both mean as high as the window and the margins allow.
   */
  readonly height?: number | null;
  /** Between the dialog and the sides of a narrow window. */
  readonly sideMargin?: number;
  /** False draws the children without a card under them. */
  readonly withCard?: boolean;
  readonly color?: SchemeColorName;
  /**
   * Reaches the card only, so it has no effect when `withCard` is false.
   */
  readonly style?: ViewStyle;
  /** For a dialog whose title isn't the card's. */
  readonly 'aria-label'?: string;
}

interface SizeTokens {
  readonly width?: DimensionValue;
  readonly height?: DimensionValue;
  readonly margin?: SpacingToken;
}

/**
 * Upper limit for a size whose tokens give no height.
 */
const HIGHEST = 767;

/** A card of one of three sizes over the page; it hides while its screen is covered by another. */
export function Modal({
  visible = false,
  requestClose,
  disablebackDrop = false,
  size = 'sm',
  height,
  sideMargin,
  withCard = true,
  animationType,
  animationIn = animationType ? undefined : 'slideInUp',
  animationInTiming = 250,
  animationOutTiming,
  transparent,
  onModalHide,
  'aria-label': label,
  style,
  children,
  ...rest
}: CardDialogProps) {
  const theme = useTheme();
  const surface = dialogSurface(useColors());
  const window = useWindowDimensions();
  // Losing focus hides the dialog without a call to `requestClose`, so it is back when the screen
  // regains focus with `visible` still true.
  const isFocused = useIsFocused();
  const tokens: SizeTokens = theme.component.modal.size[size] ?? {};
  const { width: maxWidth, height: maxHeight = HIGHEST, margin = 'xxl' } = tokens;
  // The height below needs a number: a token such as '10%' becomes NaN and then 0.
  const room = Number(theme.spacing[margin]) || 0;
  const usualMargin = size === 'fullScreen' ? 0 : theme.spacing.md;
  const radius = size === 'fullScreen' ? 'none' : size;
  // In a window 600 high, with `room` 40 and `usualMargin` 16, no height gives min(520, 568) =
  // 520, and a height of 700 gives 568. `maxHeight` can lower either.
  const dialog: ViewStyle = {
    ...(withCard && { ...surface, borderRadius: theme.borderRadius[radius] }),
    width: '100%',
    maxWidth,
    // A low window must not cut the buttons off.
    height: Math.min(height ?? window.height - 2 * room, window.height - 2 * usualMargin),
    maxHeight,
    marginHorizontal: 'auto',
    overflow: 'hidden',
  };
  return (
    <K3VModalWrapper
      isVisible={visible && isFocused}
      style={{ margin: 0, paddingHorizontal: sideMargin ?? usualMargin }}
      transparent={transparent}
      animationType={animationType}
      animationIn={animationIn}
      animationInTiming={animationInTiming}
      animationOutTiming={animationOutTiming}
      onBackdropPress={disablebackDrop ? undefined : requestClose}
      onRequestClose={requestClose}
      onModalHide={onModalHide}
      aria-label={label ?? rest.title ?? undefined}
    >
      <K3VStatusBar isModal />
      <Box my={margin} style={dialog}>
        {withCard ? (
          <Card
            radius={radius}
            onRequestClose={requestClose}
            {...rest}
            style={[{ height: '100%' }, style]}
          >
            {children}
          </Card>
        ) : (
          children
        )}
      </Box>
    </K3VModalWrapper>
  );
}
