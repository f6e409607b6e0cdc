/** Takes out of an outside text what could run in the page: scripts, event attributes, odd links. */
export async function cleanHtml(html: string): Promise<string> {
  const { default: purifier } = await import('dompurify');
  return purifier.sanitize(html);
}
