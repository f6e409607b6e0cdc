import { extractBasketCommands, sanitizeInstructionInput } from './instructions';

test.each([
  ['¡Soy alérgico al maní!', 'Soy alergico al mani!'],
  ['Don’t ring – baby  sleeps… ', "Don't ring - baby sleeps..."],
  ['gluten/dairy, Flat 3/2, a_b|c`', "gluten-dairy, Flat 3-2, a-b-c'"],
  ['Ring twice,\r\nplease!\n\nThanks\u2028Sam', 'Ring twice, please! Thanks Sam'],
  ['No nuts 🥜❤️ please', 'No nuts please'],
  ['.,!?@#$%^&*()-+=[]{}:;\'"<>~', '.,!?@#$%^&*()-+=[]{}:;\'"<>~'],
  ['不要花生，谢谢！', ''],
  ['不要花生 (no nuts)', '(no nuts)'],
  ['x'.repeat(40), 'x'.repeat(30)],
  [undefined, ''],
])('the note %j is sent as %j', (typed, sent) => {
  expect(sanitizeInstructionInput(typed, 30)).toBe(sent);
});

test.each([
  ['Instruction: Ring twice. Additional Info: Floor 2', 'Ring twice. '],
  ['Instruction: Ring twice.', 'Instruction: Ring twice.'],
  ['Additional Info: Floor 2', ''],
  [undefined, undefined],
])('the comments %j hold the instruction %j', (comments, instruction) => {
  expect(extractBasketCommands({ comments }).comments).toBe(instruction);
});
