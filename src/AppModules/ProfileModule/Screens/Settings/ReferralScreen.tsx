/*
 * Shows the user's referral link with a button to copy it and, below, the ways to share it.
 * ReferralScreen reads the link from the profile in the store and hands the same string to CopyRow
 * and ShareRow, so what is copied and what is sent cannot differ. Each component asks
 * useReferralStyle for itself, and as the answer depends on the window, they change between the
 * phone and the wide layout together.
 */
import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { logScreen } from '#/K3VBaseModule/Analytics/AnalyticsLog';
import { ANALYTICS_SCREENS } from '#/K3VBaseModule/Analytics/AnalyticsScreens';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { K3VTouchableOpacity } from '#/K3VBaseModule/UI/CustomUI/K3VTouchableOpacity/K3VTouchableOpacity';
import { AccountWrapper } from '../../Components/AccountWrapper';
import { SCREEN_NAME, VIEW_ID } from '../../ProfileViewIds';
import { ShareRow } from './ShareRow';
import { useCopyButton } from './useCopyButton';
import { useReferralStyle } from './useReferralStyle';

const SCREEN = SCREEN_NAME.REFERRAL_SCREEN;

function CopyRow({ link }: { readonly link: string }) {
  const texts = useTexts();
  const { styles } = useReferralStyle();
  // `isCopied` turns true only if the clipboard reports success, and a timer of 1000 ms, started
  // by the press, turns it back. The label, its colour and the button's background all hang on
  // this one flag.
  const { isCopied, handleCopyAction } = useCopyButton(link);
  // The link keeps to one line and is cut if too long, but the copy button still writes the whole
  // of it. The label is a polite live region, so that a screen reader tells of the change from
  // "copy" to "copied" without a move of focus.
  return (
    <View style={styles.copyRow}>
      <View style={styles.linkBox}>
        <K3VText screenName={SCREEN} id={VIEW_ID.COPY_TEXT} numberOfLines={1} style={styles.link}>
          {link}
        </K3VText>
      </View>
      <K3VTouchableOpacity
        screenName={SCREEN}
        id={VIEW_ID.COPY_BUTTON}
        style={[styles.copyButton, isCopied && styles.copiedButton]}
        onPress={() => void handleCopyAction()}
      >
        <K3VText
          screenName={SCREEN}
          id={VIEW_ID.COPY_TEXT}
          aria-live="polite"
          style={[styles.copyText, isCopied && styles.copiedText]}
        >
          {(isCopied ? texts.COPIED : texts.COPY).toUpperCase()}
        </K3VText>
      </K3VTouchableOpacity>
    </View>
  );
}

/** The user's own link, by which friends bring a reward for both. */
export default function ReferralScreen() {
  const texts = useTexts();
  const { styles, isWideLayout } = useReferralStyle();
  const link = useAppSelector(({ profileState }) => profileState.profileResponse?.referralLink);
  // Without a profile, or with one that has no link, both rows still get a string and are drawn;
  // they fill in when the store changes.
  const referralLink = link ?? '';

  // The empty dependency list logs one view for each mount, not one for each change of the profile
  // or window.
  useEffect(() => logScreen(ANALYTICS_SCREENS.REFERRAL_SCREEN), []);

  // Props common to the two paragraphs of information; the next object does the same for the two
  // headings of level 2.
  const info = { screenName: SCREEN, id: VIEW_ID.REFERRAL_INFO_TEXT, style: styles.info };
  const heading = { screenName: SCREEN, id: VIEW_ID.SHARE_LINK_TEXT, style: styles.heading };
  return (
    <AccountWrapper screenName={SCREEN_OPTIONS.REFERRAL_SCREEN.route_name}>
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        {isWideLayout && (
          <K3VText
            role="heading"
            aria-level={1}
            screenName={SCREEN}
            id={VIEW_ID.REFER_AND_EARN}
            style={styles.title}
          >
            {texts.REFERRAL_LINK_MSG}
          </K3VText>
        )}
        <View style={styles.card}>
          <K3VText {...info}>{texts.REFERRAL_SCREEN_INFO_MSG}</K3VText>
          <K3VText {...info}>{`(${texts.VALID_FOR_PRE_PAID_ORDER_ONLY})`}</K3VText>
          <K3VText role="heading" aria-level={2} {...heading}>
            {texts.SHARE_YOUR_LINK}
          </K3VText>
          <CopyRow link={referralLink} />
          <K3VText role="heading" aria-level={2} {...heading}>
            {texts.MORE_WAYS_TO_SHARE}
          </K3VText>
          <ShareRow link={referralLink} />
        </View>
      </ScrollView>
    </AccountWrapper>
  );
}
