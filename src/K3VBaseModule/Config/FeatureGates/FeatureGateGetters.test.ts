/*
 * Checks the gate getters against sets that are missing, enabled or malformed. Some answers depend
 * on the flavour, so the getters are loaded anew for a given build, while the device's version
 * comes from one mocked object that the tests change in place.
 */
import type { FeatureGateSet } from '#/K3VBaseModule/AppState/AppModels';
import { type Flavour, loadBuild } from '#/testing/loadBuild';

const device = { version: '10.22.1' };
// The factory hands out the object above itself, so a version set in a test reaches getters
// whenever they read it.
jest.mock('#/platform/device/info', () => ({ device }));

function gettersOf(flavour: Flavour): typeof import('./FeatureGateGetters') {
  // The build must be in place before the getters are required.
  loadBuild({ flavour });
  return require('./FeatureGateGetters');
}

const on = { status: 'ENABLED' };

describe('feature gates', () => {
  // The two lists give the answers for market, franchise and customer, in that order. For total
  // savings only the franchise follows its gate: false turns to true, while the market stays false
  // and the customer app true.
  it.each([
    ['getHygieneRatingStatus', 'hygiene_rating', [false, true, true], [true, true, true]],
    ['getTotalSavingStatus', 'total_savings', [false, false, true], [false, true, true]],
    ['getWalletStatus', 'yumvia_wallet', [false, false, false], [true, false, false]],
    ['getApplePayStatus', 'payment_apple_pay', [false, false, false], [true, false, false]],
    ['getSavedCardStatus', 'saved_cards', [true, true, true], [true, true, true]],
    ['getReferralCampaignStatus', 'referral_campaign', [false, false, false], [true, true, true]],
  ] as const)('%s answers by flavour, missing and on', (getter, gate, missing, enabled) => {
    const answers = (gates: FeatureGateSet | null) =>
      (['market', 'franchise', 'customer'] as const).map((name) => gettersOf(name)[getter](gates));
    expect(answers(null)).toEqual(missing);
    expect(answers({ [gate]: on })).toEqual(enabled);
  });

  // Option keys match as exact text: "9.80" equals 9.8 as a number, but has no entry and so takes
  // the gate's ENABLED.
  it.each([
    ['9.8', false],
    ['9.80', true],
    ['9.9', true],
  ])('version %s updates silently: %s', (version, expected) => {
    device.version = version;
    const options = { '9.8': { status: 'DISABLED' } };
    const { getSilentCodePushStatus } = gettersOf('market');
    expect(getSilentCodePushStatus({ code_push_silent: { ...on, options } })).toBe(expected);
  });

  // The gate's limit is 10.22 with help off up to it. Version 10.22.1 is within the limit; 10.23.0
  // and 10.3.0 count as above it and take the gate's own flag, true.
  it.each([
    ['10.22.1', false],
    ['10.23.0', true],
    ['10.3.0', true],
  ])('version %s has order help: %s', (version, expected) => {
    device.version = version;
    const gate = { enable: true, version: { number: 10.22, enable: false } };
    const { getOrderHelpFeatureEnabled } = gettersOf('market');
    expect(getOrderHelpFeatureEnabled({ order_help_cx_toggle: gate })).toBe(expected);
  });

  it('falls back where a gate says nothing useful', () => {
    const getters = gettersOf('market');
    const haptic_feedback = { status: 'DISABLED', options: { item_added: 'impactMedium' } };
    expect(getters.getHapticFeedbackType({ haptic_feedback }, 'item_added')).toBe('impactLight');
    const enabled = { haptic_feedback: { ...haptic_feedback, ...on } };
    expect(getters.getHapticFeedbackType(enabled, 'item_added')).toBe('impactMedium');
    expect(getters.getHapticFeedbackType(enabled, 'order_placed')).toBe('impactLight');

    // Leading digits are enough, so "48h" gives 48, and 0 is kept as a real answer; text without a
    // number and a missing value give 72.
    const hoursOf = (hours: unknown) =>
      getters.getHelpActionVisibleHours({ order_help_cx_duration: { hours } });
    expect(['48h', 'many', 0, undefined].map(hoursOf)).toEqual([48, 72, 0, 72]);
    expect(getters.getWalletStatus({ yumvia_wallet: { status: 'enabled' } })).toBe(true);
    // Parsing from text gets wrongly typed values past the compiler. The options are a string
    // here, on which a bare "in" check would throw.
    const unreadable = JSON.parse('{"status": 1, "options": "9.8"}');
    expect(getters.getWalletStatus({ yumvia_wallet: unreadable })).toBe(false);
    expect(getters.getSilentCodePushStatus({ code_push_silent: unreadable })).toBe(false);
    expect(getters.getNativePayGateway('CARD', { payment_google_pay: on })).toBeNull();
  });
});
