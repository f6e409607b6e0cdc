import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { setFont } from '#/K3VBaseModule/UI/Theme/Fonts';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { VIEW_ID } from '../../MenuViewIds';
import { useItemDetailStyle } from '../../Styles/ItemDetailStyle';

interface ItemNotesProps {
  readonly instructionText: string;
  /** Opens it. */
  readonly onPress?: () => void;
  readonly deleteInstruction?: () => void;
  /** Under a line of the basket: nothing else shows the whole note there, and it can't be deleted. */
  readonly isFromBasket?: boolean;
  readonly containerStyle?: StyleProp<ViewStyle>;
  readonly screenName?: string;
}

/** What a customer has written for the kitchen about one item. */
export function ItemNotes({
  instructionText,
  onPress,
  deleteInstruction,
  isFromBasket = false,
  containerStyle,
  screenName,
}: ItemNotesProps) {
  const styles = useItemDetailStyle();
  const { textGrey } = useColors();
  const { INSTRUCTIONS, NOTES, REMOVE } = useTexts();
  const small = isFromBasket && styles.notesBasket;
  const text = (
    <K3VText
      screenName={screenName}
      id={VIEW_ID.NOTES_DESCRIPTION}
      numberOfLines={isFromBasket ? undefined : 1}
      style={[styles.notesText, small]}
    >
      {INSTRUCTIONS}
      <K3VText
        screenName={screenName}
        id={VIEW_ID.INSTRUCTIONS}
        style={[styles.itemInstructionText, small]}
      >
        {` ${instructionText}`}
      </K3VText>
    </K3VText>
  );
  return (
    <View style={[styles.notesRow, containerStyle]}>
      {onPress ? (
        <K3VTouchableOpacity style={styles.notesPress} onPress={onPress}>
          {text}
        </K3VTouchableOpacity>
      ) : (
        text
      )}
      {!isFromBasket && (
        <K3VIcon
          screenName={screenName}
          id={VIEW_ID.INSTRUCTIONS_DELETE}
          icon={FONT_ICON.DELETE}
          size={setFont(20)}
          color={textGrey}
          aria-label={`${REMOVE} ${NOTES}`}
          onPress={deleteInstruction}
        />
      )}
    </View>
  );
}
