import { useState } from 'react';
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VDivider } from '#/K3VBaseModule/UI/CustomUI/K3VDivider/K3VDivider';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTextInput } from '#/K3VBaseModule/UI/CustomUI/K3VTextInput/K3VTextInput';
import { outlineStyles } from '#/K3VBaseModule/UI/Theme/WebTokens';
import { useGroupOrderingStyle } from './groupOrderingStyle';
import { LossByGroup } from './InfoBox';
import { StoreRow } from './StoreRow';

const screenName = SCREEN_OPTIONS.GROUP_ORDERING.route_name;

interface GroupOrderingInviteViewProps {
  readonly groupName: string;
  readonly onChangeName: (name: string) => void;
}

/** What the group is called, and where it orders. */
export function GroupOrderingInviteView({ groupName, onChangeName }: GroupOrderingInviteViewProps) {
  const styles = useGroupOrderingStyle();
  const texts = useTexts();
  /** Not the group's until it is saved. */
  const [edited, setEdited] = useState<string>();
  const icon = { screenName, size: 22 };

  function save() {
    if (edited !== undefined) onChangeName(edited);
    setEdited(undefined);
  }
  return (
    <View>
      <View style={styles.nameRow}>
        {edited === undefined ? (
          <>
            <K3VText role="heading" aria-level={2} numberOfLines={2} style={styles.groupName}>
              {groupName}
            </K3VText>
            <K3VIcon
              {...icon}
              id="edit_name"
              icon={FONT_ICON.EDIT}
              aria-label={texts.EDIT}
              onPress={() => setEdited(groupName)}
            />
          </>
        ) : (
          <>
            <K3VTextInput
              autoFocus
              screenName={screenName}
              id="group_name"
              aria-label={texts.NAME}
              value={edited}
              onChangeText={setEdited}
              onSubmitEditing={save}
              style={[styles.nameInput, outlineStyles]}
            />
            <K3VIcon
              {...icon}
              id="save_name"
              icon={FONT_ICON.TICK}
              aria-label={texts.SAVE}
              onPress={save}
            />
            <K3VIcon
              {...icon}
              id="discard_name"
              icon={FONT_ICON.CLOSE}
              aria-label={texts.CANCEL}
              onPress={() => setEdited(undefined)}
            />
          </>
        )}
      </View>
      <K3VDivider />
      <StoreRow />
      <LossByGroup />
    </View>
  );
}
