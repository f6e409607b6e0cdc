/*
 * Arranges the consents and the advanced options below the profile form, with the referral row
 * added on narrow pages and a bordered box around the options on wide ones.
 */
import { memo, type RefObject } from 'react';
import { type ScrollViewInstance, View } from 'react-native';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { AdvancedOptions } from './AdvancedOptions';
import { Consents } from './Consents';
import { ReferralRow } from './ReferralRow';

interface PromotionsProps {
  readonly isWide: boolean;
  /** What the form scrolls in. */
  readonly page: RefObject<ScrollViewInstance | null>;
}

/** Below a user's details: what he is sent, and what becomes of his data. */
export const Promotions = memo(function Promotions({ isWide, page }: PromotionsProps) {
  // The memo wrapper skips redraws while isWide and page stay the same, so the parent should keep
  // passing one ref object.
  const styles = useStyles();
  if (!isWide) {
    return (
      <>
        <ReferralRow />
        <Consents />
        <AdvancedOptions page={page} />
      </>
    );
  }
  return (
    <>
      <Consents isWide />
      <View style={styles.box}>
        <AdvancedOptions isWide page={page} />
      </View>
    </>
  );
});

const useStyles = makeStyles((colors) => ({
  box: {
    marginTop: 24,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: colors.borderColor,
  },
}));
