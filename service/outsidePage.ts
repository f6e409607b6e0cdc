import { html } from 'hono/html';
import { standInPage } from './standInPage.ts';

/** Stands in for the pages of other firms, such as the help centre, that the apps open. */
export const outsidePage = (host: string) =>
  standInPage(
    host,
    html`<h1>${host}</h1>
      <p>This page belongs to another service, which a local run doesn’t have.</p>`,
  );
