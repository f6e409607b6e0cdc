/*
 * Draws the card that says whose account this is, and reports a press on it as one of three
 * routes. `ProfileCard` hands its whole props object down through `Content` and `Details` to
 * `PhoneLine`, and each picks what it needs from it. `Content` chooses between an invitation to
 * sign in, the user's details and a request to complete the profile. The components keep no state:
 * what they show follows from the props, the texts and, for the phone number, one setting in the
 * store.
 */
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { Missing, Text } from '#/K3VBaseModule/Network/ServerModels';
import { selectS3Response } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { Glyph } from '#/K3VBaseModule/UI/CustomUI/Icons/Glyph';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { legibleOn } from '#/K3VBaseModule/UI/Theme/colorMath';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { boolValue, isNonEmptyString } from '#/K3VBaseModule/Utils/Guards';
import { nationalNumber } from '#/K3VBaseModule/Utils/PhoneNumbers';
import type { UserProfile } from '../ProfileModels';
import { VIEW_ID } from '../ProfileViewIds';
import { isValidProfileDetails } from '../Utils/isValidProfileDetails';
import { getMobileNumberWithFormat } from '../Utils/phoneNumbers';
import { profile as targets } from './optionLists';

interface ProfileCardProps {
  /**
   * Takes one of the route names in `profile` of the option lists, so the caller can pass it on as
   * the key of a menu entry.
   */
  readonly onPress: (target: (typeof targets)[keyof typeof targets]) => void;
  readonly isUserLoggedIn: boolean;
  readonly profile: UserProfile | Missing;
  readonly guestUserProfile: UserProfile | Missing;
  readonly countryIso: Text;
  /** As "+44". */
  readonly countryCode: Text;
  readonly isLandscapeTabletWebDevice: boolean;
  readonly phoneNumberV2?: boolean;
}

const SCREEN = SCREEN_OPTIONS.ACCOUNT.route_name;

function PhoneLine(props: ProfileCardProps) {
  const { profile, countryIso, countryCode, guestUserProfile } = props;
  const styles = useStyles();
  const texts = useTexts();
  const colors = useColors();
  // Stays falsy until the response with this setting has arrived. Until then only `phoneNumberV2`
  // can switch on the international handling.
  const validates = boolValue(useAppSelector(selectS3Response)?.phoneNumberValidation?.status);
  const isInternational = props.phoneNumberV2 || Boolean(validates);
  // A profile counts as a user only with an id. A profile object without one is treated like no
  // profile, even if it holds a phone number.
  const hasUser = Boolean(profile?.id);
  const phone = profile?.phone;
  const hasPhone = hasUser && isNonEmptyString(phone);
  // Anything but an explicit true marks the number as wrong, a missing flag included. Without
  // international handling the flag is ignored and no number is marked.
  const isWrong = isInternational && hasPhone && profile?.isValidPhoneNumber !== true;

  // The order matters: a wrong number must be caught before the formatting below it. In the plain
  // case the national part follows the calling code, so 07400123456 with GB and +44 becomes "+44
  // 7400123456".
  function text() {
    if (isWrong) return `${phone}(${texts.INVALID_NUMBER_TEXT})`;
    if (isInternational && hasPhone) return getMobileNumberWithFormat(phone, countryIso);
    if (hasPhone) return `${countryCode ?? ''} ${nationalNumber(phone, countryIso)}`;
    // Reached only without a usable number. A guest without a user id is invited to log in; a user
    // who lacks a number is asked to add one.
    return !hasUser && guestUserProfile ? texts.TAP_TO_LOGIN : texts.ADD_PHONE_NUMBER;
  }
  // A number has the colour of plain text, while the two invitations are blue like a link. Red for
  // a wrong number goes before both. The colours are fitted to white because that is the card's
  // background.
  const prompt = hasPhone ? colors.textMain : legibleOn(colors.white, colors.blue);
  return (
    <K3VText
      screenName={SCREEN}
      id={VIEW_ID.PHONE_NUMBER_TEXT}
      style={[styles.text, { color: isWrong ? legibleOn(colors.white, colors.red) : prompt }]}
    >
      {text()}
    </K3VText>
  );
}

function Details(props: ProfileCardProps) {
  const { profile } = props;
  const styles = useStyles();
  const texts = useTexts();
  // The same test as in `PhoneLine`, so the name, the email and the phone line agree on whether
  // there is a user. Without one the name reads as guest and the email is left out.
  const hasUser = Boolean(profile?.id);
  return (
    <View style={styles.details}>
      <K3VText screenName={SCREEN} id={VIEW_ID.PROFILE_NAME} style={styles.name}>
        {hasUser
          ? [profile?.first_name, profile?.last_name].filter(Boolean).join(' ')
          : texts.GUEST}
      </K3VText>
      {hasUser && (
        <K3VText screenName={SCREEN} id={VIEW_ID.EMAIL_TEXT} style={styles.text}>
          {profile?.email}
        </K3VText>
      )}
      <PhoneLine {...props} />
    </View>
  );
}

function Content(props: ProfileCardProps) {
  const styles = useStyles();
  const texts = useTexts();
  const { isUserLoggedIn, guestUserProfile } = props;
  // Taken from the style of the prompt, so that the pencil and the prompt share one blue.
  const link = styles.prompt.color;
  // Only somebody with neither a sign-in nor guest details gets the bare invitation. Everything
  // below can rely on at least one of the two.
  if (!isUserLoggedIn && !guestUserProfile) {
    return (
      <View {...setTestId(SCREEN, VIEW_ID.LOGIN_VIEW)} style={styles.details}>
        <K3VText screenName={SCREEN} id={VIEW_ID.LOGIN_TEXT} style={styles.name}>
          {texts.SIGN_IN}
        </K3VText>
      </View>
    );
  }
  // Judged on the user's profile alone. A guest sees the details whatever the result, but the
  // pencil needs a complete profile and a screen that isn't wide.
  const isComplete = isValidProfileDetails(props.profile);
  return (
    <>
      {isComplete || guestUserProfile ? (
        <Details {...props} />
      ) : (
        <K3VText screenName={SCREEN} id={VIEW_ID.UPDATE_PROFILE_TEXT} style={styles.prompt}>
          {texts.UPDATE_PROFILE_ACCOUNT}
        </K3VText>
      )}
      {isComplete && !props.isLandscapeTabletWebDevice && (
        <Glyph name={FONT_ICON.EDIT_UNFILL} size={30} color={link} />
      )}
    </>
  );
}

/** Who is signed in; the whole card leads to the profile, or to signing in. */
export function ProfileCard(props: ProfileCardProps) {
  const { isUserLoggedIn, isLandscapeTabletWebDevice, onPress } = props;
  const styles = useStyles();
  // On a wide screen the user's own page is reached by the account route, elsewhere by the profile
  // route. `getPromotion` makes the same choice for its profile entry.
  const own = isLandscapeTabletWebDevice ? targets.account : targets.profile;
  // With `accessible` set to false, React Native doesn't merge the card into one element, so the
  // texts inside stay reachable one by one.
  return (
    <K3VTouchableOpacity
      screenName={SCREEN}
      id={isUserLoggedIn ? VIEW_ID.PROFILE_BUTTON : VIEW_ID.LOGIN_BUTTON}
      accessible={false}
      style={styles.card}
      onPress={() => onPress(isUserLoggedIn ? own : targets.login)}
    >
      <Content {...props} />
    </K3VTouchableOpacity>
  );
}

/**
 * `details` and `prompt` take up the free width, which pushes the pencil to the far edge of the
 * row.
 */
const useStyles = makeStyles((colors) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    minHeight: 64,
    marginBottom: 12,
    padding: 16,
    borderRadius: 10,
    backgroundColor: colors.white,
  },
  details: { flex: 1, gap: 4 },
  name: { ...typography('BOLD', 16), color: colors.textMain },
  text: { ...typography('REGULAR', 14), color: colors.textMain },
  prompt: { flex: 1, ...typography('BOLD', 16), color: legibleOn(colors.white, colors.blue) },
}));
