/*
 * Joins a page's parameters with those of the root route that holds it as a tab, once or as a hook
 * that follows navigation.
 */
import { useSyncExternalStore } from 'react';
import { navigationRef, rootRoutes } from '../NavigationService';
import { withoutTabTarget } from './getCustomPathFromState';

interface Page<Params extends object> {
  readonly key: string;
  readonly params?: Params;
}

const paramsOfHolder = (key: string) =>
  rootRoutes().find(({ state }) => state?.routes.some((tab) => tab.key === key))?.params;

/**
 * The holder's values win: `{ id: 1 }` under `{ id: 2, screen: 'X' }` gives `{ id: 2 }`.
 */
const withParamsOfHolder = <Params extends object>(
  params: Params | undefined,
  ofHolder: object | undefined,
): Params | undefined =>
  ofHolder ? ({ ...params, ...withoutTabTarget(ofHolder) } as Params) : params;

/** What a page's address says of it; for a tab, the route that holds the tabs has been told. */
export const addressParams = <Params extends object>({ key, params }: Page<Params>) =>
  withParamsOfHolder(params, paramsOfHolder(key));

const watch = (listener: () => void) => navigationRef.addListener('state', listener);

/**
 * The snapshot must be the holder's own object; merging inside it would return a new one on each
 * read and re-render endlessly.
 */
export const useAddressParams = <Params extends object>({ key, params }: Page<Params>) =>
  withParamsOfHolder(
    params,
    useSyncExternalStore(watch, () => paramsOfHolder(key)),
  );
