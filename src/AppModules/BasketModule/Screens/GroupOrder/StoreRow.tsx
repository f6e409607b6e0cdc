import { GROUP_ORDERING_ID } from '#/AppModules/MenuModule/MenuViewIds';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectStoreConfigResponse } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { useGroupOrderingStyle } from './groupOrderingStyle';

const screenName = SCREEN_OPTIONS.GROUP_ORDERING.route_name;

/** Where the group orders. */
export function StoreRow() {
  const styles = useGroupOrderingStyle();
  const name = useAppSelector((state) => selectStoreConfigResponse(state)?.name);
  return (
    <K3VView
      screenName={screenName}
      id={GROUP_ORDERING_ID.PARTICIPANT_TA_NAME_WRAPPER}
      style={styles.storeRow}
    >
      <K3VIcon icon={FONT_ICON.SELECT} size={24} />
      <K3VText
        screenName={screenName}
        id={GROUP_ORDERING_ID.PARTICIPANT_TA_NAME}
        style={styles.storeName}
      >
        {name}
      </K3VText>
    </K3VView>
  );
}
