/*
 * Draws a single alert: a warning icon with a short text, and after a failed load a second text
 * about technical difficulties. `isFailed` alone picks the main text, the additional style and
 * whether the second text is there, so a caller that leaves it out gets the notice of an empty
 * menu.
 */
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { VIEW_ID } from '../../MenuViewIds';
import { useNewMenuStyle } from '../../Styles/NewMenuStyle';

/** Says that the menu is empty, or that it couldn't be loaded. */
export function MenuNotice({ isFailed = false }: { readonly isFailed?: boolean }) {
  const styles = useNewMenuStyle();
  const texts = useTexts();
  return (
    <View role="alert" style={styles.emptyBody}>
      <K3VText
        screenName="menu_screen"
        id={VIEW_ID.EMPTY_MENU_TEXT}
        style={[styles.noItemText, isFailed && styles.serviceUnavilableText]}
      >
        <K3VIcon name={FONT_ICON.WARNING} size={21} style={styles.warningIcon} />{' '}
        {isFailed ? texts.SERVICE_UNAVAILABLE : texts.NO_ITEMS_MSG_MENU}
      </K3VText>
      {isFailed && <K3VText style={styles.noItemText}>{texts.TECHNICAL_DIFFICULTIES}</K3VText>}
    </View>
  );
}
