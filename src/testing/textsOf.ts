type Drawn =
  string | { type: string; props: { style?: { display?: string } }; children: Drawn[] | null };

/** The texts that can be seen, icons left out. */
export function textsOf(node: Drawn | Drawn[] | null): string[] {
  if (typeof node === 'string') return /\w/.test(node) ? [node] : [];
  if (Array.isArray(node)) return node.flatMap(textsOf);
  if (!node || node.props.style?.display === 'none') return [];
  const texts = textsOf(node.children);
  return node.type === 'Text' && texts.length > 0 ? [texts.join('')] : texts;
}
