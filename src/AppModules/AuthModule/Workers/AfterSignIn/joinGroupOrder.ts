import { setParticipantJoin } from '#/AppModules/BasketModule/BasketGroupActions';
import { resumeOwnGroup } from '#/AppModules/BasketModule/Workers/resumeOwnGroup';
import { setParticipantJoinDetails } from '#/AppModules/BasketModule/Workers/setParticipantJoinDetails';

/** Goes on where the invitation asked for a sign-in; it may be the user's own. */
export function* joinGroupOrder(groupId: string) {
  if (!(yield* resumeOwnGroup(groupId)))
    yield* setParticipantJoinDetails(setParticipantJoin({ groupId }));
}
