/*
 * Draws the accounts that a merge would join, read from the store: those found for the phone
 * number, then the signed-in user's own address. It takes no props and dispatches nothing. In wide
 * layouts the list has a height limit and scrolls within it.
 */
import { ScrollView, View } from 'react-native';
import { selectUserResponse } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FONT_ICON } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { K3VIcon } from '#/K3VBaseModule/UI/CustomUI/Icons/K3VIcon';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VView } from '#/K3VBaseModule/UI/CustomUI/K3VView/K3VView';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { isNonEmptyString } from '#/K3VBaseModule/Utils/Guards';
import { selectAssociatedAccounts } from '../../ProfileSelectors';
import { SCREEN_NAME, VIEW_ID } from '../../ProfileViewIds';
import { useMergeStyles } from './useMergeStyles';

const SCREEN = SCREEN_NAME.MERGE_ACCOUNT;

/** The accounts that would become one; the user's own comes last. */
export function AccountList() {
  const styles = useMergeStyles();
  const isWide = useIsWide();
  // The fallback array is made here and not in the selector, whose result thus stays the same
  // while the state does.
  const others = useAppSelector(selectAssociatedAccounts) ?? [];
  const own = useAppSelector(selectUserResponse)?.email;
  // With no others the own address isn't shown alone either; the empty view takes the list's place
  // in the layout. This return must stay below the hooks, as their order may not change between
  // renders.
  if (others.length === 0) return <View style={styles.list} />;
  // Others a and b with the own address c give a, b, c; without an own address just a and b.
  const accounts = isNonEmptyString(own) ? [...others, own] : others;
  return (
    <ScrollView style={[styles.list, isWide && styles.wideList]}>
      {accounts.map((account, place) => (
        <K3VView key={place} screenName={SCREEN} id={VIEW_ID.ACCOUNT_VIEW} style={styles.account}>
          <K3VIcon icon={FONT_ICON.PROFILE} size={22} />
          <K3VText screenName={SCREEN} id={VIEW_ID.ACCOUNT_EMAIL_TEXT} style={styles.accountText}>
            {account}
          </K3VText>
        </K3VView>
      ))}
    </ScrollView>
  );
}
