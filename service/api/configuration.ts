/*
 * Serves start-up files as JSON built from data tables and the local settings. The portal or
 * language is taken from the path and, where it is checked, an unknown one ends in a not-found
 * answer. Switches and gates pass through `settings` on their way out, while the theme and the
 * weightings are fixed here.
 */
import type { AppConfiguratorState } from '#/K3VBaseModule/AppState/AppConfiguratorReducer';
import type { BestMatchWeightage } from '#/K3VBaseModule/AppState/AppModels';
import type { GateFile } from '#/K3VBaseModule/Config/FeatureGates/FeatureGateModels';
import type { ServerRecord } from '#/K3VBaseModule/Network/ServerModels';
import { json, notFound } from '../answers.ts';
import type { BackEnd } from '../backEnd.ts';
import { PORTALS, type Portal } from '../data/gates.ts';
import { LANGUAGES, type LanguageCode } from '../data/languages.ts';
import { OWNERS_WORDS } from '../data/ownersWords.ts';
import { defaultSwitches, OWN_SWITCHES } from '../data/switches.ts';
import type { Api, Call } from '../endpoints.ts';

/**
 * The router hands over the whole last segment, so "en.json" becomes "en"; a missing parameter
 * becomes an empty text.
 */
const fileName = (call: Call, name: string) => (call.req.param(name) ?? '').replace(/\.json$/, '');

/**
 * `Object.hasOwn` keeps inherited names such as "toString" from passing as a language.
 */
const isLanguage = (code: string): code is LanguageCode => Object.hasOwn(LANGUAGES, code);

function portalOf(call: Call): Portal {
  const word = fileName(call, 'portal');
  const portal = PORTALS.find((candidate) => candidate === word);
  if (!portal) throw notFound(`No such kind of app: ${word}`);
  return portal;
}

/** Files that the apps read when they start. */
export function addConfigurationFiles(api: Api, { settings }: BackEnd) {
  api.get('/lang/mobile/featuregate/default/:portal', (call) =>
    json<AppConfiguratorState>(settings.switches(defaultSwitches(portalOf(call)))),
  );
  api.get('/lang/mobile/featuregate/:portal', (call) =>
    json<GateFile>(settings.gates(portalOf(call))),
  );

  // An id without switches of its own is no error: it starts from an empty set. The portal in the
  // path is not looked at.
  api.get('/static/features/:id/:portal/config.json', (call) =>
    json<AppConfiguratorState>(settings.switches(OWN_SWITCHES[call.req.param('id')] ?? {})),
  );

  api.get('/lang/mobile/theme/ca_theme.json', () =>
    json<ServerRecord>({ data: { home_dashboard: [] } }),
  );

  // The five weightages add up to 100: 30 + 15 + 15 + 10 + 30.
  api.get('/lang/yumvia/best_match_weightage_united_kingdom.json', () =>
    json<BestMatchWeightage>([
      { rating: { weightage: 30 } },
      { reviews: { weightage: 15 } },
      { discount: { weightage: 15 } },
      { delivery_time: { weightage: 10 } },
      { distance: { min_value: 0, max_value: 5, value_split: 5, weightage: 30 } },
    ]),
  );

  // The path of the weightage file above fits this pattern too, so with a router that takes the
  // first match that route has to stay ahead of this one.
  api.get('/lang/:app/:code', (call) => {
    const code = fileName(call, 'code');
    if (!isLanguage(code)) throw notFound(`No texts for the language ${code}`);
    // A known language without words of its own gets an empty record; only an unknown code is not
    // found.
    return json<Readonly<Record<string, string>>>(OWNERS_WORDS[code] ?? {});
  });
}
