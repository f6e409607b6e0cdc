/*
 * Runs the guards and number readers against loose values of the kind a server sends. Each row of
 * a table names a guard, the answer expected and the inputs that must give it. The tests below the
 * table cover conversions and the pattern check, which need more than one answer per row or a
 * second argument.
 */
import * as module from './Guards';

const guards = { ...module };

/**
 * Taken from the module's exports, so a row naming a guard that no longer exists fails the type
 * check.
 */
type Name = Exclude<keyof typeof guards, 'safeFloatValue'>;

const cases: readonly [Name, unknown, readonly unknown[]][] = [
  ['isValidElement', true, [0, false, '', 'null']],
  ['isValidString', true, [0, '  ', false]],
  ['isValidString', false, ['null', '', null, undefined]],
  ['isValidNumber', true, [0, '2.5', '-0.75', 12]],
  ['isValidNumber', false, ['Other', '', NaN, null, '12 Main St', '0x10']],
  ['isArrayNonEmpty', true, ['a', [0]]],
  ['isArrayNonEmpty', false, [{}, [], '', null, 5]],
  ['isArrayEmpty', true, [null, [], '']],
  ['isArrayEmpty', false, [{}, 3, [0]]],
  ['isValidArrayOfObjects', false, [[null], [], [{}], [5], { a: 1 }]],
  ['isEmptyObject', true, [[1], new Date(), null, {}, 'text']],
  ['isEmptyObject', false, [{ a: undefined }]],
  ['isFloat', false, [2, '2.5', NaN]],
  ['isValidDateString', false, ['0000-00-00 00:00:00', 5, 'null']],
  ['isOff', true, [false, 0, '0', 'NO']],
  ['isOff', false, [true, 1, 'OK', '', null, undefined]],
  ['boolValue', true, [true, 1, 'YES', '1', 'ENABLED']],
  ['boolValue', false, [false, 0, 'NO', '0', 'DISABLED', null, undefined]],
  ['isPriceZero', true, [undefined, 'null', '', '0.00', 0]],
  ['isPriceZero', false, ['1.50', 'free']],
  ['isMoreZero', false, [null, '0', -1, 'abc']],
  ['checkIsValidEmail', true, [' anna.o@mail.example.co ']],
  ['checkIsValidEmail', false, ['anna@mail', 'a b@mail.co', '@mail.co', 'anna@mail..co']],
  [
    'isValidURL',
    true,
    ['pizza.co/menu', 'https://pizza.co:8080/menu?a=1', '8.8.8.8', 'ftp://a-b.co'],
  ],
  [
    'isValidURL',
    false,
    ['Pizza.co', '192.168.0.4', 'pizza', 'pizza.co?a=1', 'me@pizza.co', '-a.co', 'a.c0', '0.1.2.3'],
  ],
];

it.each(cases)('%s is %s for each of these', (name, answer, values) => {
  const guard = guards[name] as (value: unknown) => unknown;
  // Collects the inputs with another answer, so a failure prints the offending values themselves.
  expect(values.filter((value) => guard(value) !== answer)).toEqual([]);
});

it('reads numbers from what the service sends', () => {
  // Fractions are cut towards zero: 12.99 gives 12, and -2.9 gives -2, not -3.
  expect(['2.5', 1299 / 100, 'abc', null, -2.9].map(guards.safeIntValue)).toEqual([
    2, 12, 0, 0, -2,
  ]);
  expect(guards.safeFloatValue(12.5, 2)).toBe('12.50');
  expect(guards.safeFloatValue('12.50')).toBe(12.5);
  // 1000 + 2000 is exactly 3000, whereas 0.1 + 0.2 is 0.30000000000000004.
  const sum = guards.safeFloatRoundedValue('0.1') + guards.safeFloatRoundedValue('0.2');
  expect(sum / 10_000).toBe(0.3);
});

it('takes a pattern without anchors for the whole value, and survives a broken one', () => {
  // Tested as `^(?:[0-9]{2}|[0-9]{4})$`, so "a12" fails although it contains two digits.
  const digits = '[0-9]{2}|[0-9]{4}';
  expect(guards.validateRegex(digits, '1234')).toBe(true);
  expect(guards.validateRegex(digits, 'a12')).toBe(false);
  // Lookaheads consume nothing, so an added `$` would refuse "abc1".
  expect(guards.validateRegex('^(?=.*[a-z])(?=.*[0-9])', 'abc1')).toBe(true);
  expect(guards.validateRegex('([', 'abc')).toBe(false);
});
