import { NAME_INPUT } from '#/AppModules/AuthModule/Utils/nameRules';
import { GROUP_ORDERING_ID, WEB_ID } from '#/AppModules/MenuModule/MenuViewIds';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectShowGroupOrderGuestOption } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { selectHasUserLoggedIn } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { Button } from '#/K3VBaseModule/UI/CustomUI/Button/Button';
import { K3VMUITextInput } from '#/K3VBaseModule/UI/CustomUI/K3VMUITextInput/K3VMUITextInput';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { Separator } from '#/K3VBaseModule/UI/CustomUI/Separator/Separator';
import { useGroupOrderingStyle } from './groupOrderingStyle';

const screenName = SCREEN_OPTIONS.GROUP_ORDERING.route_name;

export type JoinAs = 'user' | 'guest' | 'signing in';

interface ParticipantJoinOptionsProps {
  readonly participantName: string;
  /** True marks the field alone. */
  readonly participantNameError: string | boolean;
  readonly onChangePartcipantName: (name: string) => void;
  readonly onClickContinue: (as: JoinAs) => void;
}

/** Signed in, or where guests may not join, there is only one button. */
export function ParticipantJoinOptions(props: ParticipantJoinOptionsProps) {
  const { participantName, participantNameError: error, onClickContinue } = props;
  const styles = useGroupOrderingStyle();
  const texts = useTexts();
  const isSignedIn = useAppSelector(selectHasUserLoggedIn);
  const takesGuests = useAppSelector(selectShowGroupOrderGuestOption);

  const joinButton = (as: JoinAs, isFaded = false) => (
    <Button
      uppercase
      screenName={screenName}
      id={GROUP_ORDERING_ID.PARTICIPANT_JOIN_BUTTON}
      // A press then tells what is missing.
      aria-disabled={isFaded}
      style={isFaded && styles.faded}
      onPress={() => onClickContinue(as)}
    >
      {texts.GO_JOIN}
    </Button>
  );
  if (isSignedIn) return joinButton('user');
  return (
    <>
      <Button
        uppercase
        screenName={screenName}
        id={GROUP_ORDERING_ID.PARTICIPANT_SIGN_IN_TO_JOIN}
        onPress={() => onClickContinue('signing in')}
      >
        {texts.GO_SIGNIN}
      </Button>
      {takesGuests && (
        <>
          <Separator screenName={screenName} id={WEB_ID.OR_TEXT} text={`(${texts.OR})`} />
          <K3VText
            screenName={screenName}
            id={GROUP_ORDERING_ID.PARTICIPANT_GUEST_HEADER_CONTINUE_TITLE}
            style={styles.guestTitle}
          >
            {texts.GUEST_HEADER_CONTINUE.toUpperCase()}
          </K3VText>
          <K3VMUITextInput
            {...NAME_INPUT}
            isOutlined
            screenName={screenName}
            id={GROUP_ORDERING_ID.PARTICIPANT_GUEST_NAME_INPUT}
            label={texts.ENETER_YOUR_NAME}
            value={participantName}
            error={error}
            errorText={typeof error === 'string' ? error : null}
            onChangeText={props.onChangePartcipantName}
          />
          {joinButton('guest', participantName === '')}
        </>
      )}
    </>
  );
}
