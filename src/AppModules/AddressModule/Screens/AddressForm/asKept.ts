import {
  isUnsendable,
  sanitizeInstructionInput,
} from '#/AppModules/BasketModule/Utils/instructions';
import { safeStringValue } from '#/K3VBaseModule/Utils/Guards';
import type { AddressRecord } from '../../AddressModels';
import { asPostcode, isAddressFieldPostCode, withSingleBlanks } from '../../Utils/formFields';
import type { Form } from './addressForm';
import { INSTRUCTIONS, type PostcodeRules } from './fields';

function keptText(key: string, text: string, { postcodePattern, isUK }: PostcodeRules): string {
  const postcode = isAddressFieldPostCode(key) && asPostcode(text, postcodePattern, isUK);
  return postcode || withSingleBlanks(text);
}

const kept = (record: AddressRecord, rules: PostcodeRules): AddressRecord =>
  Object.fromEntries(
    Object.entries(record).map(([key, value]) => [
      key,
      typeof value === 'string' ? keptText(key, value, rules) : value,
    ]),
  );

/** Only a note of this form's own: what others have written for the driver stays. */
function ownNote({ values, typedKeys }: Form): AddressRecord {
  const note = safeStringValue(values[INSTRUCTIONS]);
  const isKept = !typedKeys.includes(INSTRUCTIONS) || isUnsendable(note);
  return isKept ? {} : { [INSTRUCTIONS]: sanitizeInstructionInput(note) };
}

/** The form as it is checked, compared, handed on and saved. Its fields show what was typed. */
export const asKept = (form: Form): Form => ({
  ...form,
  values: { ...kept(form.values, form.given), ...ownNote(form) },
  edited: kept(form.edited, form.given),
  original: form.original && kept(form.original, form.given),
});
