import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import type { CustomField, FieldErrors } from '../BasketModels';

type Fields = readonly CustomField[];

const REVEALING_TYPES = ['radio', 'select'];

/** The fields that the options of a field reveal; they follow it, hidden until their option is chosen. */
function revealedFields(owner: CustomField, fields: Fields, templates: Fields): CustomField[] {
  if (!REVEALING_TYPES.includes(owner.type ?? '')) return [];
  return (owner.options ?? []).flatMap((option) =>
    (option.template_fields ?? []).flatMap(({ id, isRequiredEnabled }) => {
      const tempId = [owner.id, option.id, id].join('::');
      const held = fields.find((field) => field.tempId === tempId);
      const template = templates.find((field) => field.id === id);
      if (held) return [{ ...held }];
      if (!template) return [];
      return [
        {
          ...template,
          isVisible: false,
          required: isRequiredEnabled,
          tempId,
          isTemplateField: true,
        },
      ];
    }),
  );
}

export const constructFlattenField = (
  fields: Fields | null | undefined,
  templates: Fields | null | undefined,
): Fields =>
  (fields ?? [])
    .filter(({ isTemplateField }) => !isTemplateField)
    .flatMap((field) => [
      { ...field, isVisible: true, isTemplateField: false },
      ...revealedFields(field, fields ?? [], templates ?? []),
    ]);

export const checkRequiredEnabled = (fields: Fields | null | undefined): boolean =>
  (fields ?? []).some(({ required, isEnabled }) => required && isEnabled);

function errorOf({ type, value, minimumLength, options }: CustomField): string | undefined {
  const texts = LOCALIZATION_STRINGS;
  const isChosen = options?.some(({ isSelected }) => isSelected);
  switch (type) {
    case 'text':
      if (!value) return texts.CUSTOM_TEXT_INPUT_ERROR;
      return value.length < Number(minimumLength)
        ? String(texts.formatString(texts.CUSTOM_CHECKOUT_MINIMUM_ERROR, Number(minimumLength)))
        : undefined;
    case 'radio':
      return isChosen ? undefined : texts.CUSTOM_RADIO_AND_DROPDOWN_ERROR;
    case 'checkbox':
      return isChosen ? undefined : texts.CUSTOM_CHECKBOX_ERROR;
    case 'select':
      return value ? undefined : texts.CUSTOM_RADIO_AND_DROPDOWN_ERROR;
    default:
      return undefined;
  }
}

/** The error text of every required field that is shown and not answered, by the field's key. */
export const validateFields = (fields: Fields | null | undefined): FieldErrors =>
  Object.fromEntries(
    (fields ?? [])
      .filter(({ required, isEnabled, isVisible }) => required && isEnabled && isVisible)
      .flatMap((field) => {
        const error = errorOf(field);
        return error ? [[String(field.tempId ?? field.id), error]] : [];
      }),
  );
