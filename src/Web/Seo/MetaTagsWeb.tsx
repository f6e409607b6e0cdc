import { memo } from 'react';
import { lateWidget } from '#/K3VBaseModule/UI/lateWidget';
import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { untilIdle } from '#/K3VBaseModule/Utils/untilIdle';

export interface MetaTagsWebProps {
  /** The page's key in the tables for search engines, or its route's name. */
  readonly page?: string | null;
  readonly location?: string | null;
  readonly postcode?: string | null;
  readonly takeAwayName?: string | null;
  readonly takeAwayTown?: string | null;
  readonly cuisineName?: string | null;
  readonly cuisineLocation?: string | null;
  readonly brandName?: string | null;
  readonly itemName?: string | null;
  readonly isNotFound?: boolean;
  readonly isEnableNoArchive?: boolean;
  readonly overrideCanonicalRouteName?: string | null;
}

let whenIdle: Promise<void> | undefined;

// No visitor waits for it. The first page may tell its widget something new again and again.
const PageTags = lateWidget(async () => {
  whenIdle ??= untilIdle();
  await whenIdle;
  return (await import('./PageTags/PageTags')).PageTags;
});

/** What search engines and shared links read of a page of the site; the phone app has nothing of it. */
export const MetaTagsWeb = memo((props: MetaTagsWebProps) =>
  isWeb() ? <PageTags {...props} /> : null,
);
