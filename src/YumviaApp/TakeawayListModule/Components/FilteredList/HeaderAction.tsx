/*
 * Draws a bar with the back arrow and title on the left and, when a search handler is given, a
 * search button on the right. The arrow sits inside a touchable row and both call the same
 * handler, so a touch on the title goes back too, while keys and screen readers meet a single
 * button.
 */
import { StyleSheet, View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { firstLetterUppercase } from '#/K3VBaseModule/Utils/Formatting';
import { touchArea } from '#/K3VBaseModule/Utils/ScreenModes';
import { VIEW_ID } from '../../TakeawayListViewIds';

interface HeaderActionProps {
  readonly screenName: string;
  readonly title: string;
  /**
   * Has to go to both the row and the arrow: the row is hidden from focus and from screen readers,
   * so the arrow is the way back for them.
   */
  readonly onBack: () => void;
  /** Without it there is no search icon. */
  readonly onSearch?: () => void;
}

/** The title bar of a list on an upright screen. */
export function HeaderAction({ screenName, title, onBack, onSearch }: HeaderActionProps) {
  const texts = useTexts();
  // With no search button the row is the only child, and space-between leaves it at the left edge.
  return (
    <View style={styles.bar}>
      {/* The arrow is the button for keys and screen readers; the title stays a heading. */}
      <K3VTouchableOpacity
        screenName={screenName}
        id={VIEW_ID.BRANDED_TA_HEADER_TITLE}
        role="none"
        accessible={false}
        focusable={false}
        hitSlop={touchArea(30, 10, 5, 10)}
        style={styles.back}
        onPress={onBack}
      >
        <K3VIcon
          screenName={screenName}
          id={VIEW_ID.BACK_ARROW}
          icon={FONT_ICON.BACK}
          size={24}
          aria-label={texts.BACK}
          onPress={onBack}
        />
        <K3VText role="heading" aria-level={1} numberOfLines={1} style={styles.title}>
          {firstLetterUppercase(title)}
        </K3VText>
      </K3VTouchableOpacity>
      {onSearch && (
        <K3VTouchableOpacity
          screenName={screenName}
          id={VIEW_ID.SEARCH_ICON_VIEW}
          aria-label={texts.SEARCH}
          style={styles.search}
          onPress={onSearch}
        >
          <K3VIcon
            screenName={screenName}
            id={VIEW_ID.SEARCH_ICON}
            icon={FONT_ICON.SEARCH}
            size={24}
          />
        </K3VTouchableOpacity>
      )}
    </View>
  );
}

/**
 * Both the row and the title may shrink, since React Native's default is not to; a long title is
 * then cut to its one line and doesn't push the search button off the bar. The search button is 24
 * + 2 × 10 = 44 wide, so a radius of 22 makes it round. Its padding of 10 and the bar's 6 put the
 * icon 16 from the right edge, as far as the arrow is from the left.
 */
const styles = StyleSheet.create({
  bar: {
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: 16,
    paddingRight: 6,
  },
  back: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: { ...typography('BOLD', 20), flexShrink: 1 },
  search: { padding: 10, borderRadius: 22 },
});
