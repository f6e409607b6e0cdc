/*
 * Checks the wording of the order time on the menu and in the checkout, and that the name of the
 * day keeps up with the clock. The chosen slot lives in the app's store, so it carries over from
 * one drawn label to the next within a test.
 */
import type { ReactElement } from 'react';
import { setUIPreorderSlotAction as choose } from '#/AppModules/PreorderModule/PreorderActions';
import { drawInApp } from '#/testing/drawInApp';
import { showTakeaway } from '#/testing/menus';
import { startApp } from '#/testing/startApp';
import { textsOf } from '#/testing/textsOf';

const TAVOLA = 817431;

it('says for when the order is wanted, on the menu and in the checkout', async () => {
  const app = await startApp();
  await showTakeaway(app, TAVOLA);
  const { RenderSubLabel } = await import('./RenderSubLabel');
  const read = async (label: ReactElement) => {
    const page = await drawInApp(app, label);
    // Without an argument the slot stays as it is; null is dispatched and clears the choice. The
    // two must not be mixed up.
    const show = (slot?: string | null) => {
      if (slot !== undefined)
        page.act(() => void app.store.dispatch(choose({ slot, storeID: TAVOLA })));
      return textsOf(page.toJSON());
    };
    // The three calls run from left to right, and each starts from the slot that the one before
    // has left.
    return [show(), show(null), show('2026-06-06 18:30')];
  };
  // "Tomorrow" holds because the test's clock starts on the day before the slot.
  const time = 'Tomorrow, 06:30 PM';
  expect(await read(<RenderSubLabel isFromMenuScreen />)).toEqual([
    ['Schedule'],
    ['As soon as possible'],
    [time],
  ]);
  const ready = [expect.stringMatching(/^\(in about \d+ mins\)$/)];
  // The first entry is already a pre-order, as the slot that the menu's label chose last is still
  // in the store.
  expect(await read(<RenderSubLabel />)).toEqual([
    ['PRE-ORDER', `(${time})`],
    ready,
    ['PRE-ORDER', `(${time})`],
  ]);
});

it('a page that stays open past midnight names the day anew', async () => {
  const app = await startApp();
  await showTakeaway(app, TAVOLA);
  app.store.dispatch(choose({ slot: '2026-06-06 18:30', storeID: TAVOLA }));
  const { RenderSubLabel } = await import('./RenderSubLabel');
  const label = await drawInApp(app, <RenderSubLabel />);
  // Twelve hours lead past midnight, and no action is dispatched: the label has to turn "Tomorrow"
  // into "Today" by itself.
  await label.act(() => app.pass(12 * 60 * 60 * 1000));
  expect(textsOf(label.toJSON())).toEqual(['PRE-ORDER', '(Today, 06:30 PM)']);
});

it('a choice on the morning after names its day at once, though the computer slept', async () => {
  const app = await startApp();
  await showTakeaway(app, TAVOLA);
  const { RenderSubLabel } = await import('./RenderSubLabel');
  const label = await drawInApp(app, <RenderSubLabel isFromMenuScreen />);
  // No timer runs meanwhile.
  jest.setSystemTime(Date.parse('2026-06-06T09:00:00+01:00'));
  // The clock has moved but no timer has fired, so this choice is the only thing that can make the
  // label look at the date again.
  label.act(() => void app.store.dispatch(choose({ slot: '2026-06-06 18:30', storeID: TAVOLA })));
  expect(textsOf(label.toJSON())).toEqual(['Today, 06:30 PM']);
});
