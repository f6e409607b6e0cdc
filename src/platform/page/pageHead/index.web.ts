/*
 * Keeps the `link` and `meta` elements of the head in step with what the app tells. Tags are
 * matched by kind and first attribute. The elements that `describe` made are remembered, so that
 * its next call can take them away, while those of the other methods are not.
 */
import type { HeadTag, PageHead } from './types';

const kindOf = (tag: HeadTag) => ('rel' in tag ? 'link' : 'meta');

/** All elements of a tag's kind that tell the same thing, whatever they tell of it. */
function alike(tag: HeadTag): Element[] {
  // The order of a tag's attributes matters: `{ name: 'robots', content: 'none' }` is matched by
  // `name` alone, whatever its content.
  const [[attribute, value] = ['', '']] = Object.entries(tag);
  return [...document.head.querySelectorAll(kindOf(tag))].filter(
    (element) => element.getAttribute(attribute) === value,
  );
}

function setAttributes(element: Element, attributes: HeadTag) {
  for (const [name, value] of Object.entries(attributes)) element.setAttribute(name, value);
}

let own: readonly Element[] = [];

export const pageHead: PageHead = {
  describe(tags) {
    for (const element of own) element.remove();
    // All removal comes before the new elements are made, so two tags of one call that are alike
    // both stay.
    for (const element of tags.flatMap(alike)) element.remove();
    own = tags.map((tag) => {
      const element = document.createElement(kindOf(tag));
      setAttributes(element, tag);
      return element;
    });
    document.head.append(...own);
  },
  change(tag) {
    // Attributes that the tag doesn't name keep their values; without a match nothing is made.
    for (const element of alike(tag)) setAttributes(element, tag);
  },
  addMetaElements(html) {
    // A parsed document is apart from the page, so scripts in the text don't run.
    const page = new DOMParser().parseFromString(html, 'text/html');
    for (const { attributes } of page.querySelectorAll('meta')) {
      // Others, such as one that loads another page, have no place there.
      const given = Object.fromEntries([...attributes].map((a) => [a.name, a.value]));
      const { name, content = '' } = given;
      // The same name with another content is no duplicate and is added beside the first.
      const isThere = alike({ name: name ?? '' }).some(
        (e) => e.getAttribute('content') === content,
      );
      if (!name || isThere) continue;
      const element = document.createElement('meta');
      setAttributes(element, { name, content });
      document.head.append(element);
    }
  },
  hasMeta: (name) => alike({ name }).length > 0,
  addScript(id, attributes, text) {
    if (document.getElementById(id)) return;
    const script = document.createElement('script');
    script.id = id;
    setAttributes(script, attributes);
    // The text must be there before the element is put in, as that is when it runs.
    script.textContent = text;
    document.head.append(script);
  },
};
