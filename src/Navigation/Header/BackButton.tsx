/*
 * Draws an arrow and a title inside one touchable area. A press on the area or on the arrow runs
 * the same goBack, while the properties in asButton settle which of the two is the button for
 * assistive tools. AppHeader also falls back to it when a screen's own parts fail.
 */
import { Text } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { getScreenTitle } from '#/K3VBaseModule/Navigation/getScreenTitle';
import { handleSafeGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import type { StackHeaderProps } from '#/platform/ui/stackNavigator/types';
import { useHeaderStyles } from './useHeaderStyles';

/** The way back, with the title of the screen that it leaves. */
export function BackButton({ navigation, route, options }: StackHeaderProps) {
  const styles = useHeaderStyles();
  const texts = useTexts();
  // A blank leaves it out.
  const title = (options.headerTitle || getScreenTitle(route.name, texts)).trim();
  // An onBackPress takes over completely: handleSafeGoBack isn't run after it.
  const goBack = () => (options.onBackPress ? options.onBackPress() : handleSafeGoBack(navigation));
  // The arrow is the button for a screen reader; the title beside it stays a heading. A receipt has
  // no arrow.
  const hasArrow = route.name !== SCREEN_OPTIONS.RECEIPT_VIEW_SCREEN.route_name;
  // Without an arrow the area itself has to carry a name: the back text, a colon and the title, or
  // the back text alone when there is no title.
  const asButton = hasArrow
    ? ({ role: 'none', accessible: false, tabIndex: -1 } as const)
    : { 'aria-label': title ? `${texts.BACK}: ${title}` : texts.BACK };
  // Either part can be missing. A headerTitle of one space is truthy, so getScreenTitle isn't
  // asked, and it trims to nothing; an empty one does lead to getScreenTitle.
  return (
    <K3VTouchableOpacity
      screenName={route.name}
      id="left_action_button"
      {...asButton}
      style={styles.backButton}
      onPress={goBack}
    >
      {hasArrow && (
        <K3VIcon
          screenName={route.name}
          id="back_icon"
          name={FONT_ICON.BACK}
          size={24}
          color={options.leftIconColor}
          aria-label={texts.BACK}
          onPress={goBack}
        />
      )}
      {title ? (
        <Text
          role="heading"
          aria-level={1}
          numberOfLines={1}
          style={[styles.title, options.leftIconColor ? { color: options.leftIconColor } : null]}
        >
          {title}
        </Text>
      ) : null}
    </K3VTouchableOpacity>
  );
}
