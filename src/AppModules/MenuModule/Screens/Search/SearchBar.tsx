import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { CloseButton } from '#/K3VBaseModule/UI/CustomUI/CloseButton/CloseButton';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTextInput } from '#/K3VBaseModule/UI/CustomUI/K3VTextInput/K3VTextInput';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { outlineStyles } from '#/K3VBaseModule/UI/Theme/WebTokens';
import type { ShownCategory } from '../../MenuModels';
import { SCREEN_NAME, VIEW_ID } from '../../MenuViewIds';
import { useMenuListStyle } from '../../Styles/MenuListStyle';
import { AnimatedPlaceHolder } from './AnimatedPlaceHolder';

const screenName = SCREEN_NAME.MENU_SEARCH_SCREEN;
const TOUCH_AREA = { left: 20, top: 10, right: 20, bottom: 10 };

interface SearchBarProps {
  readonly menu: readonly ShownCategory[];
  readonly value: string;
  readonly hasResult: boolean;
  readonly onChange: (text: string) => void;
  readonly onClose: () => void;
}

export function SearchBar({ menu, value, hasResult, onChange, onClose }: SearchBarProps) {
  const styles = useMenuListStyle();
  const texts = useTexts();
  return (
    <K3VView
      screenName={screenName}
      id={VIEW_ID.MENU_CLOSE_ICON_CONTAINER}
      style={hasResult ? styles.searchMainViewWithResult : styles.searchMainView}
    >
      <K3VTouchableOpacity
        screenName={screenName}
        id={VIEW_ID.BACK_ICON_CONTAINER}
        aria-label={texts.BACK}
        hitSlop={TOUCH_AREA}
        onPress={onClose}
      >
        <K3VIcon
          screenName={screenName}
          id={VIEW_ID.BACK_ARROW}
          name={FONT_ICON.BACK}
          size={24}
          style={styles.backIconStyle}
        />
      </K3VTouchableOpacity>
      <View style={value ? styles.searchSubView : styles.SearchWithBack}>
        <K3VIcon
          screenName={screenName}
          id={VIEW_ID.SEARCH_ICON}
          name={FONT_ICON.SEARCH}
          size={22}
          style={styles.searchIcon}
        />
        <View style={styles.searchSecondaryView}>
          <K3VTextInput
            screenName={screenName}
            id={VIEW_ID.MENU_HEADER_SEARCH_TEXT_INPUT}
            autoFocus
            aria-label={texts.SEARCH_FOR_AN_ITEM}
            placeholder={menu.length === 0 ? texts.SEARCH_FOR_AN_ITEM : undefined}
            value={value}
            onChangeText={onChange}
            style={[styles.searchTextInputContainer, outlineStyles]}
          />
          {!value && menu.length > 0 && <AnimatedPlaceHolder data={menu} />}
        </View>
        {value !== '' && (
          <CloseButton
            screenName={screenName}
            id={VIEW_ID.MENU_CLOSE_ICON_CONTAINER}
            aria-label={texts.CLEAR}
            size={10}
            hitSlop={TOUCH_AREA}
            style={styles.searchTouchStyle}
            onPress={() => onChange('')}
          />
        )}
      </View>
      <K3VTouchableOpacity
        screenName={screenName}
        id={VIEW_ID.CANCEL_BUTTON_CONTAINER}
        style={styles.cancelContainer}
        onPress={onClose}
      >
        <K3VText screenName={screenName} id={VIEW_ID.CANCEL} style={styles.cancelTextStyle}>
          {texts.CANCEL}
        </K3VText>
      </K3VTouchableOpacity>
    </K3VView>
  );
}
