/*
 * Plays one story of the ticket form against the app's local service: an empty submit, a submit
 * that the service refuses, then a double press once the fault is gone. `openForm` signs in, draws
 * the screen beside the header button it supplies, and hands back the page with `submit` and
 * `text`. The steps share one app, so their order matters: later expectations count on the banners
 * and the typed text left by earlier ones.
 */
import type { ReactNode } from 'react';
import { drawInApp, inFront } from '#/testing/drawInApp';
import { inTheUK } from '#/testing/links';
import { startApp } from '#/testing/startApp';
import { DEMO_EMAIL } from '../../../../service/data/people';

const TICKETS = 'portal/en/tickets';

async function openForm() {
  const app = inTheUK(await startApp());
  await app.signIn();
  const { default: MyTicketsScreen } = await import('./MyTicketsScreen');
  // No navigator draws a header here, so the options that the screen sets are gathered in this
  // object and `withHeader` draws their `headerRight`.
  const header: { headerRight?: () => ReactNode } = {};
  const navigation = {
    ...inFront,
    setOptions: (options: object) => void Object.assign(header, options),
  };
  const screen = (
    <MyTicketsScreen navigation={navigation} route={{ key: 'ticket', name: 'my_tickets_screen' }} />
  );
  const withHeader = () => (
    <>
      {screen}
      {header.headerRight?.()}
    </>
  );
  const page = await drawInApp(app, withHeader());
  return {
    ...page,
    app,
    async submit(presses = 1) {
      // `withHeader` first ran before the screen had set its options, so the header must be drawn
      // again or there is no button to press.
      page.rerender(withHeader());
      // Nothing is awaited between presses, so a second one lands before the first has an answer.
      for (let press = 0; press < presses; press++) page.fireEvent.press(page.getByText('Submit'));
      await page.act(() => app.pass(1000));
    },
    text: () => page.getByLabelText(/Description/),
  };
}

it('files a ticket once, and keeps its text until the help desk has it', async () => {
  const { app, ...page } = await openForm();
  await page.submit();
  expect(page.getByText('Please tell us what happened')).toBeTruthy();
  expect(app.service.local.requests(TICKETS)).toEqual([]);

  page.fireEvent.changeText(page.text(), 'Cold curry');
  app.service.local.setFault({ mode: 'error', path: TICKETS });
  await page.submit();
  expect(app.banners).toEqual(['Oops, something went wrong']);
  expect(page.text().props.value).toBe('Cold curry');
  expect(app.opened()).toBe('');

  app.service.local.setFault({ path: TICKETS });
  await page.submit(2);
  expect(app.service.backEnd.supportBox.all()).toEqual([
    expect.objectContaining({ kind: 'ticket', from: DEMO_EMAIL, text: 'Cold curry' }),
  ]);
  expect(app.banners.slice(1)).toEqual(['Thanks! We’ll get back to you by email soon.']);
  expect(app.opened()).not.toBe('');

  const { recordedCalls } = await import('#/platform/services/recorder');
  expect(JSON.stringify(recordedCalls('help desk'))).not.toContain('customer-');
});
