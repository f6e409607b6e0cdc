const FLAGS = new Map([
  ['0', false],
  ['1', true],
]);

/** A file of switches may say "0" or 1 where everybody reads true or false. */
export const flagOf = <Value>(value: Value): Value | boolean => FLAGS.get(String(value)) ?? value;
