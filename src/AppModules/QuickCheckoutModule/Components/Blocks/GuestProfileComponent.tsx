/*
 * Shows the name, phone number and e-mail address of a guest side by side, under a title row with
 * the word for editing. The profile and the country come from the store, are turned into pairs of
 * label and value, and one loop draws the pairs with a rule between neighbours. Without a profile
 * nothing is drawn, the title included.
 */
import { Fragment } from 'react';
import { View } from 'react-native';
import { getMobileNumberWithFormat } from '#/AppModules/ProfileModule/Utils/phoneNumbers';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { selectCountryIso } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { selectGuestUserProfile } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { useCheckoutComponentStyle } from '../../Styles/CheckoutComponentStyle';
import { CHECKOUT_SCREEN } from './CheckoutCard';

/**
 * The word for editing is plain text without a press handler of its own. CheckoutComponent hands
 * its onPress to the card around this block, so the press belongs there.
 */
function GuestProfileTitleView() {
  const styles = useCheckoutComponentStyle();
  const { EDIT, PERSONAL_INFO } = useTexts();
  return (
    <View style={[styles.scheduleTitleView, { justifyContent: 'space-between' }]}>
      <K3VView webID="left_bar" style={styles.highlighterIcon} />
      <K3VText
        screenName={CHECKOUT_SCREEN}
        id="schedule_header"
        role="heading"
        aria-level={2}
        style={styles.title}
      >
        {PERSONAL_INFO}
      </K3VText>
      <K3VText screenName={CHECKOUT_SCREEN} id="edit_address_text" style={styles.cardBtn}>
        {EDIT}
      </K3VText>
    </View>
  );
}

/** Who orders as a guest. */
export function GuestProfileComponent() {
  const styles = useStyles();
  const texts = useTexts();
  const guest = useAppSelector(selectGuestUserProfile);
  const country = useAppSelector(selectCountryIso);
  if (!guest) return null;
  // A missing part of the name becomes an empty string, as the template would otherwise print
  // "undefined". The label is both the key of a column and the test for the wide one, so the three
  // texts have to differ from each other in every language.
  const columns = [
    [texts.NAME, `${guest.first_name ?? ''} ${guest.last_name ?? ''}`],
    [texts.PHONE, getMobileNumberWithFormat(guest.phone, country)],
    [texts.EMAIL, guest.email],
  ];
  return (
    <View>
      <GuestProfileTitleView />
      <View style={styles.columns}>
        {columns.map(([label, value], at) => (
          <Fragment key={label}>
            {at > 0 && <View style={styles.rule} />}
            <View style={label === texts.EMAIL ? styles.email : styles.column}>
              <K3VText
                screenName={CHECKOUT_SCREEN}
                id="button_text"
                numberOfLines={2}
                style={styles.label}
              >
                {label}
              </K3VText>
              <K3VText style={styles.value}>{value}</K3VText>
            </View>
          </Fragment>
        ))}
      </View>
    </View>
  );
}

/**
 * The e-mail column starts from the width of its text and does not shrink, while the other two
 * share what is left. In a row of 300 it takes 180 at most; four gaps of 10 and two rules of 2 use
 * 44, which leaves 38 for each of the others.
 */
const useStyles = makeStyles((colors) => ({
  columns: { flexDirection: 'row', alignItems: 'flex-start', gap: 10 },
  rule: { width: 2, alignSelf: 'stretch', backgroundColor: colors.borderColor },
  column: { flex: 1, gap: 2 },
  // A number and a name have blanks to break at.
  email: { flexGrow: 1, flexShrink: 0, maxWidth: '60%', gap: 2 },
  label: { ...typography('REGULAR', 12), color: colors.textGrey },
  value: typography('BOLD', 12),
}));
