import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { APP_NAMES, describeApp, FLAVOURS } from '../service/site/apps.ts';
import { closeBrowser, openApp } from './openApp.ts';

after(closeBrowser);

for (const name of APP_NAMES) {
  const { flavour, platformWord } = describeApp(name);
  test(`${name} opens without an error`, async () => {
    await using app = await openApp({ flavour, platformWord });
    await app.page.getByText(FLAVOURS[flavour].APP_NAME).first().waitFor();
    assert.deepEqual(app.complaints, []);
  });
}
