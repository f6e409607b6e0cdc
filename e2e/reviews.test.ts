/*
 * Makes the service fail while reviews are being loaded, and checks what the list shows and how it
 * recovers. The fault is set only once the first reviews are there, and an empty one lifts it
 * again. One test fails a change of filter, the other the next page of the same list.
 */
import { after, test } from 'node:test';
import { closeBrowser, openApp } from './openApp.ts';

after(closeBrowser);

test('a filter that fails leaves no other reviews under its name, and works when it is chosen again', async () => {
  await using app = await openApp({ platformWord: 'web', path: '/york/smash-yard/reviews' });
  const { page, service } = app;
  const card = page.getByTestId(/review_view$/);
  // Finds a card by its exact label, so that "5 stars" can't match inside a longer one.
  const cardWith = (stars: number) =>
    card.filter({ has: page.getByLabel(`${stars} stars`, { exact: true }) }).first();
  const twoStars = page.getByRole('radio', { name: /^2 stars/ });
  await cardWith(5).waitFor();

  service.local.setFault({ path: 'consumer/reviews', mode: 'error' });
  await twoStars.click();
  await page.getByRole('button', { name: 'Try again' }).waitFor();
  // The cards of the former choice must go, or they would pass for reviews with two stars.
  await card.first().waitFor({ state: 'detached' });

  service.local.setFault({});
  // The same filter, already chosen, is pressed again: that must ask anew rather than count as no
  // change.
  await twoStars.click();
  await cardWith(2).waitFor();
});

test('a list whose next page failed says so at its end, and goes on from there', async () => {
  await using app = await openApp({ path: '/york/smash-yard/reviews' });
  const { page, service } = app;
  const toEnd = () => page.mouse.wheel(0, 30_000);
  // The mouse has to be over the list, or the wheel would not scroll it.
  await page
    .getByTestId(/review_view$/)
    .first()
    .hover();

  service.local.setFault({ path: 'consumer/reviews', mode: 'lost' });
  await toEnd();
  const again = page.getByRole('button', { name: 'Try again' });
  await again.waitFor();

  service.local.setFault({});
  const next = page.waitForResponse((answer) => /reviews.*page=2/.test(answer.url()));
  await again.click();
  // Page 2 is the one that failed; asking for it again shows that the list resumes there and
  // doesn't start over.
  await next;
  await again.waitFor({ state: 'detached' });
  // Page 3 proves that scrolling loads more again once the message has gone.
  const following = page.waitForResponse((answer) => /reviews.*page=3/.test(answer.url()));
  await toEnd();
  await following;
});
