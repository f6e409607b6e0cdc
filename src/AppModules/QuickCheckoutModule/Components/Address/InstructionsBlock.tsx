/*
 * Shows the driver's instructions under the delivery address, or an invitation to add some, and
 * opens the modal that edits them. The address comes from the store and is handed to the modal,
 * which does the saving itself. Local state holds nothing but whether the modal is open.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { selectAddressForDelivery } from '#/AppModules/AddressModule/AddressSelectors';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectIsDelivered } from '#/K3VBaseModule/Selectors/OrderTypeSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VDivider } from '#/K3VBaseModule/UI/CustomUI/K3VDivider/K3VDivider';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isValidElement } from '#/K3VBaseModule/Utils/Guards';
import { defaultTouchArea } from '#/K3VBaseModule/Utils/ScreenModes';
import { AddresssInstructionModal } from './AddresssInstructionModal';
import { YVReadMoreText } from './YVReadMoreText';

/** The instructions that a saved address has for the driver. */
export function InstructionsBlock() {
  const styles = useStyles();
  const texts = useTexts();
  const [isOpen, setIsOpen] = useState(false);
  const isDelivered = useAppSelector(selectIsDelivered);
  const address = useAppSelector(selectAddressForDelivery);
  // Instructions belong to a saved address, so without a valid id there is nothing to attach them
  // to and the block stays away, divider included. The hooks stand above this return because React
  // needs them called in the same order on each render.
  if (!isDelivered || !isValidElement(address?.id)) return null;
  const instructions = address.delivery_instructions;
  // The modal is mounted just while open. It copies the stored text into its state on mounting, so
  // each opening starts from the current instructions and drops an abandoned draft. Instructions
  // too long for two lines bring a touchable of their own, and a press there unfolds the text
  // instead of opening the modal.
  return (
    <View>
      <K3VDivider style={styles.divider} />
      <K3VTouchableOpacity
        hitSlop={defaultTouchArea()}
        style={styles.row}
        onPress={() => setIsOpen(true)}
      >
        <View style={styles.texts}>
          <K3VText style={styles.title}>{texts.INSTRUCTION_FOR_DELIVERY_PERSON}</K3VText>
          {instructions ? (
            <YVReadMoreText text={instructions} numberOfLines={2} textStyle={styles.text} />
          ) : (
            <K3VText style={styles.add}>{texts.ADD_YOUR_INSTRUCTIONS_TEXT}</K3VText>
          )}
        </View>
        {instructions ? <K3VText style={styles.edit}>{texts.EDIT}</K3VText> : null}
      </K3VTouchableOpacity>
      {isOpen && (
        <AddresssInstructionModal deliveryAddress={address} onClose={() => setIsOpen(false)} />
      )}
    </View>
  );
}

/**
 * flex: 1 gives the texts the width that the edit word leaves. The size 13 of text is laid over
 * the 14 that YVReadMoreText starts with.
 */
const useStyles = makeStyles((colors) => ({
  divider: { marginLeft: 10, marginVertical: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 4 },
  title: typography('BOLD', 13),
  text: typography('REGULAR', 13),
  add: { ...typography('REGULAR', 13), color: colors.blue },
  edit: { ...typography('REGULAR', 14), color: colors.textGrey },
}));
