/** A page that a link opens in a tab of its own could send this one elsewhere. */
function keepApart(link: Element) {
  const rel = link.getAttribute('rel') ?? '';
  link.setAttribute('rel', `${rel} noopener`.trim());
}

/** Takes out of an outside text what could run in the page: scripts, event attributes, odd links. */
export async function cleanHtml(html: string): Promise<string> {
  const { default: purifier } = await import('dompurify');
  const page = purifier.sanitize(html, { ADD_ATTR: ['target'], RETURN_DOM: true });
  page?.querySelectorAll('[target]').forEach(keepApart);
  return page?.innerHTML ?? '';
}
