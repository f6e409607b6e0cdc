import axe from 'axe-core';
import type { Page } from 'playwright-core';

const CORAL = '#ed515b';
const BLUE = '#198ebc';
const WHITE = '#ffffff';

/** Pairs that the palettes fix, though they are too faint; either may be the text. All others must pass. */
const FIXED_PAIRS: readonly (readonly [string, string])[] = [
  [CORAL, WHITE],
  // Links, and `Button` in the colour "info".
  [BLUE, WHITE],
  [BLUE, '#f7f7f7'],
  // A flat `Button` on the wash of its own colour.
  [CORAL, '#fef1f2'],
  [BLUE, '#edf6fa'],
  [BLUE, '#e5eff2'],
  [BLUE, '#182125'],
  // The answers to the question about cookies.
  ['#5bae75', WHITE],
  // `K3VFlatButton` in the dark.
  ['#1a73e8', '#181818'],
];

const WCAG_2_AA = ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'];

interface Contrast {
  readonly fgColor: string;
  readonly bgColor: string;
  readonly contrastRatio: number;
}

const isFixed = ({ fgColor, bgColor }: Contrast) =>
  fgColor !== bgColor &&
  FIXED_PAIRS.some((pair) => pair.includes(fgColor) && pair.includes(bgColor));

function findingOf({ id, help }: axe.Result, { any, html }: axe.NodeResult) {
  if (id !== 'color-contrast') return [`${id}: ${help}: ${html.replace(/ class="[^"]*"/g, '')}`];
  const contrast: Contrast = any[0]?.data;
  if (isFixed(contrast)) return [];
  const { fgColor, bgColor, contrastRatio } = contrast;
  return [`${id}: ${fgColor} on ${bgColor} is ${contrastRatio}: ${html.replace(/<[^>]*>/g, '')}`];
}

/** Where the page, as it stands, fails WCAG 2 A or AA; one line each. */
export async function accessibilityFaults(page: Page, { onlyContrast = false } = {}) {
  if (await page.evaluate(() => !('axe' in window))) await page.evaluate(axe.source);
  const options: axe.RunOptions = {
    runOnly: onlyContrast ? ['color-contrast'] : WCAG_2_AA,
    resultTypes: ['violations'],
    selectors: false,
    // A framed page is somebody else's.
    iframes: false,
    preload: false,
  };
  // What lies below another page can't be reached, and was looked at when it was in front.
  const violations = await page.evaluate(
    async (wanted) => (await axe.run({ exclude: [['[inert]']] }, wanted)).violations,
    options,
  );
  return violations.flatMap((rule) => rule.nodes.flatMap((node) => findingOf(rule, node)));
}
