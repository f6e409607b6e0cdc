/*
 * Draws a bordered notice with an alert band and a text that opens the details when pressed. It
 * keeps no state: the press asks the owner to set a named flag, and the owner shows the popup.
 * Nothing here looks at the order, so the caller decides whether the notice belongs on the page.
 */
import { memo } from 'react';
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { VIEW_ID } from '../../OrderManagementViewIds';
import { useItemSubstitutedInfoStyle } from './itemSubstitutedInfoStyle';

export interface ItemSubstitutedInfoWidgetProps {
  /**
   * The name is a literal type, so a misspelt flag fails to compile. The notice only ever passes
   * true; setting the flag back is left to the owner.
   */
  readonly setState: (name: 'showItemsSubstitutedPopup', value: boolean) => void;
  readonly screenName?: string;
}

/** Tells that the takeaway replaced something or left it out. */
export const ItemSubstitutedInfoWidget = memo(function ItemSubstitutedInfoWidget({
  setState,
  screenName,
}: ItemSubstitutedInfoWidgetProps) {
  // The same style set serves the popup, so a change to the band, title or text shows in both
  // places.
  const styles = useItemSubstitutedInfoStyle();
  const { yellow } = useColors();
  const texts = useTexts();
  return (
    <View style={styles.widget}>
      <View style={styles.band}>
        <K3VIcon icon={FONT_ICON.ALERT} size={25} color={yellow} />
        <K3VText
          screenName={screenName}
          id={VIEW_ID.IMPORTANT_ORDER_INFO_HEADER}
          style={styles.title}
        >
          {texts.IMPORTANT_ORDER_UPDATE}
        </K3VText>
      </View>
      <K3VTouchableOpacity
        style={styles.touchable}
        onPress={() => setState('showItemsSubstitutedPopup', true)}
      >
        <K3VText
          screenName={screenName}
          id={VIEW_ID.SUBSTITUTED_ITEMS_DESCRIPTION}
          style={styles.text}
        >
          {`${texts.ORDER_ITEM_SUBSTITUTED_TEXT} `}
          <K3VText screenName={screenName} id={VIEW_ID.CLICK_HERE_TOUCHABLE} style={styles.link}>
            {texts.CLICK_HERE_FOR_MORE_INFO}
          </K3VText>
        </K3VText>
      </K3VTouchableOpacity>
    </View>
  );
});
