/*
 * Measures how long the list of shops takes to follow each key typed in its search field, with the
 * processor slowed. The page and its requests are finished before the slowing, and the figure is
 * the median over the letters.
 */
import { openApp } from '../../e2e/openApp.ts';
import { POSTCODE } from '../../service/data/samplePlaces.ts';
import { type Measure, median } from '../tools/figures.ts';
import { shown } from '../tools/frames.ts';
import { timeToNewList } from '../tools/listTimes.ts';
import { SLOWER, slowDown } from '../tools/startTimes.ts';

const settings = { 'country.zedara_integration_check.status': 'ENABLED' };
const PATH = `/grocery/marlchester/${POSTCODE.bigCity.replace(' ', '')}`;
const TEXT = 'golden';

/** Of its 2,000 takeaways the made-up city has 300 shops. */
const measure: Measure = async () => {
  await using app = await openApp({ platformWord: 'web', path: PATH, settings });
  const { page } = app;
  const field = shown(page.getByPlaceholder('Search for a takeaway'));
  await field.click();
  await page.waitForLoadState('networkidle');
  await slowDown(page);
  const times: number[] = [];
  // The letters add up in the field, from g to golden, so the six times cover searches with one
  // letter up to six.
  for (const letter of TEXT) {
    times.push(await timeToNewList(page, () => page.keyboard.press(letter), 'filteredStores'));
  }
  return [
    {
      name: `A key in the search among 300 shops to the new list, processor slowed ${SLOWER} times`,
      value: median(times),
      unit: 'ms',
      limit: 150,
    },
  ];
};

export default measure;
