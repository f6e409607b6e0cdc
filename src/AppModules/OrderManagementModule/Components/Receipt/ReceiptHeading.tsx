/*
 * Draws a receipt's title in one row with whatever is passed as children. One flag switches the
 * row layout, the text style and the heading level together, so a page title is announced as level
 * 1 and a pane title as level 2.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { SCREEN_NAME } from '../../OrderManagementViewIds';

interface ReceiptHeadingProps {
  readonly title: string;
  /** It heads a page, not a pane. */
  readonly isLarge?: boolean;
  /** At its end. */
  readonly children?: ReactNode;
}

/** Where the stack's header has no title. */
export function ReceiptHeading({ title, isLarge = false, children }: ReceiptHeadingProps) {
  // When `isLarge` is false the style array holds `false`, which React Native ignores, so the
  // plain row remains.
  const styles = useStyles();
  return (
    <View style={[styles.row, isLarge && styles.largeRow]}>
      <K3VText
        screenName={SCREEN_NAME.VIEW_ORDER}
        id={SCREEN_NAME.VIEW_ORDER}
        role="heading"
        aria-level={isLarge ? 1 : 2}
        style={isLarge ? styles.large : styles.title}
      >
        {title}
      </K3VText>
      {children}
    </View>
  );
}

/**
 * The large row fills the width up to 640 and is then centred: 400 wide on a 400 screen, 640 on a
 * 1000 one. `flexShrink` lets a long page title wrap rather than push the children out.
 */
const useStyles = makeStyles((colors) => ({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  largeRow: { width: '100%', maxWidth: 640, alignSelf: 'center', padding: 16, paddingTop: 32 },
  title: { ...typography('BOLD', 18, 25), color: brandText(colors) },
  large: { ...typography('BOLD', 28), flexShrink: 1, color: colors.textMain },
}));
