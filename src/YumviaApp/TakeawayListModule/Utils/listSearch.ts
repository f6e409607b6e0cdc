import type { ListSearch } from '../TakeawayListModels';
import type { RepeatableSearch } from '../TakeawaySearchModels';

type Search = ListSearch | null;

export const isUnderWay = (search: Search) =>
  search?.progress === 'awaited' || search?.progress === 'running';

export const retryOf = (search: Search) => (search && 'retry' in search && search.retry) || null;

/** The search with another action to repeat, where it has one. */
export const withRetry = (
  search: Search,
  change: (retry: RepeatableSearch) => RepeatableSearch,
): Search =>
  search && 'retry' in search && search.retry ? { ...search, retry: change(search.retry) } : search;

const failedWith = (retry: RepeatableSearch | null): Search =>
  retry && { progress: 'failed', retry };

export const awaited = (search: Search): Search =>
  isUnderWay(search) ? search : { progress: 'awaited' };

/** Until it finds something, what has failed before can be tried again. */
export const begun = (search: Search): Search => ({
  progress: 'running',
  retry: retryOf(search) ?? undefined,
});

/** What came before the running search no longer counts. */
export const cleared = (search: Search): Search =>
  search?.progress === 'running' ? { progress: 'running' } : isUnderWay(search) ? search : null;

export const givenUp = (search: Search, hasList: boolean): Search =>
  search && !isUnderWay(search)
    ? search
    : (failedWith(retryOf(search)) ?? (hasList ? null : { progress: 'abandoned' }));
