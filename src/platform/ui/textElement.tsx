import { Children, Fragment, isValidElement, type ReactElement, type ReactNode } from 'react';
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

const isFragment = (part: ReactNode): part is ReactElement<TextElementProps> =>
  isValidElement(part) && part.type === Fragment;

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

/** One text, or elements. */
function withoutBareTexts(children: ReactNode): ReactNode {
  if (!Array.isArray(children) && !isFragment(children)) return children;
  const parts = joinTexts(children);
  if (parts.length === 1 && isBare(parts[0])) return parts[0];
  return parts.map((part, index) => {
    if (isBare(part)) return <span key={index}>{part}</span>;
    if (!isFragment(part)) return part;
    return <span key={part.key}>{withoutBareTexts(part.props.children)}</span>;
  });
}

/**
 * A browser that translates the page puts elements of its own in place of the texts. React finds a text
 * again only where it is all that its element holds; beside something else, an old price would stay, or the
 * page would fail. `metro.config.js` gives this to all texts of the sites.
 */
export default function createTextElement(tag: string, props: TextElementProps, options?: object) {
  const children = withoutBareTexts(props.children);
  return unstable_createElement(tag, { ...props, children }, options);
}
