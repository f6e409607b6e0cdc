import { type ReactNode, type RefObject, useState } from 'react';
import {
  type ScrollViewInstance,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { Box } from '#/K3VBaseModule/UI/CustomUI/Box/Box';
import { Heading } from '#/K3VBaseModule/UI/CustomUI/Heading/Heading';
import { Glyph } from '#/K3VBaseModule/UI/CustomUI/Icons/Glyph';
import { FONT_ICON, type IconName } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { useTheme } from '#/K3VBaseModule/UI/Theme/MUIThemeProvider';
import { useScreenModes } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { useSchemeColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { isLandscapeScreen, isWeb } from '#/K3VBaseModule/Utils/Platform';
import { animateNextLayout } from '#/platform/ui/layoutAnimation';

interface AccordionProps {
  /** Without it there is no header, so nothing that could open the card. */
  readonly title?: string;
  /** Stands before the title. */
  readonly icon?: IconName;
  readonly style?: StyleProp<ViewStyle>;
  readonly duration?: number;
  /** On wide sites it scrolls down to what has opened. */
  readonly scrollViewRef?: RefObject<ScrollViewInstance | null>;
  readonly onOpen?: () => void;
  readonly onClose?: () => void;
  readonly children?: ReactNode;
}

/** A card that a press on its title opens and closes. */
export function Accordion({
  title = 'accordionTitle',
  icon,
  style,
  duration = 500,
  scrollViewRef,
  onOpen,
  onClose,
  children,
}: AccordionProps) {
  const theme = useTheme();
  const colors = useSchemeColors();
  const isLandscape = isLandscapeScreen(useScreenModes());
  const [isOpen, setIsOpen] = useState(false);
  // What was typed stays when the card closes.
  const [hasBeenOpen, setHasBeenOpen] = useState(false);

  function toggle() {
    animateNextLayout();
    setIsOpen(!isOpen);
    setHasBeenOpen(true);
    if (isOpen) onClose?.();
    else {
      onOpen?.();
      if (isWeb() && isLandscape)
        setTimeout(() => scrollViewRef?.current?.scrollToEnd({ animated: true }), duration + 10);
    }
  }

  return (
    <Box
      p="md"
      mb="md"
      style={[{ backgroundColor: colors.grey, borderRadius: theme.borderRadius.sm }, style]}
    >
      {title !== '' && (
        <K3VTouchableOpacity onPress={toggle} aria-expanded={isOpen} style={styles.header}>
          <Heading level={2} size="h6" spacing="none" textTransform="uppercase" icon={icon}>
            {title}
          </Heading>
          <Glyph
            name={isOpen ? FONT_ICON.ARROW_UP : FONT_ICON.ARROW_DOWN}
            size={20}
            color={colors.textGrey}
          />
        </K3VTouchableOpacity>
      )}
      {hasBeenOpen && <View style={isOpen ? styles.open : styles.closed}>{children}</View>}
    </Box>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 16,
    margin: -16,
  },
  open: { paddingTop: 20 },
  closed: { display: 'none' },
});
