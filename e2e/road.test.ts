/*
 * Walks whole orders through the app, from finding a takeaway to ordering the same meal again,
 * once for each row of `WALKS`. A row says which app is opened, which dish is chosen, and how its
 * customer signs in and pays; `walk` runs the common path and branches where a phone, a narrow or
 * a wide site differ. The customer acts through `personAt`, while the takeaway's side is played by
 * calls to the service's desk. Those calls must follow the payment, as they need its order. The
 * price seen before paying is compared with what the service took.
 */
import assert from 'node:assert/strict';
import { after, describe, test } from 'node:test';
import type { FrameLocator, Locator, Page } from 'playwright-core';
import { DEMO_PASSWORD } from '../service/data/people.ts';
import { POSTCODE } from '../service/data/samplePlaces.ts';
import { asText } from '../service/pricing/money.ts';
import { eventually } from './eventually.ts';
import { type AppOptions, closeBrowser, openApp } from './openApp.ts';

after(closeBrowser);

type Text = string | RegExp;

/** What somebody in front of the app does; a screen that was left stays in the page, hidden. */
function personAt(page: Page | FrameLocator) {
  // A locator searches anew at each use, so the same one keeps finding the current screen after
  // others have been left.
  const shown = (found: Locator) => found.filter({ visible: true }).last();
  const text = (wanted: Text) => shown(page.getByText(wanted));
  return {
    text,
    see: (wanted: Text) => text(wanted).waitFor(),
    choose: (wanted: Text) => text(wanted).click(),
    /** On its card: the site's footer names takeaways too. */
    chooseTakeaway: (name: string) => shown(page.getByRole('heading', { name })).click(),
    press: (name: Text, patience?: { readonly timeout: number }) =>
      shown(page.getByRole('button', { name })).click(patience),
    fill: (label: Text, value: string) => shown(page.getByLabel(label)).fill(value),
  };
}

type Person = ReturnType<typeof personAt>;
type Step = (person: Person, app: Awaited<ReturnType<typeof openApp>>) => Promise<void>;

/**
 * `choices` are pressed, `receipt` is the line expected afterwards. It also names what comes with
 * the dish unasked, here cheese and onion, so the two lists differ on purpose.
 */
const PIZZA = {
  name: 'Margherita',
  choices: ['12 inch', 'Classic', 'Pepperoni'],
  receipt: '12 inch, Classic, Cheese, Onion, Pepperoni',
};
const BURGER = {
  name: 'Double Smash',
  choices: ['On its own', 'Bacon'],
  receipt: 'On its own, Pickles, Onion, Bacon',
};

interface Walk {
  readonly app: AppOptions;
  /** Without one the app is the takeaway's own. */
  readonly takeaway?: string;
  readonly dish: typeof PIZZA;
  /**
   * Runs at the checkout, after the way to pay was first chosen. `walk` knows a guest by comparing
   * this with `asGuest` itself, so a function wrapped around it would count as an account.
   */
  readonly signIn: Step;
  /** Chooses another way to pay than a new card. */
  readonly choosePayment?: Step;
  /** The button of a bank's page or a wallet's sheet. */
  readonly confirm?: (page: Page) => Locator;
}

const payButton = (page: Page | FrameLocator) =>
  page.getByRole('button', { name: 'Pay', exact: true });

/**
 * Used twice in some walks: first for a new card, then for the row's own way, which must replace
 * it.
 */
async function choosePayment({ choose, press }: Person, way: Text) {
  await press('Payment options: Change');
  await choose(way);
}

async function findAddress({ choose, fill }: Person) {
  await fill(/postcode/i, POSTCODE.york);
  await choose('2 Fossgate');
}

async function giveDetails({ fill }: Person) {
  await fill(/^first name/i, 'Ann');
  await fill(/^last name/i, 'Lee');
  await fill(/^mobile number/i, '07700900998');
}

const asGuest: Step = async (person) => {
  await person.press(/continue as guest/i);
  await giveDetails(person);
  await person.fill(/^email/i, 'ann@lee.test');
  await person.press(/^continue$/i);
};

const withPassword: Step = async ({ choose, fill, press }) => {
  await choose(/^sign in$/i);
  await choose('Sign in with your password');
  await fill(/^email$/i, 'saver@yumvia.test');
  await fill(/^password$/i, DEMO_PASSWORD);
  await press(/^sign in$/i);
};

/** Android offers the accounts of the device by itself. */
const withDevice: Step = (_, { page }) =>
  personAt(page.frameLocator('dialog iframe')).choose('google@yumvia.test');

/** A mailed link proves the address, and a texted code the number. */
const withNewAccount: Step = async (person, { page, service }) => {
  async function received(kind: 'mail' | 'sms') {
    const { inbox } = service.backEnd;
    // Only the first entry is looked at, and it must be of the wanted kind. While the text message
    // is awaited the mail is still there, so the wait ends when the newer message has taken its
    // place.
    await eventually(async () => assert.equal(inbox.all()[0]?.kind, kind));
    return inbox.all()[0];
  }
  await person.choose(/^sign in$/i);
  await person.fill('Email address', 'ann@lee.test');
  await person.press(/^sign in$/i);
  const mail = await received('mail');
  assert(mail?.kind === 'mail' && mail.path);
  // The mail gives only a path, which is opened on the site that the page is on.
  await page.goto(new URL(mail.path, page.url()).href);
  await giveDetails(person);
  await person.press(/sign up/i);
  const message = await received('sms');
  assert(message?.kind === 'sms');
  await person.fill(/texted you a code/, message.code);
};

const WALKS: Readonly<Record<string, Walk>> = {
  'with a new account and cash, in the phone app of the marketplace': {
    app: { platformWord: 'ios' },
    takeaway: 'Tavola',
    dish: PIZZA,
    signIn: withNewAccount,
    choosePayment: (person) => choosePayment(person, /^cash$/i),
  },
  'with a saved card, on the wide site of the marketplace': {
    app: { platformWord: 'web' },
    takeaway: 'Tavola',
    dish: PIZZA,
    signIn: withPassword,
    async choosePayment(person) {
      // A saved card still asks for its CVV, so choosing it isn't enough to pay.
      await choosePayment(person, /4242/);
      await person.fill('CVV', '123');
    },
  },
  'as a guest with a new card, on the narrow site of a franchise': {
    app: { flavour: 'franchise', platformWord: 'web', width: 390, height: 844 },
    takeaway: 'Munchara York Coney Street',
    dish: BURGER,
    signIn: asGuest,
    confirm: payButton,
  },
  'with a new card, in a takeaway’s own phone app': {
    app: { flavour: 'customer' },
    dish: PIZZA,
    signIn: withDevice,
    // The page with the button is in a frame here, whereas the franchise's guest finds it in the
    // page itself.
    confirm: (page) => payButton(page.frameLocator('iframe[title="Payment"]')),
  },
  'with the wallet of the device, on a takeaway’s own wide site': {
    app: { flavour: 'customer', platformWord: 'web' },
    dish: PIZZA,
    signIn: withPassword,
    choosePayment: (person) => choosePayment(person, 'Google Pay'),
    confirm: (page) => payButton(page.frameLocator('iframe[title="Wallet"]')),
  },
};

async function walk({ app: options, takeaway, dish, signIn, ...payment }: Walk) {
  await using app = await openApp(options);
  const { page, service, complaints } = app;
  const person = personAt(page);
  const { text, see, choose, chooseTakeaway, press, fill } = person;
  // Anything but "web" is a phone, also a row that names no platform. A site is wide when no width
  // is given: the franchise's 390 makes it narrow.
  const isPhone = options.platformWord !== 'web';
  const isWide = !isPhone && !options.width;
  const isGuest = signIn === asGuest;

  // Only this path gives the address before the menu. The others are asked for it at the basket,
  // so the same value decides both places.
  const isFoundByAddress = isPhone && takeaway;
  if (isFoundByAddress) {
    await press(/enter postcode/i);
    await findAddress(person);
  } else if (takeaway) {
    // A postcode without suggestions leaves no address to choose from, so the search goes by the
    // postcode alone.
    await fill(/postcode/i, POSTCODE.withoutSuggestion);
    await press('Search');
  } else if (!isPhone) {
    await choose('View menu');
  }
  if (takeaway) await chooseTakeaway(takeaway);

  await see(dish.name);
  const menu = page.url();
  await choose(dish.name);
  for (const choice of dish.choices) await choose(choice);
  await press(/^add\s*\d/i);
  // A takeaway's own phone app names the button "Basket"; elsewhere it begins with the number of
  // items.
  const basket = isPhone && !takeaway ? 'Basket' : /^1 item/i;
  // The dish's dialog must be gone first, as it could still lie over the button.
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await page.getByRole('button', { name: basket }).filter({ visible: true }).last().waitFor();
  // The basket's button would show in the list of takeaways, too.
  assert.equal(page.url(), menu);
  await press(basket);
  if (!isFoundByAddress) await findAddress(person);
  await choose(/^house$/i);
  await press(/^save/i);
  // On a wide site the checkout needs no step of its own.
  if (!isWide) await press(/checkout/i);

  await choosePayment(person, 'New card');
  await signIn(person, app);
  // Kept without its first word, so "Pay £12.30" becomes "£12.30". It is read before the row's own
  // way to pay is chosen, which must therefore leave the total as it is.
  const price = (await text(/^pay £/i).innerText()).replace(/^pay /i, '');
  await payment.choosePayment?.(person, app);
  // What a successful press leads to: the confirming button of a bank or wallet, or else the order
  // itself.
  const next = payment.confirm?.(page) ?? text('Track your order');
  // The button takes no press while the basket is priced anew.
  await eventually(async () => {
    // The wallet's button reads "buy with" instead of a price. A failed press is ignored, because
    // the wait below decides whether to try again.
    await press(/^pay £|^buy with/i, { timeout: 1000 }).catch(() => {});
    await next.waitFor({ timeout: 1000 });
  });
  if (payment.confirm) await next.click();
  await see('Track your order');
  // Attempts that weren't paid may be in the list, but a second paid one fails the walk.
  const [paid, ...others] = service.local.payments().filter(({ outcome }) => outcome === 'paid');
  assert(paid);
  assert.deepEqual(others, []);
  assert.equal(`£${asText(paid.total)}`, price);

  async function takeawayDoes(...steps: string[]) {
    // Each step moves the order on by one state; the words only tell the reader which. The
    // fallback to 0 is for the compiler, which forgets inside this function that `paid` was
    // checked.
    for (const _ of steps) service.local.desk.next(paid?.orderId ?? 0);
    // No message reaches a guest, and his page asks only every half a minute.
    if (isGuest) await page.reload();
  }
  await takeawayDoes('accept', 'cook', 'send');
  await see(/give your driver the delivery PIN/);
  await takeawayDoes('deliver');
  await see(/marked as delivered/);
  if (!isWide) await press(/view order/i);
  for (const line of [dish.name, dish.receipt, 'Paid with', price]) await see(line);

  if (isGuest) {
    // He has no list of orders, and must not see the bank's page again.
    await press('Back');
    await see('Track your order');
    await press('Back');
    // From the tracking page "Back" must lead to the start, not to the payment before it.
    await page.waitForURL(({ pathname }) => pathname === '/');
  } else {
    await takeawayDoes('close');
    if (isPhone) {
      // By key, as a message of the app may lie over the phone's.
      await page.getByRole('button', { name: /thanks you for your order/ }).press('Enter');
      await press('Back');
    } else {
      await choose(/^orders$/i);
    }
    const reorder = page.getByText(/^reorder$/i).filter({ visible: true });
    // On a takeaway's own wide site the order's details are beside the list, so nothing has to be
    // opened first. Elsewhere the first match opens the order, and the receipt's own button is
    // then the last.
    const standsBeside = isWide && !takeaway;
    if (!standsBeside) await reorder.first().click();
    // The receipt offers it too.
    await see(/^new order$/i);
    await (standsBeside ? reorder.first() : reorder.last()).click();
    await see('Bill details');
    await see(dish.receipt);
    if (!isWide) await press(/^checkout$/i);
    // The address wasn't typed again, so it must have come over from the first order, as the dish
    // and its choices did.
    await see('2 Fossgate, York, YO1 9TA');
  }
  assert.deepEqual(complaints, []);
  assert.deepEqual(service.local.unknownPaths(), []);
}

// At most three walks run at a time. They can overlap because each opens an app of its own.
describe('a meal is ordered, followed to the door and ordered again', { concurrency: 3 }, () => {
  for (const [name, row] of Object.entries(WALKS)) test(name, () => walk(row));
});
