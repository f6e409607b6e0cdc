/*
 * Drives the instructions modal in a started app and checks which actions reach the store and when
 * the modal closes.
 */
import { drawInApp } from '#/testing/drawInApp';
import { startApp } from '#/testing/startApp';

test('a note for the driver is saved as it can be sent, and stays open while nothing of it can', async () => {
  const app = await startApp();
  const { AddresssInstructionModal } = await import('./AddresssInstructionModal');
  const onClose = jest.fn();
  const page = await drawInApp(
    app,
    <AddresssInstructionModal deliveryAddress={{ id: 7 }} onClose={onClose} />,
  );
  const replace = (before: string, text: string) => {
    const field = page.getByDisplayValue(before);
    page.fireEvent.changeText(field, text);
    page.fireEvent(field, 'submitEditing');
  };
  const sent = () => app.actions.filter(({ type }) => type === 'update_delivery_instruction');

  // Neither the submit key nor the ADD button may send this text or close the modal.
  replace('', '请按门铃');
  page.fireEvent.press(page.getByRole('button', { name: 'ADD' }));
  expect(page.getByText(/Latin letters.*请按门铃/)).toBeTruthy();
  expect([sent(), onClose.mock.calls]).toEqual([[], []]);

  // Cleaning turns º into o and the line break into a space, joins the double space and trims the
  // end.
  replace('请按门铃', 'Llame al nº 3,\npor  favor ');
  expect(sent()).toMatchObject([
    { addressObj: { id: 7, delivery_instructions: 'Llame al no 3, por favor' } },
  ]);
  expect(onClose).toHaveBeenCalledTimes(1);
});
