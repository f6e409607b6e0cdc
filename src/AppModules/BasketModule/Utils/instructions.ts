import { BUSINESS_TYPE } from '#/K3VBaseModule/Constants/AppConstants';
import type { Texts } from '#/K3VBaseModule/Localization/LocalizationModels';
import { LOCALIZATION_STRINGS } from '#/K3VBaseModule/Localization/LocalizationStrings';
import type { Text } from '#/K3VBaseModule/Network/ServerModels';
import { leftOut, writePlainly } from '#/K3VBaseModule/Utils/writePlainly';
import { BASKET_INSTRUCTION } from '../BasketConstants';

const { ADDITIONAL_INFO, INSTRUCTION } = BASKET_INSTRUCTION;

export const NOT_IN_NOTES = /[^A-Za-z0-9 .,!?@#$%^&*()\-+=[\]{}:;'"<>~]/g;

/** The service's own heading: what stands behind it are no notes. */
const ANSWERS = new RegExp(`(${ADDITIONAL_INFO}):+`, 'g');

/**
 * Instructions, an allergy note or a note for the driver, as they are sent. Clean a note when it is
 * taken over: its field shows what was typed.
 */
export const sanitizeInstructionInput = (text: Text): string =>
  writePlainly((text ?? '').replace(/\s/g, ' '), NOT_IN_NOTES)
    .replace(/ +/g, ' ')
    .replace(ANSWERS, '$1')
    .trim();

/** Hearts, faces, hands and the like: a note says the same without them. */
const ADORNS = /[\p{P}\p{Sk}°☺♥❤💋-💟😀-🙄🙏👋-👍👏🤗🤝🥰🥳🎉✨🤣🤤🤩🥹🥺🙌💪🤞🤙🫶✌❣♡🧡🖤🤍🤎]/gu;

/** Of "不要 peanuts" only the peanuts would arrive, of "Allergic to 🥜" not even these. */
export const isUnsendable = (text: string): boolean =>
  leftOut(text, NOT_IN_NOTES).replace(ADORNS, '') !== '' ||
  (text.trim() !== '' && sanitizeInstructionInput(text) === '');

function wordsFor(businessType: Text, texts: Texts = LOCALIZATION_STRINGS) {
  switch (businessType?.toLowerCase()) {
    case BUSINESS_TYPE.RESTAURANT:
      return {
        placeholder: texts.ADDITIONAL_INSTRUCTION_PLACEHOLDER_FOOD,
        label: texts.ADDITIONAL_INSTRUCTION_FOOD,
        titleToEdit: texts.ADDITIONAL_INSTRUCTION_TITLE_FOOD_EDIT,
        titleToAdd: texts.ADDITIONAL_INSTRUCTION_TITLE_FOOD_ADD,
        note: texts.ADDITIONAL_INSTRUCTION_NOTE_FOOD,
      };
    case BUSINESS_TYPE.GROCERY:
      return {
        placeholder: texts.ADDITIONAL_INSTRUCTION_PLACEHOLDER_GEROCERY,
        label: texts.ADDITIONAL_INSTRUCTION_LABEL_GEROCERY,
        titleToEdit: texts.ADDITIONAL_INSTRUCTION_TITLE_GEROCERY_EDIT,
        titleToAdd: texts.ADDITIONAL_INSTRUCTION_TITLE_GEROCERY_ADD,
        note: texts.ADDITIONAL_INSTRUCTION_NOTE_GEROCERY,
      };
    default:
      return {
        placeholder: texts.ADDITIONAL_INSTRUCTION_PLACEHOLDER_OTHER,
        label: texts.ADDITIONAL_INSTRUCTION_LABEL_OTHER,
        titleToEdit: texts.ADDITIONAL_INSTRUCTION_TITLE_OTHER_EDIT,
        titleToAdd: texts.ADDITIONAL_INSTRUCTION_TITLE_OTHER_ADD,
        note: texts.ADDITIONAL_INSTRUCTION_NOTE_OTHER,
      };
  }
}

export const getInstructionPlaceHolderText = (businessType: Text, texts?: Texts): string =>
  wordsFor(businessType, texts).placeholder;
export const getInstuctionLableText = (businessType: Text, texts?: Texts): string =>
  wordsFor(businessType, texts).label;
export const getInstuctionsNoteText = (businessType: Text, texts?: Texts): string =>
  wordsFor(businessType, texts).note;

export function getInstuctionTitleText(
  businessType: Text,
  hasInstruction: boolean,
  texts?: Texts,
): string {
  const { titleToEdit, titleToAdd } = wordsFor(businessType, texts);
  return hasInstruction ? titleToEdit : titleToAdd;
}

const HEADING = new RegExp(`${INSTRUCTION}:\\s*`);

/** What may stand between notes and answers: nobody can tell whose a full stop is. */
const BETWEEN = /(<br ?\/?>|[\s.,;:|/•·–—-])+$/i;

/** The service writes the answers to the takeaway's questions behind the customer's instruction. */
export function extractBasketCommands<
  Basket extends { readonly comments?: Text } | null | undefined,
>(basket: Basket): Basket {
  const [instruction = '', ...info] = basket?.comments?.split(`${ADDITIONAL_INFO}:`) ?? [];
  return info.length > 0
    ? { ...basket, comments: instruction.replace(HEADING, '').replace(BETWEEN, '') }
    : basket;
}

/** Written over notes that an empty text leaves as they are. */
export const NO_NOTES = '-';

const withoutEnd = (notes: Text) => (notes ?? '').replace(/[^\p{L}\p{M}\p{N}]+$/u, '').trim();

/** Whether the basket has these notes, but for signs at their end. */
export const holdsNotes = (
  basket: { readonly comments?: Text } | null | undefined,
  notes: string,
): boolean => withoutEnd(basket?.comments) === withoutEnd(notes);
