/*
 * Checks font scaling and the merging of style groups, on phones and on the site. Both parts load
 * their module through `onDevice`, because `Fonts` measures the window once, while it loads.
 */
import { INITIAL_MODES, type ScreenModes } from '#/K3VBaseModule/Utils/ScreenModes';
import { onDevice } from '#/testing/onDevice';

// At density 3, 16 × 640 / 667 is 15.35, which rounds to 46 thirds of a point. The upright tablet
// gets 30.5 after rounding, then × 0.72 = 21.96.
it.each([
  ['the reference phone', { width: 375, height: 667 }, 16],
  ['a phone of density 3', { width: 360, height: 640, density: 3 }, 46 / 3],
  ['a phone on its side', { width: 667, height: 375 }, 16],
  ['an upright tablet', { width: 800, height: 1280, isTablet: true }, 21.96],
  ['a lying tablet', { width: 1280, height: 800, isTablet: true }, 19],
  ['a site, whatever its window', { word: 'web', width: 2560, height: 1440 } as const, 16],
])('a text of 16 on %s', (_, facts, size) => {
  const { setFont } = onDevice(facts, () => require('./Fonts') as typeof import('./Fonts'));
  expect(setFont(16)).toBeCloseTo(size);
});

const modes = (mode: keyof ScreenModes): ScreenModes => ({ ...INITIAL_MODES, [mode]: true });

it('replaces a style whole in a wider mode, and builds it once a mode', () => {
  const loadStyles = () => require('./ResponsiveStyles') as typeof import('./ResponsiveStyles');
  const groups = {
    defaultStyle: { box: { padding: 8 }, text: { fontSize: 14 } },
    tabletLandscapeStyle: { box: { width: 600 } },
    webStyle: { text: { fontSize: 15 } },
    webLargeScreenStyle: { text: { fontSize: 18 } },
  };
  const phone = new (onDevice({}, loadStyles).K3VResponsiveStyle)(groups);
  const site = new (onDevice({ word: 'web' }, loadStyles).K3VResponsiveStyle)(groups);
  // Kept in a constant because `setViewMode` compares modes by identity; an equal but new record
  // would build the styles again.
  const large = modes('isLargeScreenMode');

  expect(phone.setViewMode()).toEqual(groups.defaultStyle);
  // The box loses its padding of 8, as styles of one name are not merged property by property.
  expect(phone.setViewMode(large)).toEqual({ box: { width: 600 }, text: { fontSize: 14 } });
  expect(site.setViewMode(modes('isSmallScreenMode')).text.fontSize).toBe(15);
  expect(site.setViewMode(large)).toEqual({ box: { width: 600 }, text: { fontSize: 18 } });
  expect(site.setViewMode(large)).toBe(site.setViewMode(large));
});
