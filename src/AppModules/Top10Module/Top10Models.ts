import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';

export interface Top10List {
  readonly slug_name?: string;
  readonly name?: string;
  /** "distance" for a list that is ordered by it. */
  readonly app_filter?: string;
  readonly store_list?: readonly StoreConfiguration[];
}

export interface Top10State {
  readonly top10List: readonly Top10List[] | null;
  readonly top10ListFetching: boolean;
}
