import { Children, type ReactElement, type ReactNode } from 'react';
import { unstable_createElement } from 'react-native';

declare module 'react-native' {
  /** Only that of the web has it. */
  function unstable_createElement(
    tag: string,
    props: TextElementProps,
    options?: object,
  ): ReactElement;
}

interface TextElementProps {
  readonly children?: ReactNode;
}

type Part = ReturnType<typeof Children.toArray>[number];

const isBare = (part: Part | undefined) => typeof part === 'string' || typeof part === 'number';

/** What stands side by side becomes one text, which readers then speak in one piece. */
function joinTexts(children: ReactNode) {
  const parts: Part[] = [];
  for (const part of Children.toArray(children)) {
    const last = parts.at(-1);
    if (isBare(part) && isBare(last)) parts.splice(-1, 1, `${last}${part}`);
    else parts.push(part);
  }
  return parts;
}

/**
 * A browser that translates the page puts elements of its own in place of the texts. React finds a text
 * again only where it is all that its element holds; beside something else, an old price would stay, or the
 * page would fail. `metro.config.js` gives this to all texts of the sites.
 */
export default function createTextElement(tag: string, props: TextElementProps, options?: object) {
  if (!Array.isArray(props.children)) return unstable_createElement(tag, props, options);
  const parts = joinTexts(props.children);
  const children =
    parts.length === 1 && isBare(parts[0])
      ? parts[0]
      : parts.map((part, index) => (isBare(part) ? <span key={index}>{part}</span> : part));
  return unstable_createElement(tag, { ...props, children }, options);
}
