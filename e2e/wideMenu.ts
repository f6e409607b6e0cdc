import { DEMO_EMAIL } from '../service/data/people.ts';
import { openApp } from './openApp.ts';

/** A wide site, where the sample customer has put a dish into the basket and is still at the menu. */
export async function openWithDish() {
  const path = '/york/smash-yard/ordernow';
  const app = await openApp({ platformWord: 'web', path, signedIn: DEMO_EMAIL });
  const { page } = app;
  const shown = (text: string) => page.getByText(text, { exact: true }).filter({ visible: true });
  await shown('Collection').first().click();
  await shown('Double Smash').first().click();
  await shown('On its own').click();
  await page.getByRole('button', { name: /^add\s*\d/i }).click();
  await page.getByRole('button', { name: /^1 item/i }).waitFor();
  return app;
}
