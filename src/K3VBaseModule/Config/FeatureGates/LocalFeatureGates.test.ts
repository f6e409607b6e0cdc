/*
 * Checks the built-in gate tables of the three flavours directly, by country and gate, and then
 * the table that the current build selects. The expectations cover both the common gates and those
 * that a flavour adds or replaces.
 */
import { COUNTRY_ID } from '../CountryConfig';
import { CUSTOMER_FEATURE_GATE_CONFIG as customer } from './CustomerFeatureGates';
import { FRANCHISE_FEATURE_GATE_CONFIG as franchise } from './FranchiseFeatureGates';
import { DEFAULT_FEATURE_GATE_ID, getLocalFeatureConfigData } from './LocalFeatureGates';
import { YUMVIA_FEATURE_GATE_CONFIG as marketplace } from './YumviaFeatureGates';

const { UK, IRE, AUS, US, MEX, GUA } = COUNTRY_ID;

describe('built-in feature gates', () => {
  // An expected undefined means that no status is found, which differs from a gate that is there
  // and DISABLED.
  it.each([
    ['the marketplace shows its wallet in the UK', marketplace, UK, 'yumvia_wallet', 'ENABLED'],
    ['and nowhere else', marketplace, IRE, 'yumvia_wallet', 'DISABLED'],
    ['a takeaway of its own has no wallet', customer, UK, 'yumvia_wallet', 'DISABLED'],
    ['but saved cards', customer, UK, 'saved_cards', 'ENABLED'],
    ['a franchise has the wallet in the UK', franchise, UK, 'yumvia_wallet', 'ENABLED'],
    ['tips are asked for outside the UK', marketplace, US, 'showTips_UI', 'ENABLED'],
    ['no order-type toggle in Australia', franchise, AUS, 'order_type_toggle', 'DISABLED'],
    ['payment clicks are logged in the US', customer, US, 'log_payment_clicks', 'ENABLED'],
    ['no pre-chat form outside the UK', marketplace, US, 'showPreChatForms', undefined],
  ])('%s', (_rule, table, country, gate, status) => {
    expect(table[country]?.[gate]?.status).toBe(status);
  });

  // Version 9.10 is DISABLED in the UK but ENABLED in the US, so the marketplace's US set doesn't
  // keep the common exception. In Mexico 9.12 has no entry, which leaves the decision to the
  // gate's status.
  it.each([
    ['9.10', 'DISABLED', 'in the UK', marketplace[UK]],
    ['9.12', 'ENABLED', 'in the UK', marketplace[UK]],
    ['9.10', 'ENABLED', 'in the US', marketplace[US]],
    ['9.12', undefined, 'in Mexico', marketplace[MEX]],
    ['9.12', 'ENABLED', 'in Guatemala, in a customer app', customer[GUA]],
  ])('silent updates of version %s are %s %s', (version, status, _where, gates) => {
    const versions = gates?.code_push_silent?.options as Record<string, { status: string }>;
    expect(versions[version]?.status).toBe(status);
  });

  it('has a set for the time before the country is known', () => {
    // This compares identity, not content: the default id has to be the UK's own key.
    expect(getLocalFeatureConfigData()[DEFAULT_FEATURE_GATE_ID]).toBe(marketplace[UK]);
  });
});
