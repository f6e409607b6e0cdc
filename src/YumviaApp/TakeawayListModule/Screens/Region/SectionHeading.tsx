/*
 * Draws the heading of a section: an icon and a title in one row, and an optional line of text
 * below. The town's sections and its popular cuisines share it and so look alike. The title is a
 * heading of level 2, which puts the cuisine names, at level 3, beneath it for screen readers.
 */
import { View } from 'react-native';
import { useHeadingCase } from '#/K3VBaseModule/Localization/useHeadingCase';
import { K3VIcon, K3VText } from '#/K3VBaseModule/UI/CustomUI';
import type { IconName } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';

interface SectionHeadingProps {
  readonly icon: IconName;
  readonly title: string;
  /**
   * Left out or empty, it draws no element at all, so no gap is kept for it.
   */
  readonly subTitle?: string;
}

export function SectionHeading({ icon, title, subTitle }: SectionHeadingProps) {
  const styles = useStyles();
  // Comes last in the title's styles, so it wins wherever the two set the same property.
  const headingCase = useHeadingCase();
  const { primaryColor } = useColors();
  return (
    <View style={styles.heading}>
      <View style={styles.row}>
        <K3VIcon icon={icon} size={28} color={primaryColor} />
        <K3VText role="heading" aria-level={2} style={[styles.title, headingCase]}>
          {title}
        </K3VText>
      </View>
      {subTitle ? <K3VText style={styles.subTitle}>{subTitle}</K3VText> : null}
    </View>
  );
}

/**
 * The title's flex gives it the width left beside the icon, so a long title wraps instead of
 * running out of the row.
 */
const useStyles = makeStyles((colors) => ({
  heading: { gap: 4, paddingHorizontal: 8, paddingTop: 32, paddingBottom: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { ...typography('BOLD', 22), flex: 1 },
  subTitle: { ...typography('REGULAR', 15, 22), color: colors.textGrey },
}));
