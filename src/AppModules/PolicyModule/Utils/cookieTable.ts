import type { CookieTool } from './cookiePolicy';

const plain = (text = '') => text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** A tool's name stands beside all of its cookies. */
const rowsOf = ({ name = '', cookies = [] }: CookieTool, host: string) =>
  cookies.map((cookie, index) => {
    const tool = plain(name.replace('{{product}}', () => host));
    const first = index === 0 ? `<td rowspan="${cookies.length}">${tool}</td>` : '';
    return `<tr>${first}<td>${plain(cookie.name)}</td><td>${plain(cookie.purpose)}</td></tr>`;
  });

/** The HTML of a table with the cookies of each tool. */
export function cookieTable(
  tools: readonly CookieTool[] = [],
  titles: readonly string[],
  host: string,
): string {
  const head = titles.map((title) => `<th scope="col">${plain(title)}</th>`).join('');
  const rows = tools.flatMap((tool) => rowsOf(tool, host)).join('');
  return `<div class="table-overflow"><table class="table table-bordered"><thead><tr>${head}</tr></thead><tbody>${rows}</tbody></table></div>`;
}
