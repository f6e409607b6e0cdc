import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { CreatorModal } from './CreatorModal';
import { ParticipantView } from './ParticipantView';

/** Opens a group order, or joins the one of somebody else's link. */
export default function GroupOrdering(props: ScreenProps<'group_ordering_modal'>) {
  return props.route.params?.groupParticipant ? (
    <ParticipantView {...props} />
  ) : (
    <CreatorModal {...props} />
  );
}
