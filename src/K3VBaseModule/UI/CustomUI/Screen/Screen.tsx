import type { ReactNode } from 'react';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { KeyboardAwareScrollView } from '#/platform/ui/keyboard';
import { K3VText } from '../K3VText/K3VText';

interface Frame {
  /** Shown on wide screens, whose header has no title. */
  readonly heading?: string;
  readonly columnWidth?: number;
}

/** The frame of `Screen` for a page that is one long list: `<AnyList {...frame} />`. */
export function useListFrame({ heading, columnWidth = 760 }: Frame = {}) {
  const styles = useStyles();
  const isWide = useIsWide();
  return {
    style: styles.page,
    contentContainerStyle: [styles.column, { maxWidth: columnWidth }],
    ListHeaderComponent:
      isWide && heading ? (
        <K3VText role="heading" aria-level={1} style={styles.heading}>
          {heading}
        </K3VText>
      ) : null,
  };
}

interface ScreenFrameProps extends Frame {
  /** How far above the keyboard the focused field stays. */
  readonly bottomOffset?: number;
  readonly children?: ReactNode;
}

/** A page: its content stands in a column, and it scrolls at the full width of the window. */
export function Screen({ bottomOffset, children, ...frame }: ScreenFrameProps) {
  const { ListHeaderComponent: heading, ...look } = useListFrame(frame);
  return (
    <KeyboardAwareScrollView {...look} bottomOffset={bottomOffset}>
      {heading}
      {children}
    </KeyboardAwareScrollView>
  );
}

const useStyles = makeStyles((colors) => ({
  page: { flex: 1, backgroundColor: colors.grey },
  column: { flexGrow: 1, width: '100%', alignSelf: 'center', padding: 16, paddingBottom: 32 },
  heading: { ...typography('BOLD', 28), paddingTop: 16, paddingBottom: 20 },
}));
