/*
 * Checks how mergeSwitches makes one set of switches out of the stored ones, the site's features,
 * the general file and the app's own file. It covers which source wins, how loose values are read,
 * and what a site changes.
 */
import { APP_CONFIGURATOR_DEFAULTS } from '#/K3VBaseModule/AppState/AppConfiguratorDefaults';
import type { AppConfiguratorState } from '#/K3VBaseModule/AppState/AppConfiguratorReducer';
import { type Kind, loadBuild } from '#/testing/loadBuild';

/**
 * The module is required after loadBuild, so that it sees the chosen platform.
 */
function mergeOn(kind: Kind) {
  loadBuild({ kind });
  const { mergeSwitches }: typeof import('./appConfigurator') = require('./appConfigurator');
  return mergeSwitches;
}

describe('the switches of the app', () => {
  // The built-in value is 4000.
  const name = 'set_offer_animation_suration';
  // Each source has its own number, so the result tells where it came from. Null is a file that
  // didn't come, {} one that lacks the switch: only a missing general file keeps the stored 1.
  it.each([
    ['own file first', { [name]: 5 }, { [name]: 2 }, { [name]: 3 }, 3],
    ['then the general one', { [name]: 5 }, { [name]: 2 }, {}, 2],
    ['then the site’s features', { [name]: 5 }, {}, null, 5],
    ['then the built-in value, once the general file came', {}, {}, null, 4000],
    ['and what was stored while it didn’t', {}, null, {}, 1],
  ] as const)('%s', (_rule, ofSite, general, own, expected) => {
    const merged = mergeOn('phone')({ [name]: 1 }, ofSite, general, own);
    expect(merged).toMatchObject({ [name]: expected, server_update: true });
  });

  it('are read as "1" and 0 too, and counts stay', () => {
    const own: object = { show_top10: '0', gift_card: 1, [name]: 1 };
    const merged = mergeOn('phone')(APP_CONFIGURATOR_DEFAULTS, {}, {}, own);
    expect(merged).toMatchObject({ show_top10: false, gift_card: true, [name]: 1 });
  });

  const bySearch = { skip_location_with_search: true };
  const byTemplate = { ...bySearch, skip_location_with_template: true };
  it.each([
    ['phone', bySearch, true, true],
    ['phone', byTemplate, true, true],
    ['site', bySearch, true, true],
    ['site', byTemplate, false, false],
  ] as const)('on %s %j skip the location: %s', (kind, own, skips, searches) => {
    // The template switch counts on a site alone, where it turns both results off.
    const merged: AppConfiguratorState = mergeOn(kind)(APP_CONFIGURATOR_DEFAULTS, {}, {}, own);
    expect(merged.skip_location_for_takeaway_listing).toBe(skips);
    expect(merged.skip_location_with_search).toBe(searches);
  });
});
