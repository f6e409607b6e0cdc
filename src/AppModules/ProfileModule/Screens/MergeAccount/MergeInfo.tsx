/*
 * Explains to the user which phone number the accounts share and what that means, with a link
 * whose press goes to the parent, which opens the points of consent. The number comes from the
 * store and is put together again for display, in the user's country.
 */
import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectCountryIso } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectUserPhoneNumber } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { removePrefixZeroFixRegex } from '#/K3VBaseModule/Utils/InputText';
import { getCountryCode, removeCountryCode } from '#/K3VBaseModule/Utils/PhoneNumbers';
import { SCREEN_NAME, VIEW_ID } from '../../ProfileViewIds';
import { useMergeStyles } from './useMergeStyles';

/** What was found, and what it means. */
export function MergeInfo({ onPress }: { readonly onPress: () => void }) {
  const texts = useTexts();
  const styles = useMergeStyles();
  const isWide = useIsWide();
  const country = useAppSelector(selectCountryIso);
  const kept = useAppSelector(selectUserPhoneNumber);
  // The country code goes first, since a leading zero can only be found at the front once nothing
  // precedes it. A number kept as 07400123456 is thus meant to be shown as 7400123456 after the
  // calling code.
  const phone = removePrefixZeroFixRegex(removeCountryCode(kept, country));
  // A country without a known calling code leaves the number alone instead of showing the word
  // undefined.
  const callingCode = getCountryCode(country) ?? '';
  const textStyle = [styles.infoText, isWide && styles.wideInfoText];
  // In wide layouts, where the text is centred, the number starts a line of its own.
  return (
    <View style={[styles.info, isWide && styles.wideInfo]}>
      <K3VText style={textStyle}>
        {texts.MERGE_ACCOUNT_DISCLAIMER_1}
        <K3VText style={styles.phone}>{` ${isWide ? '\n' : ''}${callingCode} ${phone}.`}</K3VText>
      </K3VText>
      <K3VText style={textStyle}>{texts.MERGE_ACCOUNT_DISCLAIMER_2}</K3VText>
      <K3VTouchableOpacity
        screenName={SCREEN_NAME.MERGE_ACCOUNT}
        id={VIEW_ID.MERGE_CONSENT_LINK}
        hitSlop={12}
        style={styles.consentLink}
        onPress={onPress}
      >
        <K3VText style={styles.link}>{texts.MERGE_ACCOUNT_CONSENT_LINK}</K3VText>
      </K3VTouchableOpacity>
    </View>
  );
}
