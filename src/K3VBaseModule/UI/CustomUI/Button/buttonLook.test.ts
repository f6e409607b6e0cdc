/*
 * Checks `buttonLook` against the real theme and light palette: expected sizes and colours for
 * some shapes, a site's own brand colour, and the height a finger can hit. Each case names only
 * what differs from a large solid primary button.
 */
import { lightPalette } from '#/K3VBaseModule/UI/Theme/Palettes';
import { theme } from '#/K3VBaseModule/UI/Theme/Tokens';
import { type ButtonShape, buttonLook } from './buttonLook';

const primary: ButtonShape = {
  variant: 'solid',
  color: 'primary',
  size: 'lg',
  type: 'button',
  radius: 'sm',
};
const look = (shape: Partial<ButtonShape>, isLit = false, colors = lightPalette) =>
  buttonLook({ ...primary, ...shape }, isLit, colors, theme);

it.each([
  [
    {},
    { minHeight: 48, paddingHorizontal: 30, backgroundColor: 'rgba(237, 81, 91, 1)' },
    '#ffffff',
  ],
  [
    { variant: 'flat', color: 'info', size: 'sm' },
    { minHeight: 28, backgroundColor: 'rgba(25, 142, 188, 0.08)', borderWidth: 0 },
    '#198EBC',
  ],
  [{ variant: 'bordered' }, { borderWidth: 1, borderColor: '#ED515B' }, '#ED515B'],
  [{ variant: 'link' }, { minHeight: undefined, paddingHorizontal: 4, borderRadius: 4 }, '#ED515B'],
  [{ type: 'icon', size: 'md' }, { minHeight: 36, width: 36, borderRadius: 36 }, '#ffffff'],
  [{ size: 'md', radius: 'full' }, { borderRadius: 40 }, '#ffffff'],
] as const)('%j', (shape, box, color) => {
  // `toMatchObject` compares just the listed fields, so a case may leave out the rest of the box.
  expect(look(shape)).toMatchObject({ box, label: { color } });
});

it('keeps a label readable on a light brand colour, and follows a site that writes rgb()', () => {
  // On this pale yellow a white label would be lost, so a dark one is expected; 0.9 is the lit
  // background's opacity.
  const colors = { ...lightPalette, primaryColor: 'rgb(255, 240, 200)' };
  expect(look({}, true, colors)).toMatchObject({
    box: { backgroundColor: 'rgba(255, 240, 200, 0.9)' },
    label: { color: '#111111' },
  });
});

it.each(['sm', 'md', 'lg'] as const)('takes a finger at size %s', (size) => {
  // The slop counts above and below: a small button of 28 needs at least 8 on each side, as 28 + 2
  // * 8 = 44.
  const { box, hitSlop } = look({ size });
  expect(Number(box.minHeight) + 2 * hitSlop).toBeGreaterThanOrEqual(44);
});
