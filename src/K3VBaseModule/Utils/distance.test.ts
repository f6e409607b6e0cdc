import { distance } from './distance';

it('measures the distance of two points', () => {
  expect(distance(51.5, -0.12, 48.85, 2.35, 'K')).toBeCloseTo(343, 0);
  expect(distance(51.5, -0.12, 48.85, 2.35)).toBeCloseTo(213, 0);
  expect(distance(51.5, -0.12, 51.5, -0.12)).toBe(0);
  expect(distance(51.5, -0.12, 51.5, undefined)).toBeUndefined();
});
