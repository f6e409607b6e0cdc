/*
 * Takes a phone without a position through the location screens and counts two things: the
 * requests for suggestions while a postcode is typed, and the loaded scripts that hold map or form
 * code. The built files are read from the folder of the web app, by the paths that the page
 * reports.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { openApp } from '../../e2e/openApp.ts';
import type { Measure } from '../tools/figures.ts';
import { slowDown } from '../tools/startTimes.ts';

const MAP_OR_FORM = /\/(browser|TileMap|leaflet|NewAddressFormView\w*|LocationLocatorMap\w*)[-.]/i;

/** A phone that finds no position passes all three screens: the question, the wait and the search. */
const measure: Measure = async (webApp) => {
  await using app = await openApp({ position: 'none' });
  const { page } = app;
  await page.getByRole('button', { name: 'Use my location' }).click();
  await page.getByText('Finding your current location').waitFor();
  await page.getByRole('searchbox').click();
  await slowDown(page);
  // At 80 ms a key, a request for each would make six, against a limit of one.
  await page.keyboard.type('yo19ta', { delay: 80 });
  await page
    .getByRole('button', { name: /YO1 9TA/ })
    .first()
    .waitFor();
  await page.waitForLoadState('networkidle');

  const paths = await page.evaluate(() =>
    performance.getEntriesByType('resource').map(({ name }) => new URL(name).pathname),
  );
  // A script counts by its name, such as /TileMap-1a.js, or by its content, which finds map code
  // bundled under another name.
  const heavy = paths
    .filter((path) => /^\/_expo.*\.js$/.test(path))
    .filter(
      (path) =>
        MAP_OR_FORM.test(path) || readFileSync(join(webApp, path), 'utf8').includes('leaflet-pane'),
    );
  return [
    {
      name: 'Requests for a postcode typed at speed',
      value: app.service.local.requests('location/autocomplete').length,
      unit: '',
      limit: 1,
    },
    {
      name: 'Files of map or form that the location screens load',
      value: heavy.length,
      unit: '',
      limit: 0,
    },
  ];
};

export default measure;
