/** Stands in for the pages of other firms, such as the help centre, that the apps open. */
export function outsidePage(host: string) {
  const page = `<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>${host}</title>
<style>
  body { font: 16px/1.5 system-ui, sans-serif; display: grid; place-content: center; min-height: 90vh;
    margin: 0 24px; text-align: center; color: #3a1d12; background: #fff6ec }
  h1 { font-size: 22px; margin: 0 }
  @media (prefers-color-scheme: dark) { body { color: #fbe9da; background: #241812 } }
</style>
<h1>${host}</h1>
<p>This page belongs to another service, which a local run doesn’t have.</p>
</html>`;
  return new Response(page, { headers: { 'content-type': 'text/html; charset=utf-8' } });
}
