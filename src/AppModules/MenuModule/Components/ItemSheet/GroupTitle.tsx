/*
 * Lays out a heading row: the group's name on a coloured band at the start, and whatever the
 * caller passes as children at the end. The styles are exported along with the component, because
 * the children have to style their own text.
 */
import type { ReactNode } from 'react';
import { Animated, View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { VIEW_ID } from '../../MenuViewIds';
import { sheetText } from '../../Styles/sheetText';

export interface GroupTitleProps {
  readonly screenName?: string;
  /** The group's name. */
  readonly description?: string;
  /** In a group under another add-on, whose band has the margins. */
  readonly isNestedTitle?: boolean;
  /**
   * May be an animated value, which is why the band is an `Animated.View`; a plain view could not
   * follow it.
   */
  readonly bandColor?: Animated.WithAnimatedValue<string>;
  /** The badge behind the title. */
  readonly children: ReactNode;
}

/**
 * The band's left margin of -12 and its padding of 12 cancel out, so the title starts at the row's
 * own margin of 16, or at 0 when nested. On the web the widest band (85%), the narrowest badge
 * (15%), the gap of 8 and the margin of -12 add up to 4 less than the row, so both fit on one
 * line. A change to one of these numbers needs a look at the others.
 */
export const useGroupTitleStyle = makeStyles((colors) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: 16,
    marginTop: 10,
    marginBottom: 2,
    columnGap: 8,
  },
  nested: { marginHorizontal: 0 },
  // Its inner spacing must not move the title.
  band: {
    flexShrink: 1,
    marginLeft: -12,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 4,
    ...(isWeb() && { maxWidth: '85%' as const }),
  },
  title: { ...sheetText('BOLD', 17, 24), color: colors.textMain },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    columnGap: 4,
    ...(isWeb() && { minWidth: '15%' as const }),
  },
  badgeText: {
    ...sheetText('MEDIUM', 12, 19),
    color: colors.textMain,
    ...(isWeb() && { marginTop: 5 }),
  },
}));

/** An add-on group's name, with a badge at the end of the row. */
export function GroupTitle({
  screenName,
  description,
  isNestedTitle = false,
  bandColor,
  children,
}: GroupTitleProps) {
  const styles = useGroupTitleStyle();
  // Stands in for a missing or invalid name, so the heading keeps a text.
  const { PLEASE_SELECT } = useTexts();
  return (
    <View style={[styles.row, isNestedTitle && styles.nested]}>
      <Animated.View style={[styles.band, { backgroundColor: bandColor }]}>
        <K3VText
          screenName={screenName}
          id={VIEW_ID.PLEASE_SELECT}
          role="heading"
          aria-level={3}
          numberOfLines={2}
          style={styles.title}
        >
          {isValidString(description) ? description : PLEASE_SELECT}
        </K3VText>
      </Animated.View>
      <View style={styles.badge}>{children}</View>
    </View>
  );
}
