/*
 * Draws small parts of the item sheet one at a time and checks what they show and what they answer
 * to a press. Each test starts an app first and then imports its component, so the component meets
 * an app that is already set up. Refusals are read from the app's banners, accepted presses from
 * mock handlers or from the actions that reached the store. Where time matters, the app's clock is
 * moved on by hand inside act, so that the drawing keeps up with it.
 */
import { View } from 'react-native';
import {
  editFromBasketAction,
  repeatAddOnAction,
  updateLastAddOnItemAction,
} from '#/AppModules/BasketModule/BasketLineActions';
import { updateResourceIdsAction } from '#/AppModules/BasketModule/BasketResultActions';
import { drawInApp } from '#/testing/drawInApp';
import { openMenu } from '#/testing/menus';
import { type Launch, startApp } from '#/testing/startApp';
import { textsOf } from '#/testing/textsOf';
import { V2_STORE_ID } from '../../../../../service/data/storesAllNight';
import type { AddOnGroupSection, AddOnOption } from '../../AddOnModels';

const SITE: Launch = { kind: 'site' };

/**
 * What a row of the quantity test sets for the group around the add-on.
 */
interface GroupLimits {
  readonly maximum: number;
  /** Chosen of its other add-on. */
  readonly others: number;
}

it('says how many may be chosen', async () => {
  const app = await startApp();
  const { AddOnGroupHint } = await import('./AddOnGroupHint');
  // Pairs of minimum and maximum. A maximum of 255 or 300 reads as no limit at all, while 3 is
  // named.
  const limits = [
    [2, 2],
    [0, 300],
    [0, 3],
    [1, 255],
    [1, 3],
    [0, 0],
    [undefined, 4],
  ];
  const page = await drawInApp(
    app,
    <View>
      {limits.map(([minimum, maximum]) => (
        <AddOnGroupHint key={`${minimum}-${maximum}`} minimum={minimum} maximum={maximum} />
      ))}
    </View>,
  );
  // Five texts for seven pairs: a maximum of 0 and a missing minimum show nothing.
  expect(textsOf(page.toJSON())).toEqual([
    'Choose 2',
    'Choose as many as you like',
    'Choose up to 3',
    'Choose 1 or more',
    'Choose between 1 and 3',
  ]);
});

it('blinks for four seconds, and only while a choice is missing', async () => {
  const app = await startApp();
  const { RequiredLabel } = await import('./RequiredLabel');
  const onEnd = jest.fn();
  const label = (isAddOnSelected: boolean) => (
    <RequiredLabel
      addOnType
      showRequiredWarning
      isBlink
      isAddOnSelected={isAddOnSelected}
      onChangeIsBlink={onEnd}
    />
  );
  const page = await drawInApp(app, label(false));
  expect(textsOf(page.toJSON())).toEqual(['Please choose', 'Required']);
  // The two steps close in on the end: after 3900 ms nothing may have been reported, after 4100 ms
  // it must have been, once.
  await page.act(() => app.pass(3900));
  expect(onEnd).not.toHaveBeenCalled();
  await page.act(() => app.pass(200));
  expect(onEnd).toHaveBeenCalledTimes(1);

  // The middle drawing lacks a choice again and may start a new blink. The last one has to stop
  // it, or a second call would come within the 5000 ms.
  page.rerender(label(true));
  page.rerender(label(false));
  page.rerender(label(true));
  await page.act(() => app.pass(5000));
  expect(onEnd).toHaveBeenCalledTimes(1);
});

// The last two columns are the answers to minus and to add: a number is the quantity handed on, a
// text is the banner of a refusal. In the first row 2 of this add-on and 1 of the other fill the
// group's 3, so add is refused although the add-on itself may go up to 5.
it.each<[what: string, AddOnOption, GroupLimits, minus: unknown, add: unknown]>([
  [
    'a full group',
    { quantity: 2, maximum: 5 },
    { maximum: 3, others: 1 },
    1,
    'The limit here is 3',
  ],
  [
    'a full add-on',
    { quantity: 2, maximum: 2 },
    { maximum: 5, others: 0 },
    1,
    'You can choose up to 2',
  ],
  ['the least', { quantity: 1, maximum: 4 }, { maximum: 5, others: 0 }, 'The limit here is 1', 2],
  [
    'its own least',
    { quantity: 2, minimum: 2, maximum: 4 },
    { maximum: 5, others: 0 },
    'The limit here is 2',
    3,
  ],
])('the quantity of an add-on: %s', async (_, addOn, { maximum, others }, minus, add) => {
  const app = await startApp();
  const { NewAddOnQuantityButton } = await import('./NewAddOnQuantityButton');
  const setQuantity = jest.fn();
  // The row's values come last and so win over the defaults.
  const addOnItem = { name: 'Ham', id: 1, isSelected: true, ...addOn };
  // The total stays at 0 while data holds the real quantities, so a full group has to be noticed
  // from data.
  const group: AddOnGroupSection = {
    maximum,
    data: [addOnItem, { id: 2, isSelected: true, quantity: others }],
    modifierList: [],
    modifier: 'NONE',
    addOnQuantityTotal: 0,
    isAddOnCategoryGroupSelected: true,
  };
  const page = await drawInApp(
    app,
    <NewAddOnQuantityButton
      addOnItem={addOnItem}
      addonItemGroup={group}
      setQuantity={setQuantity}
    />,
  );
  // Taking the calls out with splice keeps the first press from answering for the second. When no
  // quantity was handed on, the newest banner is the answer.
  const answerTo = (name: string) => {
    page.fireEvent.press(page.getByRole('button', { name }));
    const [quantity] = setQuantity.mock.calls.splice(0)[0] ?? [];
    return quantity ?? app.banners.at(-1);
  };
  // The mock changes nothing on the page, so both presses start from the same quantity: 2 leads to
  // 1 and to 3, not to 1 and back to 2.
  expect([answerTo('Remove Ham'), answerTo('Add Ham')]).toEqual([minus, add]);
});

it('the quantity of an item goes to 0 only in the basket, and not while the takeaway is closed', async () => {
  const app = await startApp();
  const { NewQuantityButton } = await import('./NewQuantityButton');
  const setQuantity = jest.fn();
  const page = await drawInApp(app, <NewQuantityButton quantity={1} setQuantity={setQuantity} />);
  const press = (name: string) => page.fireEvent.press(page.getByRole('button', { name }));
  press('Remove');
  page.rerender(<NewQuantityButton quantity={1} setQuantity={setQuantity} isFromBasketScreen />);
  press('Remove');
  // A single call from two presses: outside the basket, Remove at 1 hands nothing on.
  expect(setQuantity.mock.calls).toEqual([[0, 'MINUS']]);

  page.rerender(<NewQuantityButton quantity={1} setQuantity={setQuantity} isTAClosed />);
  press('Add');
  page.rerender(
    <NewQuantityButton quantity={1} setQuantity={setQuantity} isTAClosed itemNotAvailable />,
  );
  press('Add');
  // Still the one call from the basket, so both presses of Add were refused.
  expect(setQuantity).toHaveBeenCalledTimes(1);
  // When the takeaway is closed and the item is unavailable as well, the item's own reason is the
  // one given.
  expect(app.banners).toEqual([
    'The takeaway is closed right now',
    'This item isn’t available right now',
  ]);
});

it('links only a whole https address of a description, and only on the site', async () => {
  // Two https addresses, but the first stands inside a quoted script call and isn't a word of its
  // own. The second must become the link, without the words around it.
  const text = 'See javascript:alert("https://a.example") or https://menu.example/pizza for more';
  // Starts an app for each kind of launch, since the same description has to come out differently.
  const linksOf = async (launch?: Launch) => {
    const app = await startApp(launch);
    const { ItemDescription } = await import('./ItemDescription');
    const page = await drawInApp(app, <ItemDescription text={text} />);
    return page.queryAllByRole('link').map(({ props }) => props.href);
  };
  expect(await linksOf()).toEqual([]);
  expect(await linksOf(SITE)).toEqual(['https://menu.example/pizza']);
});

it.each([
  ['an item', true, 'UPDATE'],
  ['the order', false, 'ADD'],
])('leaves a note on %s as it is typed, and takes over what can be sent', async (...row) => {
  // The first entry serves the test's title alone.
  const [, isFromItemInstruction, name] = row;
  const app = await startApp();
  const { AllergyInstructionModal } = await import('./AllergyInstructionModal');
  const onSubmit = jest.fn();
  const page = await drawInApp(
    app,
    <AllergyInstructionModal
      isVisible
      isFromItemInstruction={isFromItemInstruction}
      allergyInfo="No nuts"
      maxLength={12}
      updateButtonTitle={name}
      onSubmit={onSubmit}
      onCloseHandler={() => {}}
    />,
  );
  const type = (text: string) =>
    page.fireEvent.changeText(page.getByTestId(/instruction_text_input/), text);
  // Sends the note in both possible ways, from the keyboard and with the button, so an accepted
  // text gives two calls.
  const takeOver = () => {
    page.fireEvent(page.getByTestId(/instruction_text_input/), 'submitEditing');
    page.fireEvent.press(page.getByRole('button', { name }));
  };
  takeOver();
  // The note is still 'No nuts', as it was handed in. For an item an unchanged note isn't sent,
  // for the order it is, both times.
  expect(onSubmit).toHaveBeenCalledTimes(isFromItemInstruction ? 0 : 2);
  onSubmit.mockClear();

  // None of these characters is accepted: the counter stays at 0 and the message repeats what was
  // refused.
  type('不要花生');
  page.getByText('0 / 12');
  page.getByText(/Latin letters.*不要花生/);
  takeOver();
  expect(onSubmit).not.toHaveBeenCalled();

  // With the double space counted once, 'No nuts_é, p' makes 12 characters, so the rest of
  // 'please' is cut off.
  type('No  nuts_é, please');
  page.getByDisplayValue('No  nuts_é, p');
  page.getByText('12 / 12');
  takeOver();
  page.fireEvent.press(page.getByRole('button', { name: 'REMOVE' }));
  // What is sent has single spaces, a hyphen for the underscore and a plain e. Removing the note
  // calls the handler with no argument, hence the empty third entry.
  expect(onSubmit.mock.calls).toEqual([['No nuts-e, p'], ['No nuts-e, p'], []]);
});

describe('adding an item again', () => {
  // One price is a string and the other a number, and both have to be added up: 1.50 + 0.75 gives
  // the 2.25 expected on the popup.
  const ADD_ONS = [
    { id: 1, name: 'Ham', price: '1.50', quantity: 2 },
    { id: 2, name: 'Olives', price: 0.75 },
  ];
  const item = (offer: string) => ({ id: 7, name: 'Pizza', offer, item_addon_cat: 99 });

  // The second column is what must be sent as add-ons: nothing without an offer, the whole list
  // with BOGOF.
  it.each([
    ['NONE', undefined],
    ['BOGOF', ADD_ONS],
  ])('repeats the last add-ons once, with the offer %s', async (offer, addOns) => {
    const app = await startApp();
    await openMenu(app, V2_STORE_ID);
    const { RepeatAddOnContainer } = await import('./RepeatAddOnContainer');
    app.store.dispatch(
      updateResourceIdsAction([{ id: 7, resourceID: 70, addOns: ADD_ONS, item: item(offer) }]),
    );
    // The last add-on item and the repeat flag are set before the drawing, so the popup finds its
    // item at once.
    app.store.dispatch(updateLastAddOnItemAction(1, 7, 99));
    app.store.dispatch(repeatAddOnAction(true));
    const page = await drawInApp(app, <RepeatAddOnContainer />);
    expect(textsOf(page.toJSON())).toEqual(
      expect.arrayContaining(['Pizza', 'Ham, Olives', '2.25']),
    );
    // The takeaway has no such group: there is nothing else to choose.
    page.fireEvent.press(page.getByRole('button', { name: 'Choose new extras' }));
    // Still found after the press on the other button, which shows that the popup has stayed open.
    const repeat = page.getByRole('button', { name: 'Same again' });
    page.fireEvent.press(repeat);
    // A quick second press must not add the item twice: one action is expected below.
    page.fireEvent.press(repeat);
    const sent = app.actions.filter(({ type }) => type === 'add_remove_item_to_basket');
    expect(sent).toEqual([
      expect.objectContaining({ id: 7, quantity: 1, addOns, repeatAddOnType: 'repeat' }),
    ]);
    // The service knows no such item; its refusal comes before the test ends.
    await page.act(() => app.pass(5000));
  });

  it('sends who isn’t signed in to the basket by way of the sign-in', async () => {
    const app = await startApp();
    const { AddOnsItemPopup } = await import('./AddOnsItemPopup');
    // Marks the edit as begun in the basket, the case in which the popup leads back there.
    app.store.dispatch(editFromBasketAction(true));
    const page = await drawInApp(app, <AddOnsItemPopup />);
    page.fireEvent.press(page.getByRole('button', { name: 'BASKET' }));
    expect(app.opened()).toBe('social_login_modal');
    // The wanted page is remembered, so that the sign-in can go on to it.
    expect(app.store.getState().appState.redirectRoute).toBe('basket');
  });
});
