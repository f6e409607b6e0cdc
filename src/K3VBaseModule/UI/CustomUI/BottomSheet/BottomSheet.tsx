/*
 * Renders a modal sheet at the foot of the page, with a title band above the content. A backdrop
 * press, the modal's own close request and a downward drag all end in one `close`, which only
 * tells the owner: whether the sheet is open is not kept here. The drag handlers lie on the title
 * band alone, while the offset they produce moves the whole sheet.
 */
import type { ReactNode } from 'react';
import { Animated, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { sheetSurface } from '#/K3VBaseModule/UI/Theme/dialogLook';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { Box } from '../Box/Box';
import { Card } from '../Card/Card';
import { Heading } from '../Heading/Heading';
import {
  ModalPresentation,
  type ModalPresentationProps,
} from '../K3VModalWrapper/ModalPresentation';
import { K3VStatusBar } from '../K3VStatusBar/K3VStatusBar';
import { SheetHandle } from './SheetHandle';
import { useSheetDrag } from './useSheetDrag';

interface BottomSheetProps extends ModalPresentationProps {
  readonly title?: string;
  readonly onRequestClose?: () => void;
  readonly children?: ReactNode;
}

/**
 * `flex-end` puts the sheet at the bottom. The card must be able to shrink, or tall content would
 * push it past the sheet's 90%.
 */
const useStyles = makeStyles((colors) => ({
  frame: { margin: 0, justifyContent: 'flex-end' },
  sheet: { ...sheetSurface(colors), maxHeight: '90%' },
  card: { flexShrink: 1 },
  header: { boxShadow: '0 1px 9px rgba(0, 0, 0, 0.05)' },
}));

/** Any content under a title, sliding up over the page. */
export function BottomSheet({ title, onRequestClose, children, ...modal }: BottomSheetProps) {
  const styles = useStyles();
  const { bottom } = useSafeAreaInsets();
  // Does nothing without a handler. It is passed after `...modal`, so callers can change the
  // animation but not how the sheet closes.
  const close = () => onRequestClose?.();
  const drag = useSheetDrag(close);
  return (
    <ModalPresentation
      animationIn="slideInUp"
      animationInTiming={250}
      {...modal}
      onBackdropPress={close}
      onRequestClose={close}
      style={styles.frame}
      aria-label={title}
    >
      <K3VStatusBar isModal />
      <Animated.View style={[styles.sheet, drag.style]}>
        <Card disableBottomRadius p="none" style={styles.card}>
          <View {...drag.handlers} style={styles.header}>
            <SheetHandle />
            <Box px="md" pb="md">
              <Heading level={2} size="h6" align="center" spacing="none">
                {title}
              </Heading>
            </Box>
          </View>
          <Box p="md" style={{ marginBottom: bottom }}>
            {children}
          </Box>
        </Card>
      </Animated.View>
    </ModalPresentation>
  );
}
