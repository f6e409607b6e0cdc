/*
 * Draws the sign at the bar's left end with an optional title, both inside one area that reacts to
 * touch. The area is kept out of the accessibility tree and the tab order, and the sign within
 * carries the label and the keyboard focus. Area and sign share one handler, so touch, keyboard
 * and screen reader all lead to the same action.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleSafeGoBack } from '#/K3VBaseModule/Navigation/NavigationService';
import { setFont } from '#/K3VBaseModule/UI/Theme/Fonts';
import { FONT_ICON, type IconName } from '../Icons/IconNames';
import { K3VIcon } from '../Icons/K3VIcon';
import { K3VTouchableOpacity } from '../K3VTouchableOpacity/K3VTouchableOpacity';
import { BarTitle } from './BarTitle';

interface LeftActionProps {
  readonly screenName: string;
  readonly id: string;
  readonly icon: IconName;
  readonly title?: string;
  /**
   * Replaces going back altogether; a handler that should also leave the screen has to do so
   * itself.
   */
  readonly onPress?: () => void;
}

/** The way back, with the title beside it. */
export function LeftAction({ screenName, id, icon, title, onPress }: LeftActionProps) {
  const texts = useTexts();
  const navigation = useNavigation();
  // The result of going back is discarded with `void`, as nothing here waits for it.
  const press = () => (onPress ? onPress() : void handleSafeGoBack(navigation));
  // The sign is the button for a screen reader; the title beside it stays a heading.
  return (
    <K3VTouchableOpacity
      screenName={screenName}
      id="left_action_button"
      role="none"
      accessible={false}
      tabIndex={-1}
      hitSlop={10}
      style={styles.area}
      onPress={press}
    >
      <K3VIcon
        icon={icon}
        size={24}
        aria-label={icon === FONT_ICON.CLOSE ? texts.CLOSE : texts.BACK}
        onPress={press}
      />
      {title ? (
        <BarTitle screenName={screenName} id={id} style={styles.title}>
          {title}
        </BarTitle>
      ) : null}
    </K3VTouchableOpacity>
  );
}

/**
 * Both the area and the title may shrink, so a long title is cut short on its one line before it
 * pushes the rest out of the bar.
 */
const styles = StyleSheet.create({
  area: { flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1, fontSize: setFont(17) },
});
