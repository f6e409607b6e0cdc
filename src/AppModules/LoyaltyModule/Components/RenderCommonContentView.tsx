/*
 * Puts a heading above any content, so that the sections share their spacing and title style. The
 * caller says whether the device is in landscape; the component doesn't measure it.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { SCREEN_NAME } from '../LoyaltyConstants';

interface RenderCommonContentViewProps {
  readonly title: string;
  /** The content scrolls by itself, so it may be cut on wide screens. */
  readonly isInnerScrollView?: boolean;
  /**
   * Enlarges the title, and together with `isInnerScrollView` limits the height of the section.
   */
  readonly isLandscapeDevice: boolean;
  readonly children?: ReactNode;
}

/** A titled section of the loyalty page. */
export function RenderCommonContentView({
  title,
  isInnerScrollView = false,
  isLandscapeDevice,
  children,
}: RenderCommonContentViewProps) {
  const styles = useStyles();
  return (
    <K3VView
      screenName={SCREEN_NAME.RENDER_COMMON_VIEW}
      style={[styles.section, isInnerScrollView && isLandscapeDevice && styles.low]}
    >
      <K3VText
        role="heading"
        aria-level={2}
        screenName={SCREEN_NAME.RENDER_COMMON_VIEW}
        style={[styles.title, isLandscapeDevice && styles.wideTitle]}
      >
        {title}
      </K3VText>
      <View style={styles.content}>{children}</View>
    </K3VView>
  );
}

/**
 * `low` caps the whole section at 340, title included. `content` must be able to shrink into what
 * is left, or an inner scroll view would keep its full height and overflow instead of scrolling.
 */
const useStyles = makeStyles((colors) => ({
  section: { marginTop: 24 },
  low: { maxHeight: 340 },
  title: { ...typography('BOLD', 18), color: colors.textMain, marginBottom: 12 },
  wideTitle: typography('BOLD', 21),
  content: { flexShrink: 1 },
}));
