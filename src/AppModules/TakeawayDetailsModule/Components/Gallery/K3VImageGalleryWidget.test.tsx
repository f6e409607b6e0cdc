import { drawInApp } from '#/testing/drawInApp';
import { startApp } from '#/testing/startApp';
import { planStrip } from './thumbnails';

it.each([
  // Photos, then those in the strip, the place and figure of the tile, and "view all", by layout.
  [3, [3, null, false], [3, null, false]],
  [4, [4, null, true], [4, null, false]],
  [5, [4, '3: 1', true], [5, null, false]],
  [6, [4, '3: 2', true], [6, '5: 2', true]],
  [9, [4, '3: 5', true], [6, '5: 5', true]],
])('%d photos', (count, upright, wide) => {
  const plan = (isWide: boolean) => {
    const { shown, tileAt, others, hasMore } = planStrip(count, isWide);
    const hasTile = tileAt !== undefined && tileAt < shown;
    return [shown, hasTile ? `${tileAt}: ${others}` : null, hasMore];
  };
  expect([plan(false), plan(true)]).toEqual([upright, wide]);
});

const PHOTOS = [1, 2, 3].map((name) => ({ image: `https://pictures.yumvia.test/${name}.png` }));

it('opens at the pressed photo, and its arrows go on from where a swipe has led', async () => {
  const app = await startApp({ kind: 'site' });
  const { K3VImageGalleryWidget } = await import('./K3VImageGalleryWidget');
  const page = await drawInApp(app, <K3VImageGalleryWidget data={PHOTOS} takeAwayName="Tavola" />);
  const has = (name: string) => page.queryByRole('button', { name }) !== null;

  page.fireEvent.press(page.getByRole('button', { name: 'Tavola 1/3' }));
  expect([has('Back'), has('Next')]).toEqual([false, true]);

  const { Dimensions } = await import('react-native');
  const { width } = Dimensions.get('window');
  const photo = page.getByLabelText('Gallery 1/3');
  page.fireEvent.scroll(photo, {
    nativeEvent: {
      contentOffset: { x: width, y: 0 },
      contentSize: { width: 3 * width, height: width },
      layoutMeasurement: { width, height: width },
    },
  });
  await page.act(() => app.pass(500));
  expect([has('Back'), has('Next')]).toEqual([true, true]);
  page.fireEvent.press(page.getByRole('button', { name: 'Next' }));
  expect([has('Back'), has('Next')]).toEqual([true, false]);
});
