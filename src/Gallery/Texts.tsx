/*
 * Shows the text components, from plain and styled text to links, collapsible text and HTML. The
 * font samples are generated from the `FONT_FAMILY` table, each line naming the font it is set in.
 * One flag records whether the sample link was pressed.
 */
import { useState } from 'react';
import { FONT_FAMILY } from '#/K3VBaseModule/Constants/Constants';
import { HyperlinkText } from '#/K3VBaseModule/UI/CustomUI/HyperlinkText/HyperlinkText';
import { K3VHtmlContent } from '#/K3VBaseModule/UI/CustomUI/K3VHtmlContent/K3VHtmlContent';
import { K3VReadMoreTextView } from '#/K3VBaseModule/UI/CustomUI/K3VReadMoreTextView/K3VReadMoreTextView';
import { K3VStyledText } from '#/K3VBaseModule/UI/CustomUI/K3VStyledText/K3VStyledText';
import { K3VText } from '#/K3VBaseModule/UI/CustomUI/K3VText/K3VText';
import { Section, State } from './Section';

/**
 * Shared by the sample cut to one line and the one that folds after two. It has to stay longer
 * than two lines, or neither would have anything to hide.
 */
const STORY =
  'Our kitchen opened in 1987 with six tables and one oven. Today three generations cook side by side: ' +
  'dough that rests for two days, tomatoes from a single valley, and a chilli oil whose recipe nobody will tell you.';

/**
 * Covers a heading, bold text, a link, a list and the `&pound;` entity, which should appear as a
 * pound sign.
 */
const HTML = `<div><h2>Delivery</h2><p>We deliver within <b>3 miles</b>. See <a href="https://example.test">our map</a>.</p>
<ul><li>Free over &pound;20</li><li>Otherwise &pound;2.50</li></ul></div>`;

export function Texts() {
  // Goes from false to true on the first press and stays there until the page is mounted again.
  const [isRead, setIsRead] = useState(false);
  return (
    <>
      <Section title="K3VText">
        {Object.entries(FONT_FAMILY).map(([name, fontFamily]) => (
          <K3VText key={name} style={{ fontFamily, fontSize: 16 }}>
            {fontFamily}: Crème brûlée £4.50
          </K3VText>
        ))}
        <State name="中文 in the system’s letters">
          <K3VText>宫保鸡丁 £8.50</K3VText>
        </State>
        <State name="one line, cut">
          <K3VText numberOfLines={1}>{STORY}</K3VText>
        </State>
      </Section>
      <Section title="K3VStyledText">
        <K3VStyledText>
          {
            'Ready in <bold>20 minutes</bold>. <blue>Track your order</blue> or <black>call us</black>.'
          }
        </K3VStyledText>
      </Section>
      <Section title="HyperlinkText">
        <HyperlinkText
          name={isRead ? 'Terms and conditions, read' : 'Terms and conditions'}
          onPress={() => setIsRead(true)}
        />
      </Section>
      <Section title="K3VReadMoreTextView">
        <K3VReadMoreTextView numberOfLines={2}>{STORY}</K3VReadMoreTextView>
      </Section>
      <Section title="K3VHtmlContent">
        <K3VHtmlContent content={HTML} />
      </Section>
    </>
  );
}
