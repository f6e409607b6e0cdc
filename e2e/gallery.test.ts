/*
 * Opens the component gallery in a real browser and checks what each part must offer: readable
 * markup in both themes, keyboard use, large enough letters, dialogs that handle the focus, and
 * loaders that spare the app work. Each test opens its own app with `await using`, which closes it
 * at the end of the test, while the browser is closed once after the last test. Names of tabs and
 * dialogs are read from the page itself, so a newly added one is covered without a change here.
 * Most checks are waits, which fail by running out of time.
 */
import { deepEqual, fail, ok } from 'node:assert/strict';
import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { accessibilityFaults } from './accessibility.ts';
import { eventually } from './eventually.ts';
import { createWalker } from './everyRoute/walker.ts';
import { closeBrowser, openApp } from './openApp.ts';

after(closeBrowser);

const openGallery = (path: string) => openApp({ host: 'gallery', path });

/**
 * Waits until the named element is also the focused one, so the focus may arrive a little after
 * the key press.
 */
const hasFocus = (page: Page, role: 'button' | 'radio', name: string) =>
  page.getByRole(role, { name, exact: true }).and(page.locator(':focus')).waitFor();

for (const theme of ['light', 'dark'] as const) {
  test(`all can read every component and dialog: ${theme}`, async () => {
    await using gallery = await openApp({ host: 'gallery', theme });
    const { page } = gallery;
    await page.getByRole('tablist').waitFor();
    // Gathered over all tabs and dialogs and compared once at the end, so one run reports every
    // fault with the name of the place it was found in.
    const faults: string[] = [];
    const { settle } = await createWalker(page);
    async function scan(name: string) {
      await settle();
      faults.push(...(await accessibilityFaults(page)).map((fault) => `${name}: ${fault}`));
    }

    for (const name of await page.getByRole('tab').allInnerTexts()) {
      await page.getByRole('tab', { name }).click();
      // Without this wait the scan could still read the tab that was open before.
      await page.getByRole('tab', { name, selected: true }).waitFor();
      await scan(name);
    }

    await page.getByRole('tab', { name: 'dialogs' }).click();
    // Reading all the texts doesn't wait for anything. Before the dialogs' tab is drawn, the loop
    // below would walk through the wrong buttons or none.
    await page.getByRole('heading', { name: 'Modal screens' }).waitFor();
    for (const name of await page.getByRole('button').allInnerTexts()) {
      await page.getByRole('button', { name, exact: true }).click();
      // The pattern asks for an accessible name with at least one letter, digit or underscore, so
      // a nameless dialog fails here.
      const dialog = page.getByRole('dialog', { name: /\w/ });
      await dialog.and(page.locator(':focus-within')).waitFor();
      await scan(name);
      await page.keyboard.press('Escape');
      // The next round looks for a dialog by the same loose pattern and could otherwise find this
      // one while it is going.
      await dialog.waitFor({ state: 'detached' });
    }
    deepEqual(faults, []);
  });
}

test('choices, menus and links answer the keyboard', async () => {
  await using forms = await openGallery('/forms');
  const { page } = forms;
  const isChecked = (name: string, checked: boolean) =>
    page.getByRole('checkbox', { name, checked }).waitFor();
  // The state before the press is checked too, so that the Space key is proved to have changed it.
  await isChecked('Add cutlery', true);
  await page.getByRole('checkbox', { name: 'Add cutlery' }).press('Space');
  await isChecked('Add cutlery', false);

  await page.getByRole('button', { name: 'Environment, SIT' }).press('Enter');
  // The button's name carries the chosen value. Enter moves the focus to LIVE, ArrowUp to QA, and
  // Space chooses it, after which the focus is back on the button, now named "Environment, QA".
  await hasFocus(page, 'radio', 'LIVE');
  await page.keyboard.press('ArrowUp');
  await hasFocus(page, 'radio', 'QA');
  await page.keyboard.press('Space');
  await hasFocus(page, 'button', 'Environment, QA');

  await using texts = await openGallery('/texts');
  await texts.page.getByRole('link', { name: 'Terms and conditions' }).press('Enter');
  await texts.page.getByRole('link', { name: 'Terms and conditions, read' }).waitFor();
});

test('a field’s letters are so large that no phone enlarges the page at a press', async () => {
  await using forms = await openGallery('/forms');
  const fields = forms.page.getByRole('textbox');
  // With no field drawn yet the list of sizes would be empty, and the minimum of nothing is
  // Infinity, which would pass.
  await fields.first().waitFor();
  const sizes = await fields.evaluateAll((all) =>
    all.map((field) => Number.parseFloat(getComputedStyle(field).fontSize)),
  );
  // Safari on iPhones zooms in on a focused field whose letters are smaller than 16 CSS pixels.
  ok(Math.min(...sizes) >= 16);
});

test('every dialog takes the focus, closes by Esc and gives the focus back', async () => {
  await using gallery = await openGallery('/dialogs');
  const { page } = gallery;
  await page.getByRole('heading', { name: 'Modal screens' }).waitFor();
  const names = await page.getByRole('button').allInnerTexts();
  for (const name of names) {
    await page.getByRole('button', { name, exact: true }).press('Enter');
    const dialog = page.getByRole('dialog', { name: /\w/ });
    await dialog.and(page.locator(':focus-within')).waitFor();
    await page.keyboard.press('Escape');
    await dialog.waitFor({ state: 'detached' });
    // The focus must be back on the very button that opened the dialog, not merely out of the
    // dialog.
    await hasFocus(page, 'button', name);
  }
});

test('a modal screen keeps clear of the notch and closes by a press beside it', async () => {
  await using gallery = await openGallery('/dialogs');
  const { page } = gallery;
  // The insets can only be set through the DevTools protocol, which Playwright offers for Chromium
  // alone.
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setSafeAreaInsetsOverride', { insets: { top: 59, bottom: 34 } });
  const dialog = page.getByRole('dialog', { name: 'Where shall we deliver?' });
  const placeOf = async (role: 'heading' | 'button', name: string) => {
    const place = await dialog.getByRole(role, { name }).boundingBox();
    // An element that isn't visible has no box. Failing here makes the try count as unsuccessful
    // instead of comparing with null.
    return place ?? fail(`${name} isn't drawn`);
  };

  await page.getByRole('button', { name: 'ModalLayout' }).click();
  // It may still be on its way.
  await eventually(async () => {
    ok((await placeOf('heading', 'Where')).y > 59);
    const save = await placeOf('button', 'Save address');
    // The lower edge counts, not the upper one: the button must end above 844 - 34 = 810.
    ok(save.y + save.height < 844 - 34);
  });
  // This point is 20 from the top, within the inset of 59 that the dialog has just been shown to
  // leave free.
  await page.mouse.click(200, 20);
  await dialog.waitFor({ state: 'detached' });

  await page.setViewportSize({ width: 1280, height: 800 });
  await page.getByRole('button', { name: 'ModalLayout' }).click();
  // In a wide window there is room at the sides, so this press is level with the heading but near
  // the left edge.
  await page.mouse.click(20, (await placeOf('heading', 'Where')).y);
  await dialog.waitFor({ state: 'detached' });
});

test('a phone on its side shows the whole of a short dialog', async () => {
  await using gallery = await openApp({
    host: 'gallery',
    path: '/dialogs',
    width: 844,
    height: 390,
  });
  const { page } = gallery;
  await page.getByRole('button', { name: 'ConfirmModal' }).click();
  const agree = page.getByRole('button', { name: 'Agree' });
  await eventually(async () => {
    const { x, y } = (await agree.boundingBox()) ?? fail('no button');
    // A box alone doesn't prove that the button can be seen. The topmost element 10 pixels inside
    // its corner must be the button or lie in it; for a point outside the window there is none,
    // and the answer is false.
    const isSeen = await agree.evaluate(
      (button, [left, top]) => button.contains(document.elementFromPoint(left, top)),
      [x + 10, y + 10] as const,
    );
    ok(isSeen);
  });
});

/** How many loaders the app moves itself, and how many move at all, within a moment. */
const movesOf = (page: Page) =>
  page.evaluate(async () => {
    const sliders = [...document.querySelectorAll('[role=progressbar] > :last-child')];
    const places = () => sliders.map((one) => getComputedStyle(one).transform);
    // A set, so a loader whose style is written many times counts once.
    const drawn = new Set<Node>();
    const watcher = new MutationObserver((changes) => {
      for (const { target } of changes) drawn.add(target);
    });
    // Movement by script writes the style attribute, whereas a CSS animation changes the computed
    // transform and leaves the attribute alone. With three loaders animated by CSS the result is
    // byApp 0 and moved 3.
    for (const one of sliders) watcher.observe(one, { attributeFilter: ['style'] });
    const before = places();
    // Longer than the pause between two sweeps.
    await new Promise((goOn) => setTimeout(goOn, 700));
    watcher.disconnect();
    return {
      byApp: drawn.size,
      moved: places().filter((place, at) => place !== before[at]).length,
    };
  });

test('loaders move without the app’s work, and not for who asked for less movement', async () => {
  await using gallery = await openGallery('/loading');
  const { page } = gallery;
  const loaders = page.getByRole('progressbar');
  await loaders.first().waitFor();
  deepEqual(await movesOf(page), { byApp: 0, moved: await loaders.count() });
  await page.emulateMedia({ reducedMotion: 'reduce' });
  // Loads the page again so that it starts out with the reduced movement already asked for.
  await page.reload();
  await loaders.first().waitFor();
  deepEqual(await movesOf(page), { byApp: 0, moved: 0 });
});
