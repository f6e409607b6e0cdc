import { APP_CONFIGURATOR_DEFAULTS } from '#/K3VBaseModule/AppState/AppConfiguratorDefaults';
import type { AppConfiguratorState } from '#/K3VBaseModule/AppState/AppConfiguratorReducer';
import { type Kind, loadBuild } from '#/testing/loadBuild';

function mergeOn(kind: Kind) {
  loadBuild({ kind });
  const { mergeSwitches }: typeof import('./appConfigurator') = require('./appConfigurator');
  return mergeSwitches;
}

describe('the switches of the app', () => {
  // The built-in value is 4000.
  const name = 'set_offer_animation_suration';
  it.each([
    ['own file first', { [name]: 1 }, { [name]: 2 }, { [name]: 3 }, 3],
    ['then the general one', { [name]: 1 }, { [name]: 2 }, {}, 2],
    ['then the built-in value, once the general file came', { [name]: 1 }, {}, null, 4000],
    ['and what was stored while it didn’t', { [name]: 1 }, null, {}, 1],
  ] as const)('%s', (_rule, stored, general, own, expected) => {
    const merged = mergeOn('phone')(stored, general, own);
    expect(merged).toMatchObject({ [name]: expected, server_update: true });
  });

  const bySearch = { skip_location_with_search: true };
  const byTemplate = { ...bySearch, skip_location_with_template: true };
  it.each([
    ['phone', bySearch, true, true],
    ['phone', byTemplate, true, true],
    ['site', bySearch, true, true],
    ['site', byTemplate, false, false],
  ] as const)('on %s %j skip the location: %s', (kind, own, skips, searches) => {
    const merged: AppConfiguratorState = mergeOn(kind)(APP_CONFIGURATOR_DEFAULTS, {}, own);
    expect(merged.skip_location_for_takeaway_listing).toBe(skips);
    expect(merged.skip_location_with_search).toBe(searches);
  });
});
