/*
 * Fills in the app's forms by keyboard and follows where the focus goes and which message belongs
 * to it. The table of forms makes one test each, in which all fields stay empty and Enter moves
 * from one fault to the next. Further tests cover the new password form, a key that is held down
 * and a form saved from a dialog. They share one check, which reads the focused control and tries
 * again until it is the expected one.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { eventually } from './eventually.ts';
import { type AppOptions, closeBrowser, openApp } from './openApp.ts';

after(closeBrowser);

/**
 * With both switches off, the forms work with passwords. The sign-in case leaves them as they are,
 * and so lists an email field alone.
 */
const BY_PASSWORD = { 'gates.magic_link.enable': false, 'switches.show_magic_link': false };
const CUSTOMER = { signedIn: 'demo@yumvia.test', settings: BY_PASSWORD };

/**
 * What a test needs to open the app, together with what it should find there. The loop below takes
 * out the button and the fields, and hands the rest to openApp.
 */
interface FormCase extends AppOptions {
  readonly path: string;
  readonly button: RegExp;
  /** The fields in the order of the keys, each with what is wrong with it while it is empty. */
  readonly fields: Readonly<Record<string, string>>;
}

const EMAIL = 'Please enter a valid email address';

const FORMS: readonly FormCase[] = [
  { path: '/signin-with-email', button: /^sign in$/i, fields: { 'Email address': EMAIL } },
  {
    path: '/forgot-password',
    settings: BY_PASSWORD,
    button: /^reset$/i,
    fields: { 'Email address': EMAIL },
  },
  {
    path: '/sign-up',
    settings: BY_PASSWORD,
    button: /^agree & sign up$/i,
    fields: {
      'First name': 'Please enter your first name',
      'Last name': 'Please enter your last name',
      'Mobile number': 'Please enter your mobile number',
      Email: EMAIL,
      Password:
        'Use at least 8 characters with a capital and a small letter, a number and a symbol such as ! or @',
      'Confirm password': 'The passwords don’t match',
    },
  },
  {
    ...CUSTOMER,
    path: '/change-password',
    button: /^save$/i,
    fields: {
      'Current password': 'Please enter your password',
      'New password': 'Please enter your password',
      'Confirm password': 'Please enter your password',
    },
  },
  {
    path: '/book-table',
    flavour: 'customer',
    button: /^BOOK TABLE$/,
    fields: {
      'First name': 'Please enter your first name',
      'Last name': 'Please enter your last name',
      'Mobile number': 'Please enter a valid phone number',
      'Email address': EMAIL,
      'Choose a date': 'Please choose a date',
    },
  },
];

/** The control with the focus, and the line that it names as wrong. */
const focused = (page: Page) =>
  page.evaluate(() => {
    const control = document.activeElement;
    // A control that names no line gives an empty id, which finds no element, so the second entry
    // is undefined. The tests use that for "nothing is wrong here yet". An attribute with several
    // ids would find nothing either.
    const line = document.getElementById(control?.getAttribute('aria-describedby') ?? '');
    return [control?.getAttribute('aria-label'), line?.textContent];
  });

/**
 * The focus moves some time after a key is pressed, so the pair is read again until it matches or
 * the patience of eventually runs out.
 */
const isAt = (page: Page, field: readonly (string | undefined)[]) =>
  eventually(async () => assert.deepEqual(await focused(page), field));

for (const { button, fields, ...options } of FORMS) {
  test(`the keys find what is wrong on ${options.path}, field by field`, async () => {
    await using app = await openApp({ platformWord: 'web', ...options });
    const { page } = app;
    // Text keys keep the order in which they were written, so the order in the table is the order
    // in which the focus must move.
    const [first, ...others] = Object.entries(fields);
    // Which fields there are, the app's switches tell.
    await page.getByLabel(Object.keys(fields).at(-1) ?? '', { exact: true }).waitFor();
    const submit = page.getByRole('button', { name: button }).filter({ visible: true }).last();
    // The button is disabled until bookings are known to be open.
    await submit.click({ trial: true });
    // The focus is put on the button without pressing it, so that Enter is what sends the form.
    await submit.focus();
    await page.keyboard.press('Enter');
    await isAt(page, first ?? []);
    // Nothing is typed, so each Enter leaves its field wrong and must go on to the next. On the
    // sign-in form there is no other field and the loop does nothing.
    for (const field of others) {
      await page.keyboard.press('Enter');
      await isAt(page, field);
    }
  });
}

test('Enter sends a new password, and who is in the wrong field hears why it is refused', async () => {
  await using app = await openApp({
    platformWord: 'web',
    path: '/reset-password/gone',
    settings: BY_PASSWORD,
  });
  const { page, service } = app;
  // The service's refusal would be said in the place of the one that is expected.
  service.local.setFault({ path: 'recoverpassword', delayMs: 1000 });
  const spoken = page.getByRole('status').filter({ hasText: 'The passwords don’t match' });
  await page.getByRole('textbox', { name: 'Password', exact: true }).fill('Supper4Three!');
  await page.keyboard.press('Enter');
  // Enter in the first field only moves on. The second one is still empty, but hasn't been refused
  // yet, so it names no line.
  await isAt(page, ['Confirm password', undefined]);
  await page.keyboard.type('Supper');
  await page.keyboard.press('Enter');
  await spoken.waitFor();
  await isAt(page, ['Confirm password', 'The passwords don’t match']);
  await eventually(async () => assert.equal(service.local.requests('recoverpassword').length, 1));
});

test('a key that stays down goes one field on, and sends a form once', async () => {
  await using app = await openApp({
    platformWord: 'web',
    path: '/reset-password/gone',
    settings: BY_PASSWORD,
  });
  const { page, service } = app;
  // A second down without an up counts as a repeat of the same key in Playwright, so this is one
  // press of about 900 ms with two repeats. The up at the end makes the next call a new press.
  const hold = async () => {
    for (let times = 0; times < 3; times += 1) {
      await page.keyboard.down('Enter');
      // Long enough for an answer.
      await page.waitForTimeout(300);
    }
    await page.keyboard.up('Enter');
  };
  // The fields are filled in reverse because filling one also focuses it, and the key must start
  // in Password.
  await page.getByRole('textbox', { name: 'Confirm password' }).fill('Supper4Three!');
  await page.getByRole('textbox', { name: 'Password', exact: true }).fill('Supper4Three!');
  await hold();
  await isAt(page, ['Confirm password', undefined]);
  // Both passwords are valid and equal by now, so a repeat that counted as a press in the second
  // field would have sent the form.
  assert.equal(service.local.requests('recoverpassword').length, 0);
  await hold();
  assert.equal(service.local.requests('recoverpassword').length, 1);
});

test('what a dialog couldn’t save is shown once the dialog has gone', async () => {
  await using app = await openApp({
    ...CUSTOMER,
    platformWord: 'web',
    path: '/profile',
    width: 400,
    height: 900,
  });
  const { page } = app;
  const name = page.getByLabel('First name', { exact: true }).filter({ visible: true });
  // The field can be there before the saved name is in it. Emptied too early, it would hold no
  // change for the dialog to ask about.
  await eventually(async () => assert.equal(await name.inputValue(), 'Robin'));
  await name.fill('');
  await page.getByRole('button', { name: 'Back' }).filter({ visible: true }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'SAVE' }).click();
  // An open dialog keeps the focus to itself, so the faulty field can take it only after this.
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await isAt(page, ['First name', 'Please enter your first name']);
});
