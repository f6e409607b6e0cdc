/*
 * Closes the prompt on the web, provided that a client id is configured and the country's feature
 * gate is on.
 */
import { selectCountryBaseFeatureGateResponse } from '#/K3VBaseModule/Selectors/FeatureGateSelectors';
import { selectInitialConfigWeb } from '#/K3VBaseModule/Selectors/UserSelectors';
import { select } from '#/K3VBaseModule/Store/effects';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { closeOneTapPrompt } from '#/K3VBaseModule/Utils/WebPage';

/** Google's own prompt lies over the page until somebody has signed in. */
export function* cancelOneTapPrompt() {
  if (!isWeb()) return;
  const clientId = (yield* select(selectInitialConfigWeb))?.franchise?.webClientId;
  const gates = yield* select(selectCountryBaseFeatureGateResponse);
  // A config or gates that haven't loaded read as undefined, and nothing is closed.
  if (clientId && gates?.google_one_tap?.enable) closeOneTapPrompt();
}
