import { useEffect, useLayoutEffect } from 'react';
import { AccountWrapper } from '#/AppModules/ProfileModule/Components/AccountWrapper';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleReplace } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import type { ScreenProps } from '#/K3VBaseModule/Navigation/ScreenProps';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { MetaTagsWeb } from '#/Web/Seo/MetaTagsWeb';
import { PhonePolicyPage } from '../Components/PhonePolicyPage';
import { SitePolicyPage } from '../Components/SitePolicyPage';
import type { PolicyRoute } from '../policyPages';
import { POLICY_PAGES } from '../policyPages';
import { usePolicy } from '../usePolicy';

/** Terms, policies and other pages of text, which the back end sends. */
export default function WebViewScreen({ navigation, route }: ScreenProps<PolicyRoute>) {
  const texts = useTexts();
  const policy = usePolicy(route.name);
  const title = policy.titleKey && texts[policy.titleKey];
  useLayoutEffect(() => {
    if (title) navigation.setOptions({ headerTitle: title });
  }, [navigation, title]);

  // Most have no text for it, and reach support in other ways.
  const isEmptyContact =
    route.name === SCREEN_OPTIONS.CONTACT_US.route_name && !policy.isMissing && !policy.html;
  useEffect(() => {
    if (isEmptyContact && navigation.isFocused()) handleReplace('Support');
  }, [navigation, isEmptyContact]);

  const { isFromFooter = false } = route.params ?? {};
  return (
    <>
      <MetaTagsWeb page={POLICY_PAGES[route.name]?.hasTags ? route.name : undefined} />
      {isWeb() ? (
        <SitePolicyPage route={route} policy={policy} />
      ) : (
        <AccountWrapper screenName={route.name} RemoveLeftView={!isFromFooter}>
          <PhonePolicyPage route={route} policy={policy} />
        </AccountWrapper>
      )}
    </>
  );
}
