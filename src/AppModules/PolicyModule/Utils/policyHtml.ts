import { brandText } from '#/K3VBaseModule/UI/Theme/brandColors';
import { legibleOn } from '#/K3VBaseModule/UI/Theme/colorMath';
import type { Palette } from '#/K3VBaseModule/UI/Theme/Palettes';
import { settings } from '#/platform/build/settings';

/** Links and tables, which a browser draws for a white page alone; `page` is what they stand in. */
const commonCss = (page: string, { white, blue, grey, blackLight, imageBorder }: Palette) => `
  ${page} a { color: ${legibleOn(white, blue)}; }
  ${page} .table { width: 100%; border-collapse: collapse; margin-bottom: 20px; }
  ${page} .table-bordered, ${page} .table-bordered :is(th, td) { border: 1px solid ${imageBorder}; }
  ${page} :is(th, td) { padding: 8px; font-size: 14px; text-align: left; word-break: normal; color: ${blackLight}; }
  ${page} th { background-color: ${grey}; }
  ${page} td { vertical-align: middle; }
  ${page} .table-overflow { overflow-x: auto; }`;

/**
 * A whole page for a phone's web view. It can be read before the app's own script has run, which is
 * evaluated there; no script of the text runs.
 */
export const wrapHtmlTag = (text: string, colors: Palette): string =>
  `<!DOCTYPE html><html><head><meta http-equiv="Content-Security-Policy" content="script-src 'unsafe-eval'"><meta name="viewport" content="width=device-width, initial-scale=1.0"><style>
  body { margin: 0; padding: 16px; font: 16px/1.5 system-ui, sans-serif; color: ${colors.textMain}; background-color: ${colors.white}; }
  ${commonCss('body', colors)}</style></head><body style="word-break: break-word">${text}</body></html>`;

/** Phones can't show a PDF by themselves; a viewer on the web does it for them. */
export const getAllergyRedirectUrl = (link: string, isWeb: boolean): string =>
  isWeb || !link.includes('.pdf') ? link : settings.links.documentViewer + encodeURIComponent(link);

/** Runs in a policy's page on a phone: tells how high the page is, and gives it the app's colours. */
export function generateInjectedJavaScript(colors: Palette): string {
  const primary = brandText(colors);
  const look = `html, body { background-color: ${colors.white}; }
    p, li { color: ${colors.textMain}; }
    h1, h2, h3, h4, h5, h6 { color: ${primary}; }`;
  return `
    window.ReactNativeWebView.postMessage(String(document.body.scrollHeight));
    var style = document.createElement('style');
    style.textContent = ${JSON.stringify(look)};
    document.head.appendChild(style);
    var first = document.querySelector('p:first-child');
    if (first) first.style.color = ${JSON.stringify(primary)};`;
}

/** How a policy looks on a page of the site. */
export const policyPageCss = (colors: Palette) => `
  .webViewScreen { font: 16px/1.6 Lato-Regular; word-break: break-word; }
  .webViewScreen p[style*="Roboto-Medium"] { font-family: Lato-Medium !important; }
  .webViewScreen :is(p, span, h1, h2, h3, h4, h5, h6, div) { color: ${colors.black} !important; }
  .webViewScreen > div > p:first-child, .webViewScreen > div > p:first-child span {
    color: ${brandText(colors)} !important;
  }
  ${commonCss('.webViewScreen', colors)}`;
