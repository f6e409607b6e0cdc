/*
 * Draws a pressable card with the partner's logo, a coloured dot and the word Active or Inactive.
 * When it appears, and again when the store id changes, it dispatches a check of the sign-in
 * status for that store. The card doesn't wait for an answer: it shows the flag that the Redux
 * state holds and redraws when that flag changes. What a press does is up to the caller's onPress.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { loginPartnerCheckStatusAction } from '#/AppModules/PartnerLoginModule/PartnerLoginActions';
import { getPartnerInfo } from '#/AppModules/PartnerLoginModule/Utils/partners';
import { selectStoreId } from '#/K3VBaseModule/Selectors/StoreConfigSelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VFastImage } from '#/K3VBaseModule/UI/CustomUI/K3VFastImage/K3VFastImage';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useCheckoutComponentStyle } from '../../Styles/CheckoutComponentStyle';

/** The firm with which the customer has to be signed in, and whether he is. */
export function PartnerBanner({ onPress }: { readonly onPress: () => void }) {
  const shared = useCheckoutComponentStyle();
  const styles = useStyles();
  const dispatch = useAppDispatch();
  const storeId = useAppSelector(selectStoreId);
  // The partner may be missing, so its name and image are read with ?. below. Without one the
  // spoken label is just "Inactive, Login", because filter(Boolean) drops the empty name.
  const partner = useAppSelector((state) =>
    getPartnerInfo(storeId, state.appConfiguratorState.stores_for_partner_login),
  );
  const isActive = useAppSelector(({ partnerState }) => partnerState.isLoggedIn);
  useEffect(() => {
    // Without a store id nothing is asked. The id is a dependency of the effect, so the check
    // follows as soon as there is one.
    if (storeId) dispatch(loginPartnerCheckStatusAction(storeId));
  }, [storeId, dispatch]);
  const status = isActive ? 'Active' : 'Inactive';
  return (
    <K3VTouchableOpacity
      aria-label={[partner?.name, status, isActive ? 'Edit' : 'Login'].filter(Boolean).join(', ')}
      style={[shared.section, shared.cardContainer, shared.row]}
      onPress={onPress}
    >
      <View>
        <K3VFastImage
          source={{ uri: partner?.image }}
          resizeMode="contain"
          style={{ width: 80, height: 30 }}
        />
        <K3VText style={styles.link}>{isActive ? 'Edit' : 'Login'}</K3VText>
      </View>
      <View style={styles.status}>
        <View style={[styles.dot, isActive && styles.active]} />
        <K3VText style={styles.word}>{status}</K3VText>
      </View>
    </K3VTouchableOpacity>
  );
}

/**
 * The dot is red by default; active stands after it in the style array and replaces only the
 * colour. A radius of 5 on a square of 10 makes it round.
 */
const useStyles = makeStyles((colors) => ({
  link: { ...typography('REGULAR', 13), textDecorationLine: 'underline', marginTop: 4 },
  status: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: colors.red },
  active: { backgroundColor: colors.successGreen },
  word: typography('REGULAR', 13),
}));
