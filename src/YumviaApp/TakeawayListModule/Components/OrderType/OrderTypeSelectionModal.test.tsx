import { drawInApp } from '#/testing/drawInApp';
import { startApp } from '#/testing/startApp';

it('tells only a change of the order type, and closes on every press', async () => {
  const app = await startApp();
  const { OrderTypeSelectionModal } = await import('./OrderTypeSelectionModal');
  const calls: string[] = [];
  const page = await drawInApp(
    app,
    <OrderTypeSelectionModal
      openModal
      selectedOrderType="delivery"
      onPress={(orderType) => calls.push(orderType)}
      closeModal={() => calls.push('closed')}
    />,
  );
  const press = (name: string) => {
    page.fireEvent.press(page.getByRole('button', { name }));
    return calls.splice(0);
  };
  expect(press('Delivery')).toEqual(['closed']);
  expect(press('Collection')).toEqual(['collection', 'closed']);
  expect(press('Close')).toEqual(['closed']);
});
