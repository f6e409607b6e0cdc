// Both run in the page.

/**
 * Where React holds a text by itself, a page that the browser translates goes on showing the old one, or
 * fails: `src/platform/ui/textElement.tsx` keeps them in elements.
 */
export function findBareTexts() {
  const isHeld = (node: Node) => Object.keys(node).some((key) => key.startsWith('__reactFiber$'));
  function look(node: Node) {
    if (node instanceof Text && isHeld(node))
      console.error(`A bare text: "${node.data}" in "${node.parentElement?.textContent}"`);
    for (const child of node.childNodes) look(child);
  }
  const watch = new MutationObserver((changes) => {
    for (const { addedNodes } of changes) for (const node of addedNodes) look(node);
  });
  watch.observe(document, { childList: true, subtree: true });
}

/** As browsers do it: an element of their own replaces each text, also those that come later. */
export function translatePage() {
  const OWN = 'font, head, script, style, textarea, [translate=no]';
  function translate() {
    const walker = document.createTreeWalker(document, NodeFilter.SHOW_TEXT);
    const texts: Text[] = [];
    while (walker.nextNode())
      if (walker.currentNode instanceof Text) texts.push(walker.currentNode);
    for (const text of texts) {
      if (!text.data.trim() || text.parentElement?.closest(OWN)) continue;
      const [outer, inner] = [document.createElement('font'), document.createElement('font')];
      inner.textContent = text.data;
      outer.append(inner);
      text.replaceWith(outer);
    }
  }
  const changes = { subtree: true, childList: true, characterData: true };
  new MutationObserver(translate).observe(document, changes);
}
