import { sanitizeInstructionInput } from '#/AppModules/BasketModule/Utils/instructions';
import type { AddressRecord } from '../../AddressModels';
import { asPostcode, isAddressFieldPostCode, withSingleBlanks } from '../../Utils/formFields';
import type { Form } from './addressForm';
import { INSTRUCTIONS, type PostcodeRules } from './fields';

function keptText(key: string, text: string, { postcodePattern, isUK }: PostcodeRules): string {
  if (key === INSTRUCTIONS) return sanitizeInstructionInput(text);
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

/** The form as it is checked, compared, handed on and saved. Its fields show what was typed. */
export const asKept = (form: Form): Form => ({
  ...form,
  values: kept(form.values, form.given),
  edited: kept(form.edited, form.given),
  original: form.original && kept(form.original, form.given),
});
