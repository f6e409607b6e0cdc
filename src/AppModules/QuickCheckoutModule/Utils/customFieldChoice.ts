import type { CustomField, CustomFieldOption } from '#/AppModules/BasketModule/CustomFieldModels';
import type { LooseNumber, Missing } from '#/K3VBaseModule/Network/ServerModels';
import { CUSTOM_CHECKOUT_FIELD_TYPES } from '../QuickCheckoutConstants';

type Id = LooseNumber | Missing;

/** A follow-up question can stand below several options, each time with an identity of its own. */
export const customFieldsTempIdCreator = (fieldId: Id, optionId: Id, templateId: Id): string =>
  [fieldId, optionId, templateId].join('::');

interface Choice {
  readonly field: CustomField;
  /** Of the chosen option. */
  readonly label: string;
  /** Of a drop-down's option. */
  readonly value?: string;
}

const isSameField = (one: CustomField, other: CustomField) =>
  one.id === other.id && one.tempId === other.tempId;

function withChoice(field: CustomField, { label, value }: Choice): CustomField {
  const options = field.options?.map((option) => ({
    ...option,
    isSelected: option.label === label,
  }));
  if (field.type === CUSTOM_CHECKOUT_FIELD_TYPES.DROPDOWN)
    return { ...field, options, value: label, selectedLabel: label, selectedValue: value };
  if (field.type === CUSTOM_CHECKOUT_FIELD_TYPES.RADIO)
    return { ...field, options, selectedIndex: options?.findIndex(({ isSelected }) => isSelected) };
  return { ...field, options };
}

const followUpsOf = (field: CustomField, option: CustomFieldOption): string[] =>
  (option.template_fields ?? []).map(({ id }) =>
    customFieldsTempIdCreator(field.id, option.id, id),
  );

/**
 * The questions after an option was chosen: its own follow-up questions show, those of the field's
 * other options are hidden. A follow-up question reveals no further ones.
 */
export function populateFieldsToMakeVisible(
  fields: readonly CustomField[],
  choice: Choice,
): readonly CustomField[] {
  const chosen = fields.find((field) => isSameField(field, choice.field));
  const options = chosen && !chosen.isTemplateField ? (chosen.options ?? []) : [];
  const visibility = new Map(
    options.flatMap((option) =>
      followUpsOf(choice.field, option).map((id) => [id, option.label === choice.label] as const),
    ),
  );
  return fields.map((field) => {
    if (field === chosen) return withChoice(field, choice);
    const isVisible = visibility.get(field.tempId ?? '');
    return isVisible === undefined ? field : { ...field, isVisible };
  });
}
