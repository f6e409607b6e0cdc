/*
 * Checks a folding list of questions and a promotion picture, both drawn inside an app that the
 * test has started itself. The components are imported after the app has started and, where a test
 * replaces the measuring of pictures, drawn after that replacement. Presses and layout events are
 * then fired by hand, and the result is read from the drawn page or from the app's record of
 * opened routes and banners.
 */
import { drawInApp } from '#/testing/drawInApp';
import { startApp } from '#/testing/startApp';

it('names the town in its questions, and shows one answer at a time', async () => {
  const app = await startApp();
  const { FAQ } = await import('./FAQ');
  const list = [
    { question: 'Takeaways in {0}?', answer: '{0} has many' },
    { question: 'Late?', answer: 'Some' },
  ];
  // The town goes in with small letters, while the expected texts have "North London" and a number
  // in front of the question.
  const page = await drawInApp(app, <FAQ town="north london" list={list} />);
  // Presses first and reads afterwards, so the result is the list of answers left on the page by
  // that press.
  const answersAfter = (name: string) => {
    page.fireEvent.press(page.getByRole('button', { name }));
    return page.queryAllByTestId(/faq_answer/).map(({ props }) => props.children);
  };
  expect(answersAfter('1. Takeaways in North London?')).toEqual(['North London has many']);
  // Opening the second answer must drop the first from the page; pressing the same question again
  // leaves none.
  expect(answersAfter('2. Late?')).toEqual(['Some']);
  expect(answersAfter('2. Late?')).toEqual([]);
});

it('a promotion picture leads where its configuration says, if the app has that route', async () => {
  const app = await startApp();
  const pictures = await import('#/platform/ui/picture');
  // A promise that never settles keeps the picture unmeasured, so the presses below can't depend
  // on its size.
  jest.spyOn(pictures, 'measurePicture').mockReturnValue(new Promise(() => {}));
  const { DynamicImageComponent: Picture } = await import('./DynamicImageComponent');
  const offers = { screen: 'takeaway_list_screen', nestedScreen: 'offers' };
  // In turn: a target of its own beside a default, the default alone, and a default that names no
  // known route.
  for (const deepLinkParams of [
    { potrait: offers, defaults: { screen: 'wallet' } },
    { defaults: { screen: 'wallet' } },
    { defaults: { screen: 'nowhere' } },
  ]) {
    const page = await drawInApp(app, <Picture imageUrl="a.png" deepLinkParams={deepLinkParams} />);
    page.fireEvent.press(page.getByRole('button'));
    await app.pass(1000);
  }
  // Three presses open two routes: the first case prefers its own target to "wallet", the second
  // falls back to "wallet", and "nowhere" adds nothing to the list.
  expect(app.opened()).toBe('takeaway_list_screen/offers wallet');
  expect(app.banners).toHaveLength(1);
  expect((await drawInApp(app, <Picture imageUrl="a.png" />)).queryByRole('button')).toBeNull();
});

it('a promotion picture keeps room free until its own height is known', async () => {
  const app = await startApp();
  const pictures = await import('#/platform/ui/picture');
  const { DynamicImageComponent: Picture } = await import('./DynamicImageComponent');
  const size = Promise.withResolvers<{ width: number; height: number }>();
  jest.spyOn(pictures, 'measurePicture').mockReturnValue(size.promise);
  const page = await drawInApp(app, <Picture imageUrl="a.png" />);
  const drawn = () => JSON.stringify(page.toJSON());
  // The test renderer does no layout, so the width has to be told by hand.
  page.fireEvent(page.root, 'layout', { nativeEvent: { layout: { width: 360 } } });
  // Before the size is known, the room kept is a quarter of the width: 360 / 4 = 90.
  expect(drawn()).toContain('"height":90');
  // The promise is resolved inside act, so that the redraw it causes is done before the next
  // check.
  await page.act(async () => size.resolve({ width: 300, height: 100 }));
  // The picture's own proportions now count: 360 * 100 / 300 = 120.
  expect(drawn()).toContain('"height":120');
});
