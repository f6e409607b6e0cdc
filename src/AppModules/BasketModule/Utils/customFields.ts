/*
 * Prepares a takeaway's own checkout questions, checks their answers and turns them into what is
 * sent. The on/off settings become real booleans, and the fields that a radio or dropdown option
 * reveals are laid out flat, right behind the field that owns them. Validation and extraction both
 * read that flat list, and the last check decides from it and from the state's flags whether the
 * order may go on. Nothing here writes to the fields passed in: each step gives new values.
 */
import { CUSTOM_CHECKOUT_FIELD_TYPES } from '#/AppModules/QuickCheckoutModule/QuickCheckoutConstants';
import { customFieldsTempIdCreator } from '#/AppModules/QuickCheckoutModule/Utils/customFieldChoice';
import { Constants } from '#/K3VBaseModule/Constants/Constants';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import type { Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import {
  boolValue,
  isArrayNonEmpty,
  isEmptyObject,
  isValidString,
} from '#/K3VBaseModule/Utils/Guards';
import type { CustomField, CustomFieldAnswer, FieldErrors } from '../CustomFieldModels';

type Fields = readonly CustomField[];

const { TEXT, RADIO, CHECKBOX, DROPDOWN } = CUSTOM_CHECKOUT_FIELD_TYPES;
/**
 * Texts and checkboxes reveal nothing, even if their options carry template fields. Typed as plain
 * strings so that `includes` accepts whatever type a field has.
 */
const REVEALING_TYPES: readonly string[] = [RADIO, DROPDOWN];
const LOWEST_INPUT = 40;

export const isCustomCheckoutEnabled = (setting: Text): boolean => setting === Constants.ENABLED;

/** The service may write a switch as "0". */
export const withFlags = (fields: Fields | Missing): Fields =>
  (fields ?? []).map((field) => ({
    ...field,
    required: boolValue(field.required),
    isEnabled: boolValue(field.isEnabled),
  }));

export const isCustomFieldsDataVisible = (fields: Fields | Missing): boolean =>
  (fields ?? []).some(({ isEnabled }) => isEnabled);

/** The fields that the options of a field reveal; they follow it, hidden until their option is chosen. */
function revealedFields(owner: CustomField, fields: Fields, templates: Fields): CustomField[] {
  if (!REVEALING_TYPES.includes(owner.type ?? '')) return [];
  return (owner.options ?? []).flatMap((option) =>
    (option.template_fields ?? []).flatMap(({ id, isRequiredEnabled }) => {
      // Several options may reveal the same template, so the template's id alone can't tell the
      // copies apart; owner, option and template make the key together.
      const tempId = customFieldsTempIdCreator(owner.id, option.id, id);
      // A copy already in the list wins over its template, since it holds the answer and the
      // visibility so far. Built anew it would be hidden and unanswered again.
      const held = fields.find((field) => field.tempId === tempId);
      const template = templates.find((field) => field.id === id);
      if (held) return [{ ...held }];
      if (!template) return [];
      return [
        {
          ...template,
          isVisible: false,
          required: boolValue(isRequiredEnabled),
          tempId,
          isTemplateField: true,
        },
      ];
    }),
  );
}

/**
 * Takes out the revealed copies and puts them back behind their owners, looking them up in the
 * unfiltered list. So it can run over its own result without doubling anything, and a copy whose
 * owner or option is gone falls away.
 */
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

/**
 * Visibility is not asked here, unlike in validateFields: a required field that is still hidden
 * behind its option counts too.
 */
export const checkRequiredEnabled = (fields: Fields | null | undefined): boolean =>
  (fields ?? []).some(({ required, isEnabled }) => required && isEnabled);

/**
 * With a minimumLength of '5' the text 'abcd' gets the minimum error and 'abcde' none. A missing
 * minimum becomes NaN, and no length is less than NaN, so any text that isn't empty passes. Radios
 * and checkboxes are judged by their selected options, a dropdown by its value; an unknown type
 * gives no error and so can't hold up the order.
 */
function errorOf({ type, value, minimumLength, options }: CustomField): string | undefined {
  const texts = LOCALIZATION_STRINGS;
  const isChosen = options?.some(({ isSelected }) => isSelected);
  switch (type) {
    case TEXT:
      if (!value) return texts.CUSTOM_TEXT_INPUT_ERROR;
      return value.length < Number(minimumLength)
        ? String(texts.formatString(texts.CUSTOM_CHECKOUT_MINIMUM_ERROR, Number(minimumLength)))
        : undefined;
    case RADIO:
      return isChosen ? undefined : texts.CUSTOM_RADIO_AND_DROPDOWN_ERROR;
    case CHECKBOX:
      return isChosen ? undefined : texts.CUSTOM_CHECKBOX_ERROR;
    case DROPDOWN:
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
        // Copies of one template share its id, so under that key one error would replace another;
        // tempId keeps them apart.
        return error ? [[String(field.tempId ?? field.id), error]] : [];
      }),
  );

/**
 * Ticked boxes labelled 'Nuts' and 'Milk' give 'Nuts, Milk'. A radio gives the label of its first
 * selected option, and the other types their value.
 */
function answerOf({ type, value, options }: CustomField): Text {
  const chosen = (options ?? []).filter(({ isSelected }) => isSelected);
  if (type === CHECKBOX) return chosen.map(({ label }) => label).join(', ');
  return type === RADIO ? chosen[0]?.label : value;
}

/** The answers, as they are sent and printed. */
export const extractLabelAndValue = (fields: Fields | Missing): readonly CustomFieldAnswer[] =>
  (fields ?? []).flatMap((field) => {
    // An answer in a hidden field is not dropped here; isVisible goes along, so the receiver can
    // tell.
    const { label, showCustomerReceipt, showClientReceipt, isTemplateField, isVisible } = field;
    const value = answerOf(field);
    return isValidString(value)
      ? [{ label, value, showCustomerReceipt, showClientReceipt, isTemplateField, isVisible }]
      : [];
  });

interface CustomFieldsState {
  readonly customFieldsData: Fields | Missing;
  readonly isCustomFieldsMandatory: boolean | Missing;
  /** The last edit left no error. */
  readonly isCustomFieldsUpdated: boolean | Missing;
  /** As the service sent them. */
  readonly customFieldsResponse: Fields | Missing;
  readonly isCustomCheckoutEnabled?: boolean;
}

/** Whether the takeaway's questions let the order go on. */
export function isMandatoryToUpdateCustomFields(state: CustomFieldsState): boolean {
  // With the questions switched off, or the switch missing, nothing is checked.
  if (!state.isCustomCheckoutEnabled) return true;
  // An answer may have revealed a question that demands one, though none of the others does.
  if (!state.isCustomFieldsMandatory) return isEmptyObject(validateFields(state.customFieldsData));
  // The answers aren't validated again here: the outcome of the last edit decides. While that flag
  // is missing the order waits, as it does with either list empty.
  return (
    isArrayNonEmpty(state.customFieldsResponse) &&
    isArrayNonEmpty(state.customFieldsData) &&
    Boolean(state.isCustomFieldsUpdated)
  );
}

/**
 * Without text the measured height is ignored; with text, 24 gives 40 and 72 gives 72.
 */
export const calculateTextInputHeight = (text: Text, contentHeight: number): number =>
  text ? Math.max(LOWEST_INPUT, contentHeight) : LOWEST_INPUT;
