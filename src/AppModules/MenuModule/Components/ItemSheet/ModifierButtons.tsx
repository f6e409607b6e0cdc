import { View } from 'react-native';
import { ANALYTICS_EVENTS } from '#/K3VBaseModule/Analytics/AnalyticsEvents';
import { logEvent } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { firstLetterCapital } from '#/K3VBaseModule/Utils/Formatting';
import { isNonEmptyString } from '#/K3VBaseModule/Utils/Guards';
import type { CatalogueAddOn } from '../../AddOnModels';
import { VIEW_ID } from '../../MenuViewIds';
import { useAddOnStyle } from '../../Styles/AddOnStyle';
import { getModifierColor, getModifierStyle } from '../../Utils/AddOns/addOnLooks';

interface ModifierButtonsProps {
  readonly modifierList: readonly CatalogueAddOn[];
  /** The one that the next tap on an add-on applies. */
  readonly modifier: string;
  readonly onPress: (name: string) => void;
  readonly screenName?: string;
}

/** "No", "Less" and so on, for the add-on that is chosen next. */
export function ModifierButtons({
  modifierList,
  modifier,
  onPress,
  screenName,
}: ModifierButtonsProps) {
  const styles = useAddOnStyle();
  const colors = useColors();
  if (modifierList.length === 0) return null;

  function press(name: string) {
    logEvent(ANALYTICS_SCREENS.ADD_ON, ANALYTICS_EVENTS.MODIFIER_BUTTON);
    onPress(name);
  }
  return (
    <View style={styles.modifierGrid}>
      {modifierList.map(({ id, name = '' }) => (
        <View key={id} style={styles.modifierCell}>
          <K3VTouchableOpacity
            screenName={screenName}
            id={`${VIEW_ID.MODIFIER_ADD_ON}${id}`}
            role="switch"
            aria-checked={name === modifier}
            onPress={() => isNonEmptyString(name) && press(name)}
            style={[styles.defaultModifierStyle, getModifierStyle(name, modifier)]}
          >
            <K3VText
              screenName={screenName}
              id={`${VIEW_ID.MODIFIER_ADD_ON}${name}`}
              numberOfLines={1}
              style={[styles.modifierFont, { color: getModifierColor(name, modifier, colors) }]}
            >
              {firstLetterCapital(name)}
            </K3VText>
          </K3VTouchableOpacity>
        </View>
      ))}
    </View>
  );
}
