import type { ReactNode } from 'react';
import { useState } from 'react';
import { View } from 'react-native';
import { SEGMENT_EVENTS } from '#/K3VBaseModule/Analytics/SegmentEvents';
import { isAnalyticsAllowed } from '#/K3VBaseModule/Analytics/TagManager';
import { COOKIES_CONSENT_VALUES } from '#/K3VBaseModule/Analytics/TagManagerTables';
import { trackEvent } from '#/K3VBaseModule/Analytics/trackEvent';
import { setIsCookiesAcceptedAction } from '#/K3VBaseModule/AppState/StartupActions';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { showInfoMessage } from '#/K3VBaseModule/Messages/FlashMessages';
import { goBack, handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { isCookiesAcceptedFlag } from '#/K3VBaseModule/Selectors/UserSelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { K3VButton } from '#/K3VBaseModule/UI/CustomUI/K3VButton/K3VButton';
import { K3VCheckBox } from '#/K3VBaseModule/UI/CustomUI/K3VCheckBox/K3VCheckBox';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { useIsWide } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { browserPage } from '#/platform/page/browserPage';
import { HtmlBlock } from '#/platform/ui/htmlBlock';
import { type CookieGroup, descriptionOf, essentialCookies } from '../Utils/cookiePolicy';
import { policyPageCss } from '../Utils/policyHtml';
import { keepConsent, removeCookies, setCookiesAccepted, tellTagManager } from './cookieConsent';
import { TextLink } from './TextLink';
import { UpdatedLine } from './UpdatedLine';
import { useCookiePolicy } from './useCookiePolicy';
import { useCookieStyles } from './useCookieStyles';

const { GRANTED, DENIED } = COOKIES_CONSENT_VALUES;

interface GroupBlockProps {
  readonly group: CookieGroup;
  readonly position: number;
  readonly children?: ReactNode;
}

function GroupBlock({ group, position, children }: GroupBlockProps) {
  const styles = useCookieStyles();
  const colors = useColors();
  function openList() {
    const URL = browserPage.address();
    handleNavigation('cookie_document', { policyname: group.name.toLowerCase() });
    trackEvent(SEGMENT_EVENTS.COOKIE_VIEW_LIST, { URL });
  }
  return (
    <View style={styles.group}>
      <View style={styles.titleRow}>
        <K3VText role="heading" aria-level={2} style={styles.title}>
          {`${position + 1}. ${group.title ?? ''}`}
        </K3VText>
        {children}
      </View>
      <HtmlBlock
        html={descriptionOf(group)}
        look={{ className: 'webViewScreen', css: policyPageCss(colors) }}
      />
      {group.links ? <TextLink text={group.links} onPress={openList} /> : null}
    </View>
  );
}

/** The cookie policy, where a visitor chooses what the site may keep; `children` is its text. */
export function CookieSettings({ children }: { readonly children: ReactNode }) {
  const styles = useCookieStyles();
  const isWide = useIsWide();
  const texts = useTexts();
  const { acceptGreen } = useColors();
  const dispatch = useAppDispatch();
  const { groups, updatedAt } = useCookiePolicy();
  const [allowsAnalytics, setAllowsAnalytics] = useState(isAnalyticsAllowed);
  // The banner, which allows everything, may be pressed on the page of a group's list.
  const hasAccepted = useAppSelector(isCookiesAcceptedFlag);
  const [hadAccepted, setHadAccepted] = useState(hasAccepted);
  if (hasAccepted !== hadAccepted) {
    setHadAccepted(hasAccepted);
    setAllowsAnalytics(isAnalyticsAllowed());
  }

  function handleCheckbox() {
    const allows = !allowsAnalytics;
    setAllowsAnalytics(allows);
    const consent_value = allows ? GRANTED : DENIED;
    trackEvent(SEGMENT_EVENTS.ANALYTICS_COOKIE_CHECKBOX, { consent_value });
  }

  function handleCookiesPolicyAccepted() {
    const URL = browserPage.address();
    setCookiesAccepted(true);
    tellTagManager({ allowsAnalytics });
    keepConsent();
    dispatch(setIsCookiesAcceptedAction(true));
    if (!allowsAnalytics) removeCookies(essentialCookies(groups));
    showInfoMessage(texts.THANKS_FOR_CONSENTING);
    goBack();
    trackEvent(SEGMENT_EVENTS.MANAGE_COOKIE_ACCEPT, { URL });
  }

  return (
    <>
      <View style={isWide && styles.besideDay}>
        <UpdatedLine label={texts.LAST_UPDATED} updatedAt={updatedAt} />
        <View style={isWide && styles.policy}>{children}</View>
      </View>
      {groups.map((group, position) => (
        <GroupBlock key={group.name} group={group} position={position}>
          {position === 1 && (
            <K3VCheckBox
              screenName="web_view"
              id="analystics_cookies"
              aria-label={group.title}
              size={20}
              status={allowsAnalytics}
              onPress={handleCheckbox}
            />
          )}
        </GroupBlock>
      ))}
      <K3VButton
        title={texts.ACCEPT}
        color={acceptGreen}
        onPress={handleCookiesPolicyAccepted}
        buttonStyle={styles.accept}
      />
    </>
  );
}
