import type { Palette } from '#/K3VBaseModule/UI/Theme/Palettes';
import { settings } from '#/platform/build/settings';

/** A whole page for a phone's web view. */
export const wrapHtmlTag = (text: string, { white }: Pick<Palette, 'white'>): string =>
  `<!DOCTYPE html><html><head><meta name="viewport" content="width=device-width, initial-scale=1.0"><style>body { margin: 0; padding: 16px; font: 16px/1.5 system-ui, sans-serif; background-color: ${white}; }</style></head><body style="word-break: break-word">${text}</body></html>`;

/** Phones can't show a PDF by themselves; a viewer on the web does it for them. */
export const getAllergyRedirectUrl = (link: string, isWeb: boolean): string =>
  isWeb || !link.includes('.pdf') ? link : settings.links.documentViewer + encodeURIComponent(link);

/**
 * Runs in a policy's page on a phone: tells how high the page is, and gives it the app's colours.
 * A page of somebody else's, which knows nothing of a dark theme, stays white.
 */
export function generateInjectedJavaScript(colors: Palette, isOutside = false): string {
  const { textMain, primaryColor } = colors;
  const background = isOutside ? 'white' : colors.white;
  const look = `html, body { background-color: ${background}; }
    p, li { color: ${textMain}; }
    h1, h2, h3, h4, h5, h6 { color: ${primaryColor}; }`;
  return `
    window.ReactNativeWebView.postMessage(String(document.body.scrollHeight));
    var style = document.createElement('style');
    style.textContent = ${JSON.stringify(look)};
    document.head.appendChild(style);
    var first = document.querySelector('p:first-child');
    if (first) first.style.color = ${JSON.stringify(primaryColor)};`;
}

/** How a policy looks on a page of the site. */
export const policyPageCss = ({ black, primaryColor }: Palette) => `
  .webViewScreen { font: 16px/1.6 Lato-Regular; word-break: break-word; }
  .webViewScreen p[style*="Roboto-Medium"] { font-family: Lato-Medium !important; }
  .webViewScreen :is(p, span, h1, h2, h3, h4, h5, h6, div) { color: ${black} !important; }
  .webViewScreen > div > p:first-child, .webViewScreen > div > p:first-child span {
    color: ${primaryColor} !important;
  }
  .webViewScreen .table { width: 100%; border-collapse: collapse; margin-bottom: 20px; }
  .webViewScreen .table-bordered, .webViewScreen .table-bordered :is(th, td) {
    border: 1px solid #ddd;
  }
  .webViewScreen :is(th, td) { padding: 8px; font-size: 14px; text-align: left; color: #333; }
  .webViewScreen th { background-color: #f5f5f5; }
  .webViewScreen td { vertical-align: middle; }
  .webViewScreen .table-overflow { overflow-x: auto; }`;
