/*
 * Runs the questions block against a checkout with a local service and checks what is shown,
 * stored and sent. A helper opens the checkout with the questions switched on, loads them, draws
 * the block, and returns actions and readers that the tests combine. The tests cover missing
 * answers, the formatting of typed text, questions that fail to load, and questions that appear
 * only after a certain answer.
 */
import type { AppAction } from '#/App/allActions';
import {
  getCustomFieldsData,
  updateCustomFields,
} from '#/AppModules/BasketModule/BasketCheckoutActions';
import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import { act, atCheckout, attempts, type Customer, payPress } from '#/testing/checkout';
import { drawInApp } from '#/testing/drawInApp';
import { focused } from '#/testing/focused';
import { textsOf } from '#/testing/textsOf';
import { storeBySlug } from '../../../../../service/data/stores';

const QUESTIONS = { 'takeaways.ouse-bridge-pizza-grill.CUSTOM_CHECKOUT': 'ENABLED' };

/** At the checkout of a takeaway that asks for a name and for who fetches the order, or of another. */
async function openQuestions(customer: Customer = {}) {
  const app = await atCheckout(customer, { settings: QUESTIONS });
  // The questions have to be in the store before the block is drawn, as the block itself doesn't
  // ask for them.
  await act(app, getCustomFieldsData());
  const { default: AdditionalInfoAccordion } = await import('./AdditionalInfoAccordion');
  const page = await drawInApp(app, <AdditionalInfoAccordion />);
  const says = () => textsOf(page.toJSON());
  // A second passes after each action, far more than the 10 ms that the block waits before it
  // moves, so later checks see a settled page.
  const pass = (work: () => void) =>
    page.act(async () => {
      work();
      await app.pass(1000);
    });
  return {
    app,
    says,
    focused: () => focused(page),
    // Errors are picked out by their opening words, so a message that starts differently would go
    // unseen here.
    errors: () => says().filter((text) => /^Please (fill|choose|enter)/.test(text)),
    type: (label: string, text: string) =>
      pass(() => page.fireEvent.changeText(page.getByLabelText(label), text)),
    shown: (label: string) => page.getByLabelText(label).props.value,
    choose: (role: 'radio' | 'checkbox', name: string) =>
      pass(() => page.fireEvent.press(page.getByRole(role, { name }))),
    act: (action: AppAction) => page.act(() => act(app, action)),
    pay: () => page.act(() => act(app, payPress())),
  };
}

const NAME = 'Name on the table card';
const MISSING = enGb.CUSTOM_TEXT_INPUT_ERROR;

it('holds the payment until every answer is there, and sends what was answered', async () => {
  const page = await openQuestions();
  const { app } = page;
  // Answers are already missing at this point, but errors stay hidden until a press on pay.
  expect(page.errors()).toEqual([]);
  await page.pay();
  expect([attempts(app), app.banners]).toEqual([[], [enGb.ADDITIONAL_INFO_ERROR]]);
  expect(page.errors()).toEqual([MISSING, enGb.CUSTOM_RADIO_AND_DROPDOWN_ERROR]);
  // Of the two wrong questions, the first takes the focus.
  expect(await page.focused()).toEqual([NAME]);

  await page.type(NAME, 'Al');
  await page.choose('radio', 'Someone else');
  // Two letters are too few, hence the message with a 3; the second error comes from the question
  // that 'Someone else' has just brought up.
  expect(page.errors()).toEqual([expect.stringContaining('3'), MISSING]);
  // The line break and the spaces around it become one space, so 'Alex B' is sent below.
  await page.type(NAME, 'Alex \n B');
  await page.type('Their name', 'Sam');
  expect(page.errors()).toEqual([]);
  // A question that no longer shows holds nothing up.
  await page.type('Their name', '');
  await page.choose('radio', 'I do');
  expect(page.says().join()).not.toContain('Their name');
  await page.choose('checkbox', 'Cutlery');
  await page.choose('checkbox', 'Napkins');
  await page.pay();
  expect(attempts(app)).toEqual(['CASH 460 paid']);
  // Requests without a body are passed over, leaving the one that carries the answers. Both ticks
  // arrive as one value, joined by a comma.
  const [order] = app.service.local.requests('custom-checkout').filter(({ body }) => body);
  expect(order?.body).toMatchObject({
    customer_response: [
      { label: NAME, value: 'Alex B' },
      { label: 'Who fetches it?', value: 'I do' },
      { label: 'Please add', value: 'Cutlery, Napkins' },
    ],
  });
});

it('writes an answer as the takeaway takes it, and names the signs that it can’t read', async () => {
  const page = await openQuestions();
  const questions = () => page.app.store.getState().basketState.custom_fields ?? [];
  // The pattern matches the signs to take out, not those to keep: here everything but plain
  // letters and spaces.
  const actualData = questions().map((one) => ({ ...one, regex: '[^A-Za-z ]' }));
  const change = updateCustomFields({ actualData, customerResponse: [] }, false, {});
  await page.act(change);

  await page.type(NAME, 'José  2 王');
  expect(page.says().join()).toMatch(/Latin letters.*王/);
  // The accent is dropped from é, the digit and 王 go, and the spaces shrink to one. That last
  // space stays, so that a next word can follow.
  expect(questions()[0]?.value).toBe('Jose ');
  // Somebody has taken out a word, and types another one.
  await page.type(NAME, 'Ann  Lee');
  // The input keeps both spaces as typed while the store holds one; otherwise the text would shift
  // under the cursor.
  expect(page.shown(NAME)).toBe('Ann  Lee');
  expect(questions()[0]?.value).toBe('Ann Lee');
});

it('pays nothing before the questions are known, which the press asks for', async () => {
  const app = await atCheckout({}, { settings: QUESTIONS });
  app.service.local.setFault({ path: 'custom-checkout', mode: 'error', status: 500 });
  await act(app, payPress());
  // The failed load gives one banner and no payment.
  expect([attempts(app), app.banners.length]).toEqual([[], 1]);
  app.service.local.setFault({ mode: 'normal' });
  await act(app, payPress());
  // The second press loads the questions, then stops because they are unanswered.
  expect([attempts(app), app.banners.at(-1)]).toEqual([[], enGb.ADDITIONAL_INFO_ERROR]);
});

it('holds the payment for what an optional answer asks for in turn', async () => {
  const florist = storeBySlug('poppy-fern')?.id;
  const page = await openQuestions({ storeId: florist, dishes: ['Greetings Card'] });
  // This answer brings up a text question that must be filled in, though the radio question itself
  // may be left open.
  await page.choose('radio', 'Yes, with a card');
  await page.pay();
  expect([attempts(page.app), page.app.banners]).toEqual([[], [enGb.ADDITIONAL_INFO_ERROR]]);
  expect(page.errors()).toEqual([MISSING]);
  // Choosing the other option hides that text question, so its empty answer no longer counts and
  // the next press pays.
  await page.choose('radio', 'No');
  await page.pay();
  expect(attempts(page.app)).toEqual([expect.stringMatching(/^CASH \d+ paid$/)]);
});
