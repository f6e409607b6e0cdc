import { Image, View } from 'react-native';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { CloseButton } from '#/K3VBaseModule/UI/CustomUI/CloseButton/CloseButton';
import groupOrder from '../../Images/group_order.png';
import { useGroupOrderingStyle } from './groupOrderingStyle';

interface HeaderViewProps {
  readonly handleCloseModal: () => void;
  readonly isParticipant?: boolean;
}

export function HeaderView({ handleCloseModal, isParticipant = false }: HeaderViewProps) {
  const styles = useGroupOrderingStyle();
  return (
    <View style={styles.header}>
      <Image aria-hidden source={groupOrder} style={styles.banner} />
      <CloseButton
        screenName={SCREEN_OPTIONS.GROUP_ORDERING.route_name}
        id="close"
        size={18}
        style={[styles.close, isParticipant && styles.closeOfParticipant]}
        onPress={handleCloseModal}
      />
    </View>
  );
}
