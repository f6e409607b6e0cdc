import { ProfileNetwork } from '#/AppModules/ProfileModule/ProfileNetwork';
import { isUnanswered } from '#/K3VBaseModule/Network/ApiErrors';
import { apiCall } from '#/K3VBaseModule/Network/apiCall';
import { usableRecord } from '#/K3VBaseModule/Network/usableRecord';
import { valueAt } from '#/K3VBaseModule/Utils/records';
import type { ConsentChoice } from '../AuthModels';

interface Choice {
  readonly action: ConsentChoice;
  /** The profile's field for it. */
  readonly key: string;
}

/** Whether a choice was saved though its request got no answer: only the profile tells. */
export function* isConsentKept({ action, key }: Choice, failure: unknown) {
  if (!isUnanswered(failure)) throw failure;
  const profile = usableRecord(yield* apiCall(ProfileNetwork.makeGetProfileCall));
  if (!profile) throw failure;
  return valueAt(profile, [key]) === (action === 'OPT-IN' ? 'YES' : 'NO');
}
