import { extractBasketCommands, sanitizeInstructionInput } from './instructions';

test.each([
  ['Ring   twice,\nplease!', 'Ring twice,please!'],
  ['a_b|c` £5 é (ok)', 'abc 5  (ok)'],
  ['x'.repeat(30), 'x'.repeat(20)],
  [undefined, ''],
])('the instruction %j', (typed, kept) => {
  expect(sanitizeInstructionInput(typed, 20)).toBe(kept);
});

test.each([
  ['Instruction: Ring twice. Additional Info: Floor 2', 'Ring twice. '],
  ['Instruction: Ring twice.', 'Instruction: Ring twice.'],
  ['Additional Info: Floor 2', ''],
  [undefined, undefined],
])('the comments %j hold the instruction %j', (comments, instruction) => {
  expect(extractBasketCommands({ comments }).comments).toBe(instruction);
});
