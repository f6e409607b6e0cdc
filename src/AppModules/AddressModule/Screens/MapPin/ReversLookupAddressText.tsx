/*
 * Shows two versions of an address as a radio group and reports which one is pressed. The choice
 * isn't kept here: isTypedChosen comes from the parent, marks one card and by its negation the
 * other, so exactly one is chosen at a time. The typed address is formatted into one text with the
 * store's templates, while the found one is put together part by part so that single parts can be
 * marked as differing. A separate link leads to editing the found address.
 */
import { Fragment, memo, type ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { RadioMark } from '#/K3VBaseModule/UI/CustomUI/K3VRadioIcon/RadioMark';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { legibleOn } from '#/K3VBaseModule/UI/Theme/colorMath';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { safeStringValue } from '#/K3VBaseModule/Utils/Guards';
import { arrowsChoose } from '#/platform/ui/roleKeys';
import { addressFormaterSelector } from '../../AddressConfigSelectors';
import { getFormattedFullAddress } from '../../Utils/addressLines';
import type { PinParams } from './pin';

/**
 * onChoose gets true for the typed address and false for the suggested one. The parent must pass
 * the answer back as isTypedChosen, or the mark won't move.
 */
interface ReversLookupAddressTextProps {
  readonly addresses: NonNullable<PinParams['revesreLookupAddressObj']>;
  readonly isTypedChosen: boolean;
  readonly onChoose: (isTyped: boolean) => void;
  readonly onEdit: () => void;
}

/** The address as it was typed and as it was found, to choose from. */
export const ReversLookupAddressText = memo(function ReversLookupAddressText({
  addresses: { orginalAddress, reverseLookupAddressMatchFormData: parts },
  isTypedChosen,
  onChoose,
  onEdit,
}: ReversLookupAddressTextProps) {
  const styles = useStyles();
  const texts = useTexts();
  // Used for the typed address alone; the suggested one is joined from its parts below.
  const templates = useAppSelector(addressFormaterSelector);
  // Gives what stands after a part: the first is followed by a space, later ones by a comma. The
  // parts "12", "High Street" and "York" thus read "12 High Street, York". The caller leaves it
  // out after the last part.
  const after = (index: number) => (index === 0 ? ' ' : ', ');
  return (
    <ScrollView style={styles.panel} contentContainerStyle={styles.content}>
      <K3VText role="heading" style={styles.heading}>
        {texts.REVERSLOOKUP_REDIRECTION_MSG}
      </K3VText>
      <View role="radiogroup" aria-label={texts.REVERSLOOKUP_REDIRECTION_MSG} style={styles.cards}>
        <Choice
          name={texts.ORGINAL_ADDRESS}
          isChosen={isTypedChosen}
          onPress={() => onChoose(true)}
        >
          {getFormattedFullAddress(orginalAddress, templates)}
        </Choice>
        <View>
          <Choice
            name={texts.SUGGESTED_ADDRESS}
            isChosen={!isTypedChosen}
            onPress={() => onChoose(false)}
          >
            {parts.map(({ value, mismatch }, index) => (
              <Fragment key={index}>
                <K3VText style={[styles.address, mismatch && styles.mismatch]}>
                  {safeStringValue(value)}
                </K3VText>
                {index < parts.length - 1 && after(index)}
              </Fragment>
            ))}
          </Choice>
          <K3VTouchableOpacity hitSlop={12} style={styles.edit} onPress={onEdit}>
            <K3VText style={styles.link}>{texts.EDIT}</K3VText>
          </K3VTouchableOpacity>
        </View>
      </View>
    </ScrollView>
  );
});

/**
 * The children are rendered inside a text element, so they should be strings or further text; that
 * is also what lets the bare separators stand between the parts.
 */
interface ChoiceProps {
  readonly name: string;
  readonly isChosen: boolean;
  readonly onPress: () => void;
  readonly children: ReactNode;
}

/**
 * The whole card is the radio button, not just its mark, so a press on the address chooses it too.
 * Pressing the card that is already chosen calls onPress again with the same answer.
 */
function Choice({ name, isChosen, onPress, children }: ChoiceProps) {
  const styles = useStyles();
  return (
    <K3VTouchableOpacity
      role="radio"
      {...arrowsChoose}
      aria-checked={isChosen}
      style={[styles.card, isChosen && styles.chosen]}
      onPress={onPress}
    >
      <RadioMark isChecked={isChosen} />
      <View style={styles.words}>
        <K3VText style={styles.name}>{name}</K3VText>
        <K3VText style={styles.address}>{children}</K3VText>
      </View>
    </K3VTouchableOpacity>
  );
}

/**
 * A differing part gets `mismatch` after `address`, so its bold type and colour win over the
 * normal ones. The edit link is placed absolutely over the top right corner of the suggested card.
 * It is the card's sibling and not its child, so pressing it calls onEdit without choosing the
 * card.
 */
const useStyles = makeStyles((colors) => ({
  panel: { flexGrow: 1, flexBasis: 0 },
  content: { padding: 16, gap: 14 },
  heading: { ...typography('SEMI_BOLD', 18), color: colors.textMain },
  cards: { gap: 12 },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 14,
    paddingHorizontal: 8,
    borderWidth: 1.5,
    borderRadius: 8,
    borderColor: colors.borderColor,
  },
  chosen: { borderColor: colors.primaryColor },
  words: { flex: 1, gap: 4 },
  name: { ...typography('SEMI_BOLD', 14), color: colors.textMain },
  address: { ...typography('REGULAR', 14, 22), color: colors.textGrey },
  mismatch: {
    ...typography('BOLD'),
    color: legibleOn(colors.white, colors.red),
    paddingHorizontal: 3,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: colors.red,
  },
  edit: { position: 'absolute', top: 15, right: 16 },
  link: { ...typography('SEMI_BOLD', 14), color: brandText(colors) },
}));
