import { View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { getWebHost } from '#/K3VBaseModule/Utils/Platform';
import { HtmlBlock } from '#/platform/ui/htmlBlock';
import { descriptionOf } from '../Utils/cookiePolicy';
import { cookieTable } from '../Utils/cookieTable';
import { policyPageCss } from '../Utils/policyHtml';
import { TextLink } from './TextLink';
import { UpdatedLine } from './UpdatedLine';
import { useCookiePolicy } from './useCookiePolicy';
import { useCookieStyles } from './useCookieStyles';

/** The cookies of one group, tool by tool. */
export function CookieDocument({ group: wanted = '' }: { readonly group?: string }) {
  const styles = useCookieStyles();
  const texts = useTexts();
  const colors = useColors();
  const { groups, updatedAt } = useCookiePolicy();
  const group = groups.find(({ name }) => name.toLowerCase() === wanted);
  const titles = [texts.TOOL, texts.COOKIES_NAME, texts.WHAT_DOES_IT_DO];
  return (
    <>
      <View style={styles.documentHead}>
        <K3VText role="heading" aria-level={1} style={styles.documentTitle}>
          {(group?.title ?? '').toUpperCase()}
        </K3VText>
        <UpdatedLine label={texts.LAST_MODIFIED} updatedAt={updatedAt} />
      </View>
      <HtmlBlock
        html={descriptionOf(group) + cookieTable(group?.products, titles, getWebHost())}
        look={{ className: 'webViewScreen', css: policyPageCss(colors) }}
      />
      <TextLink text={texts.BACK_TO_COOKIES_POLICY} onPress={() => handleNavigation('cookies')} />
    </>
  );
}
