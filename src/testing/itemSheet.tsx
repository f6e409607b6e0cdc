import { SHEET, type SheetParams } from '#/AppModules/MenuModule/Screens/ItemSheet/sheetItem';
import { drawInApp, inFront } from './drawInApp';
import { dishNamed } from './menus';
import type { App } from './startApp';
import { textsOf } from './textsOf';

/** Opens the sheet as a list or the basket does, and works it as a person would. */
export async function openSheet(app: App, params: SheetParams) {
  const { default: NewMenuItemDetail } = await import(
    '#/AppModules/MenuModule/Screens/ItemSheet/NewMenuItemDetail'
  );
  const leaving: (() => void)[] = [];
  const navigation = {
    ...inFront,
    addListener: (event: string, listener: () => void) => {
      if (event === 'beforeRemove') leaving.push(listener);
      return () => {};
    },
  };
  const route = { key: 'sheet', name: SHEET, params } as const;
  const page = await drawInApp(app, <NewMenuItemDetail navigation={navigation} route={route} />);
  const wait = (ms: number) => page.act(() => app.pass(ms));
  // The later rows are drawn in steps.
  await wait(500);
  const button = () => page.getByTestId(/add_to_basket_button/);
  return {
    ...page,
    wait,
    /** Each by its text or label; "Ham: Left Half" is one half of it. */
    async tap(...labels: string[]) {
      for (const label of labels) {
        const [name = '', half] = label.split(': ');
        const [target] = half
          ? page.within(page.getByLabelText(name)).getAllByText(half)
          : [...page.queryAllByText(name), ...page.queryAllByLabelText(name)];
        if (!target) throw new Error(`"${label}" can't be pressed`);
        page.fireEvent.press(target);
        await wait(20);
      }
    },
    /** The action and the total on the button. */
    offer: () => textsOf(page.toJSON()).slice(-2).join(' '),
    async press(times = 1) {
      for (let left = times; left > 0; left--) page.fireEvent.press(button());
      await wait(3000);
    },
    leave() {
      page.act(() => {
        for (const listener of leaving) listener();
      });
    },
  };
}

export const openDish = (app: App, name: string, params: SheetParams = {}) =>
  openSheet(app, { itemDetail: dishNamed(app, name), ...params });

export const basketOf = ({ store }: App) => store.getState().basketState.viewBasketResponse;
