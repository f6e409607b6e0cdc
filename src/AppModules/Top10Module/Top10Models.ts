import type { ListAnswer, LooseNumber } from '#/K3VBaseModule/Network/ServerModels';
import type {
  ListDetails,
  TakeawayListItem,
} from '#/YumviaApp/TakeawayListModule/TakeawayListModels';

export interface Top10List {
  readonly slug_name?: string;
  readonly name?: string;
  /** "distance" for a list that is ordered by it. */
  readonly app_filter?: string;
  readonly store_list?: readonly TakeawayListItem[];
}

/** A list as the service sends it: with the ids of its takeaways. */
export interface TopPicks extends Omit<Top10List, 'store_list'> {
  readonly store_list?: readonly LooseNumber[];
}

export interface TopPicksAnswer extends ListAnswer<TopPicks> {
  readonly value?: ListDetails;
}

export interface Top10State {
  readonly top10List: readonly Top10List[] | null;
  readonly top10ListFetching: boolean;
}
