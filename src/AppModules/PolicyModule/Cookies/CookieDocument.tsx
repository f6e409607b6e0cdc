import { ScrollView, View } from 'react-native';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { handleNavigation } from '#/K3VBaseModule/Navigation/NavigationService';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { useColors } from '#/K3VBaseModule/UI/Theme/useColors';
import { getWebHost } from '#/K3VBaseModule/Utils/Platform';
import { HtmlBlock } from '#/platform/ui/htmlBlock';
import { type CookieTool, descriptionOf } from '../Utils/cookiePolicy';
import { policyPageCss } from '../Utils/policyHtml';
import { TextLink } from './TextLink';
import { UpdatedLine } from './UpdatedLine';
import { useCookiePolicy } from './useCookiePolicy';
import { useCookieStyles } from './useCookieStyles';

interface RowProps {
  readonly cells: readonly (string | undefined)[];
  readonly isHead?: boolean;
}

function Row({ cells, isHead = false }: RowProps) {
  const styles = useCookieStyles();
  return (
    <View role="row" style={[styles.row, isHead && styles.head]}>
      {cells.map((text, column) => (
        <K3VText
          key={column}
          role={isHead ? 'columnheader' : 'cell'}
          style={[styles.cell, column === 2 && styles.purpose, isHead && styles.headCell]}
        >
          {text}
        </K3VText>
      ))}
    </View>
  );
}

/** A tool's name stands beside the first of its cookies. */
const rowsOf = ({ name = '', cookies = [] }: CookieTool) =>
  cookies.map((cookie, index) => [
    index === 0 ? name.replace('{{product}}', () => getWebHost()) : '',
    cookie.name,
    cookie.purpose,
  ]);

/** The cookies of one group, tool by tool. */
export function CookieDocument({ group: wanted = '' }: { readonly group?: string }) {
  const styles = useCookieStyles();
  const texts = useTexts();
  const colors = useColors();
  const { groups, updatedAt } = useCookiePolicy();
  const group = groups.find(({ name }) => name.toLowerCase() === wanted);
  const rows = (group?.products ?? []).flatMap(rowsOf);
  return (
    <>
      <View style={styles.documentHead}>
        <K3VText role="heading" aria-level={1} style={styles.documentTitle}>
          {(group?.title ?? '').toUpperCase()}
        </K3VText>
        <UpdatedLine label={texts.LAST_MODIFIED} updatedAt={updatedAt} />
      </View>
      <HtmlBlock
        html={descriptionOf(group)}
        look={{ className: 'webViewScreen', css: policyPageCss(colors) }}
      />
      <ScrollView horizontal style={styles.tableFrame} contentContainerStyle={{ flexGrow: 1 }}>
        <View role="table" aria-label={group?.title} style={styles.table}>
          <Row isHead cells={[texts.TOOL, texts.COOKIES_NAME, texts.WHAT_DOES_IT_DO]} />
          {rows.map((cells) => (
            <Row key={cells[1]} cells={cells} />
          ))}
        </View>
      </ScrollView>
      <TextLink text={texts.BACK_TO_COOKIES_POLICY} onPress={() => handleNavigation('cookies')} />
    </>
  );
}
