import { INSTRUCTION_REGEX_PATTERN } from '../BasketConstants';

const NOT_TYPABLE = /[^A-Za-z0-9 @.,!?#$%^&*()_\-+=[\]{}:;'"<>|~`]/g;

/** For every change of an instruction, an allergy note or a note for the driver. */
export const sanitizeInstructionInput = (text: string | null | undefined, maxLength?: number) =>
  [...(text ?? '').replace(/ +/g, ' ').replace(NOT_TYPABLE, '')]
    .filter((character) => INSTRUCTION_REGEX_PATTERN.test(character))
    .slice(0, maxLength)
    .join('');
