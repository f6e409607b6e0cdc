/*
 * Draws the basket's allergy row in a started app, presses it and checks whose advice appears. An
 * order from elsewhere is told to call the takeaway, whose phone number is shown, and a guest at a
 * table is told to speak to the staff. Both the dine-in flag and the setting that shows allergy
 * information go into the store before the row is drawn.
 */
import { setShowDineInFlag } from '#/AppModules/DineInModule/DineInActions';
import { setAppConfiguratorAction } from '#/K3VBaseModule/AppState/StartupResultActions';
import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import { act } from '#/testing/checkout';
import { drawInApp } from '#/testing/drawInApp';
import { inTheUK } from '#/testing/links';
import { openMenu } from '#/testing/menus';
import { startApp } from '#/testing/startApp';
import { textsOf } from '#/testing/textsOf';
import { V3_STORE_ID } from '../../../../../service/data/storesAllNight';

test.each([
  ['elsewhere calls the takeaway', false, enGb.ALLERGY_MODAL_DESCRIPTION1],
  ['at a table tells the staff', true, enGb.ALLERGY_AT_TABLE],
])('who has an allergy and orders %s', async (_, isAtTable, advice) => {
  const app = inTheUK(await startApp());
  await openMenu(app, V3_STORE_ID);
  await act(
    app,
    setShowDineInFlag(isAtTable),
    setAppConfiguratorAction({ show_allergy_information: true }),
  );
  const { AllergyRow } = await import('./AllergyRow');
  const page = await drawInApp(app, <AllergyRow />);
  page.fireEvent.press(page.getByText(/allergy/i));
  await page.act(() => app.pass(1000));
  const says = textsOf(page.toJSON()).join('|');
  expect(says).toContain(advice);
  // Finding the right advice would not rule out that both were shown, so the other one has to be
  // missing at a table.
  expect(says.includes(enGb.ALLERGY_MODAL_DESCRIPTION1)).toBe(!isAtTable);
  // Laid out for reading, in one line.
  expect(says.includes('01632\u00a0960002')).toBe(!isAtTable);
});
