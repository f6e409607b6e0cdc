import type { getTexts } from '#/K3VBaseModule/Localization/LocalizationStrings';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { plainFigure } from '#/K3VBaseModule/Utils/Formatting';
import { isValidString } from '#/K3VBaseModule/Utils/Guards';
import type { AddOnGroupSection } from '../../AddOnModels';
import { MAX_QUANTITY_MODIFIER } from '../../MenuConstants';
import { VIEW_ID } from '../../MenuViewIds';
import { useAddOnStyle } from '../../Styles/AddOnStyle';
import { isRadio, type Limit } from '../../Utils/AddOns/addOnKinds';
import { checkMinAndMaxEqual, checkQuantityModifier } from '../../Utils/AddOns/groupRules';

interface AddOnGroupHintProps {
  readonly minimum: Limit;
  readonly maximum: Limit;
  /** Of an older menu: one of its radio add-ons, whatever the limits say. */
  readonly takesOne?: boolean;
  readonly isNested?: boolean;
  readonly screenName?: string;
}

function hintOf({ takesOne, ...limits }: AddOnGroupHintProps, texts: ReturnType<typeof getTexts>) {
  const minimum = plainFigure(limits.minimum);
  const maximum = plainFigure(limits.maximum);
  if (takesOne) return `${texts.CHOOSE} 1`;
  if (!checkQuantityModifier(minimum, maximum)) return null;
  if (checkMinAndMaxEqual(minimum, maximum)) return `${texts.CHOOSE} ${maximum}`;
  const isOptional = Number(minimum) === 0;
  if (Number(maximum) >= MAX_QUANTITY_MODIFIER)
    return isOptional ? texts.CHOOSE_ANY : texts.formatString(texts.CHOOSE_OR_MORE, `${minimum}`);
  return isOptional
    ? `${texts.CHOOSE} ${texts.UPTO} ${maximum}`
    : texts.formatString(texts.CHOOSE_BETWEEN, `${minimum}`, `${maximum}`);
}

/** What customers read; its name is often the takeaway's own word for it. */
export const titleOfGroup = ({
  description,
  name,
}: Pick<AddOnGroupSection, 'description' | 'name'>) =>
  isValidString(description) ? description : name;

/** What a screen reader says on the way into a group: its title, whether and how much one must choose. */
export function useGroupWords(
  { title: given, data }: Pick<AddOnGroupSection, 'data'> & { readonly title?: string },
  isRequired: boolean,
  limits: AddOnGroupHintProps,
) {
  const texts = useTexts();
  const title = isValidString(given) ? given : texts.PLEASE_SELECT;
  const need = isRequired ? texts.REQUIRED : texts.OPTIONAL;
  return {
    role: data.every(isRadio) ? ('radiogroup' as const) : ('group' as const),
    'aria-label': [title, need, hintOf(limits, texts)].filter(Boolean).join(', '),
  };
}

/** How many add-ons of a group may be chosen. */
export function AddOnGroupHint(props: AddOnGroupHintProps) {
  const styles = useAddOnStyle();
  const hint = hintOf(props, useTexts());
  if (hint === null) return null;
  return (
    <K3VText
      screenName={props.screenName}
      id={VIEW_ID.CHOOSE_UPTO}
      style={[styles.maximumValidationText, props.isNested && { marginLeft: 0 }]}
    >
      {hint}
    </K3VText>
  );
}
