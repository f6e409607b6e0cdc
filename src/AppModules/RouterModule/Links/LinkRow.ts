import { COUNTRY_ID } from '#/K3VBaseModule/Config/CountryConfig';
import { isCustomerApp, isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import type { Link } from './parseLink';

/** What the rows need to know of the app, read once for each link. */
export interface Visit {
  /** Landscape tablets and wide pages. */
  readonly isWide: boolean;
  readonly isSignedIn: boolean;
  readonly countryId: number;
  /** The link's own page may show inside the app. */
  readonly isOwnPage: boolean;
}

type Test = (link: Link, visit: Visit) => boolean;

/** Which links a row takes, and what it does beyond opening the screen of their path. */
export type LinkRow = readonly [takes: Test, follow: Opens | Follows];
type Opens = (link: Link, visit: Visit) => void;
type Follows = (link: Link, visit: Visit) => Generator;

/** One of the link's keywords is one of these, letter for letter. */
export const hasWord =
  (...words: readonly string[]) =>
  ({ keywords }: Link): boolean =>
    words.some((word) => keywords.includes(word));

/** The keywords hold one of these anywhere. Host and query don't count: anybody can write them. */
export const holds =
  (...texts: readonly string[]) =>
  ({ keywords }: Link): boolean =>
    texts.some((text) => keywords.join('/').includes(text));

export const endsWith =
  (text: string) =>
  ({ keywords }: Link): boolean =>
    keywords.join('/').endsWith(text);

export const inCustomerApp =
  (test: Test): Test =>
  (...visit) =>
    isCustomerApp() && test(...visit);

export const inOtherApps =
  (test: Test): Test =>
  (...visit) =>
    !isCustomerApp() && test(...visit);

export const inMarketplace =
  (test: Test): Test =>
  (...visit) =>
    isYumviaApp() && test(...visit);

export const onOwnPage =
  (test: Test): Test =>
  (link, visit) =>
    visit.isOwnPage && test(link, visit);

export const inUK =
  (test: Test): Test =>
  (link, visit) =>
    visit.countryId === COUNTRY_ID.UK && test(link, visit);
