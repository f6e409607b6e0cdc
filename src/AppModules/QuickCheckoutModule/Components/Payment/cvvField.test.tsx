/*
 * Checks how a wrong security code is made known, using the real store and a spy on screen reader
 * announcements. The first half plays a press, the second a refusal that arrives later.
 */
import { createRef } from 'react';
import { showCVVErrorAction } from '#/AppModules/BasketModule/BasketCheckoutActions';
import { drawInApp } from '#/testing/drawInApp';
import { focused } from '#/testing/focused';
import { startApp } from '#/testing/startApp';
import type { CvvHandle } from './CvvField';

const REASON = 'Please enter a valid CVV';

test('a wrong code is said once: with the focus after a press, and by itself when the bank refuses it', async () => {
  const app = await startApp();
  const { CvvField } = await import('./CvvField');
  const { AccessibilityInfo } = await import('react-native');
  const said = jest.spyOn(AccessibilityInfo, 'announceForAccessibility');
  const handle = createRef<CvvHandle>();
  // The code stays empty and its setters do nothing, so the error mark in the store is the only
  // thing that changes.
  const code = { cvv: '', setCvv() {}, numbersOnlyCvvError: false, setNumbersOnlyCvvError() {} };
  const page = await drawInApp(app, <CvvField ref={handle} {...code} />);
  const mark = (isWrong: boolean) => void app.store.dispatch(showCVVErrorAction(isWrong));

  // Both calls share one act, so effects run after the two of them. The focus then tells the
  // reason, and no announcement may follow.
  page.act(() => {
    handle.current?.refuse();
    mark(true);
  });
  expect(page.getByLabelText('CVV').props.accessibilityHint).toBe(REASON);
  expect([await focused(page), said.mock.calls]).toEqual([['CVV'], []]);

  // The mark is cleared first, because setting it to true again would change nothing and so
  // announce nothing.
  page.act(() => mark(false));
  page.act(() => mark(true));
  expect([await focused(page), said.mock.calls]).toEqual([['CVV'], [[REASON]]]);
});
