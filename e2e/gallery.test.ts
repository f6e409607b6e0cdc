import { after, test } from 'node:test';
import type { Page } from 'playwright-core';
import { closeBrowser, openApp } from './openApp.ts';

after(closeBrowser);

const openGallery = (path: string) => openApp({ host: 'gallery', path });

const hasFocus = (page: Page, role: 'button' | 'radio', name: string) =>
  page.getByRole(role, { name, exact: true }).and(page.locator(':focus')).waitFor();

test('choices, menus and links answer the keyboard', async () => {
  await using forms = await openGallery('/forms');
  const { page } = forms;
  const isChecked = (name: string, checked: boolean) =>
    page.getByRole('checkbox', { name, checked }).waitFor();
  await isChecked('Add cutlery', true);
  await page.getByRole('checkbox', { name: 'Add cutlery' }).press('Space');
  await isChecked('Add cutlery', false);

  await page.getByRole('button', { name: 'Environment, SIT' }).press('Enter');
  await hasFocus(page, 'radio', 'LIVE');
  await page.keyboard.press('ArrowUp');
  await hasFocus(page, 'radio', 'QA');
  await page.keyboard.press('Space');
  await hasFocus(page, 'button', 'Environment, QA');

  await using texts = await openGallery('/texts');
  await texts.page.getByRole('link', { name: 'Terms and conditions' }).press('Enter');
  await texts.page.getByRole('link', { name: 'Terms and conditions, read' }).waitFor();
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
    await hasFocus(page, 'button', name);
  }
});
