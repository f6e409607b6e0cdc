/*
 * Pins how a note is cleaned, when cleaning would change what it says, and how the instruction is
 * cut out of a basket's comments.
 */
import { extractBasketCommands, isUnsendable, sanitizeInstructionInput } from './instructions';

test.each([
  ['¡Soy alérgico al maní!', 'Soy alergico al mani!'],
  ['Don’t ring – baby  sleeps… ', "Don't ring - baby sleeps..."],
  ['gluten/dairy, Flat 3/2, a_b|c`', "gluten-dairy, Flat 3-2, a-b-c'"],
  ['Ring twice,\r\nplease!\n\nThanks\u2028Sam', 'Ring twice, please! Thanks Sam'],
  ['No nuts 👍🏽 please ❤️😀。', 'No nuts please'],
  ['Extra crispy 🤤 thank you 🙌🏽🧡✌️', 'Extra crispy thank you'],
  ['Additional Info:: gate code 12', 'Additional Info gate code 12'],
  ['.,!?@#$%^&*()-+=[]{}:;\'"<>~', '.,!?@#$%^&*()-+=[]{}:;\'"<>~'],
  [undefined, ''],
])('the note %j is sent as %j', (typed, sent) => {
  expect(sanitizeInstructionInput(typed)).toBe(sent);
  expect(isUnsendable(typed ?? '')).toBe(false);
});

// What falls away here carries meaning: '🚫 nuts' would arrive as 'nuts'. A lone '👍' counts too,
// because nothing would be left of the note.
test.each(['不要 peanuts，谢谢！', '🚫 nuts', 'Allergic to 🥜', '👍', 'без nuts'])(
  'the note %j would say something else',
  (typed) => expect(isUnsendable(typed)).toBe(true),
);

// Only the heading of the answers starts the cutting. Without it the third row keeps its own
// heading and full stop.
test.each([
  ['Instruction: Ring twice. Additional Info: Floor 2', 'Ring twice'],
  ['Instruction: Gate code 45#<br>Additional Info: Floor 2', 'Gate code 45#'],
  ['Instruction: Ring twice.', 'Instruction: Ring twice.'],
  ['Additional Info: Floor 2', ''],
  [undefined, undefined],
])('the comments %j hold the instruction %j', (comments, instruction) => {
  expect(extractBasketCommands({ comments }).comments).toBe(instruction);
});
