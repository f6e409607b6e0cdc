import { View } from 'react-native';
import { PolicyLine } from '#/AppModules/AuthModule/Components/PolicyLine';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { FailedUpdate } from './FailedUpdate';
import { ProfileFields } from './ProfileFields';
import { GuestButton } from './SaveButtons';
import { useProfileForm } from './useProfileForm';
import { useProfileSave } from './useProfileSave';
import { useProfileOpening } from './useProfileVisit';

interface GuestLoginProps {
  /** The form has been opened: its first empty field takes the focus. */
  readonly firstNameRef: boolean;
}

/** The details of somebody who orders without an account, as a part of the sign-in page. */
export function GuestLogin({ firstNameRef }: GuestLoginProps) {
  const form = useProfileForm(true);
  const save = useProfileSave({ form, params: {}, isGuestLogin: true });
  useProfileOpening(form.isSignedIn);
  return (
    <View>
      <FailedUpdate />
      <ProfileFields isGuestLogin isGrid isInFront={firstNameRef} form={form} save={save} />
      <PolicyLine opensTab screenName={SCREEN_OPTIONS.PROFILE.route_name} />
      <GuestButton isGuestLogin onPress={save} />
    </View>
  );
}
