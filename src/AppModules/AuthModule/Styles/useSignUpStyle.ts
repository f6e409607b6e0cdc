/*
 * Styles the sign-up form and its line of agreements, with a denser variant for wide windows on
 * the site. The variant is chosen once, when the module loads, so a later turn or resize does not
 * switch it. Link colours are matched to the ground they lie on: grey for the shared agreement
 * links, white for those of the form.
 */
import { legibleOn } from '#/K3VBaseModule/UI/Theme/colorMath';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { isLandscapeDevice } from '#/K3VBaseModule/Utils/ScreenModes';

/**
 * Both must hold, unlike in useAuthStyle, where landscape is enough: an app on a landscape tablet
 * keeps links at 14 and centred promotion text, while a landscape site has 12 and left-aligned
 * text.
 */
const isWideSite = isLandscapeDevice && isWeb();

/** The form of the sign-up screen; the profile shows the same line of agreements. */
export const useSignUpStyle = makeStyles((colors) => ({
  textInputContainer: { marginVertical: 10 },
  labelStyle: { ...typography('REGULAR', 13), backgroundColor: colors.white },
  mobileNumberContainer: { marginBottom: 12 },
  privacyPolicyView: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    marginBottom: 12,
  },
  policyLink: { flexDirection: 'row', alignItems: 'center' },
  /** Lines of links far enough apart for a finger. */
  policyPress: { minHeight: 24, justifyContent: 'center' },
  commonTextStyle: isWideSite
    ? { ...typography('REGULAR', 12), color: colors.textGrey }
    : { ...typography('REGULAR', 14), color: colors.black },
  linkStyle: {
    ...typography('REGULAR', isWideSite ? 12 : 14),
    // The profile has it on grey cards too.
    color: legibleOn(colors.backgroundGrey, colors.blue),
  },
  promotionTextView: { marginBottom: 10 },
  promotionTextWrapView: { flexDirection: 'row', flexWrap: 'wrap' },
  promotionsText: {
    ...typography('REGULAR', isWideSite ? 12 : 13),
    color: colors.textGrey,
    textAlign: isWideSite ? 'left' : 'center',
  },
  checkBoxContainer: { flexDirection: 'row', marginLeft: isWideSite ? -8 : 0 },
  checkBoxView: { flexDirection: 'row', alignItems: 'center', marginRight: 18 },
  checkTextStyle: { ...typography('REGULAR', 12), color: colors.textMain },
  signUpTextStyle: { ...typography('REGULAR', 14), color: legibleOn(colors.white, colors.blue) },
  socialLoginTextStyle: {
    ...typography('REGULAR', 14),
    color: legibleOn(colors.white, colors.blue),
  },
}));
