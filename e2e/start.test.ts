import assert from 'node:assert/strict';
import { after, test } from 'node:test';
import { APP_NAMES, describeApp } from '../service/site/apps.ts';
import { closeBrowser, openApp } from './openApp.ts';

after(closeBrowser);

for (const name of APP_NAMES) {
  test(`${name} opens, and nothing complains`, async () => {
    await using app = await openApp(describeApp(name));
    await app.page.getByRole('heading').first().waitFor();
    assert.deepEqual(app.complaints, []);
  });
}
