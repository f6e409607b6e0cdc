import { html } from 'hono/html';
import { standInPage } from './standInPage.ts';

/** Stands in for the pages of other firms that the apps open, and shows what each was told. */
export const outsidePage = (host: string, query: Readonly<Record<string, string | undefined>>) =>
  standInPage(
    host,
    html`<h1>${host}</h1>
      <p>This page belongs to another service, which a local run doesn’t have.</p>
      ${Object.entries(query).map(
        ([name, value]) => html`<blockquote><b>${name}</b><br />${value}</blockquote>`,
      )}`,
  );
