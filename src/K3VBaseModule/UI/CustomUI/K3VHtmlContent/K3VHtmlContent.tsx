import { StyleSheet, Text, type TextStyle, View } from 'react-native';
import { legibleOn } from '#/K3VBaseModule/UI/Theme/colorMath';
import { makeStyles } from '#/K3VBaseModule/UI/Theme/makeStyles';
import { typography } from '#/K3VBaseModule/UI/Theme/typography';
import { openLink } from '#/K3VBaseModule/Utils/openLink';
import { reachable } from '#/platform/network/reachable';
import { insideApp } from '../NavLink/linkTarget';
import { type HtmlBlock, readHtml } from './readHtml';

interface K3VHtmlContentProps {
  readonly content?: string | null;
  /** By tag name, as "p" or "h1". */
  readonly styles?: Readonly<Record<string, TextStyle>>;
}

const useTagStyles = makeStyles((colors) => {
  const heading = (fontSize: number) => ({
    ...typography('BOLD'),
    fontSize,
    lineHeight: fontSize * 1.25,
  });
  return {
    text: { ...typography('REGULAR'), color: colors.textMain, fontSize: 14, lineHeight: 20 },
    h1: heading(24),
    h2: heading(20),
    h3: heading(18),
    h4: heading(16),
    b: { ...typography('BOLD') },
    strong: { ...typography('BOLD') },
    i: { fontStyle: 'italic' },
    em: { fontStyle: 'italic' },
    u: { textDecorationLine: 'underline' },
    s: { textDecorationLine: 'line-through' },
    a: { color: legibleOn(colors.white, colors.blue), textDecorationLine: 'underline' },
    small: { fontSize: 12 },
  };
});

function headingOf({ tags }: HtmlBlock) {
  const level = /^h([1-6])$/.exec(tags.at(-1) ?? '')?.[1];
  return level ? ({ role: 'heading', 'aria-level': Number(level) } as const) : undefined;
}

/** Draws the texts of a fragment of HTML, with links, lists and headings. */
export function K3VHtmlContent({ content, styles = {} }: K3VHtmlContentProps) {
  const own: Partial<Record<string, TextStyle>> = useTagStyles();
  const styleOf = (tags: readonly string[]) =>
    StyleSheet.flatten(tags.flatMap((tag) => [own[tag], styles[tag]]));
  return (
    <View style={{ gap: 8 }}>
      {readHtml(content ?? '').map((block, at) => (
        <Text key={at} {...headingOf(block)} style={[own.text, styleOf(block.tags)]}>
          {block.tags.at(-1) === 'li' && '•  '}
          {block.runs.map(({ text, tags, href }, index) => (
            <Text
              key={index}
              style={styleOf(tags)}
              {...(href && {
                role: 'link',
                href: reachable(href),
                onPress: insideApp(() => void openLink(href)),
              })}
            >
              {text}
            </Text>
          ))}
        </Text>
      ))}
    </View>
  );
}
