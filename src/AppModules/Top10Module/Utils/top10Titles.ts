/*
 * Words the titles of a top-10 list. The new spots go by their own name, the others by a headline
 * around the name. Case differs by place: a headline is in capitals on the page but not over the
 * carousel, and the new spots the other way round.
 */
import type { Texts } from '#/K3VBaseModule/Localization/LocalizationModels';
import { makeFirstLetterUpperCase } from '#/K3VBaseModule/Utils/Formatting';
import { NEW_SPOTS } from '#/YumviaApp/TakeawayListModule/TakeawayListConstants';
import type { Top10List } from '../Top10Models';

const WHOLE_TEN = 10;

/**
 * Ten takeaways take the first wording, nine the second.
 */
function headlineOf({ name = '', store_list = [] }: Top10List, texts: Texts): string {
  const { TOP_10_HEADER_1, TOP_10_HEADER_2 } = texts;
  return texts.formatString(
    store_list.length >= WHOLE_TEN ? TOP_10_HEADER_1 : TOP_10_HEADER_2,
    name,
  );
}

/** Over the list's carousel. */
export const carouselTitle = (list: Top10List, texts: Texts): string =>
  list.slug_name === NEW_SPOTS
    ? (list.name ?? '').toUpperCase()
    : makeFirstLetterUpperCase(headlineOf(list, texts));

/** Over the list's own page. */
export function pageTitle(list: Top10List | undefined, texts: Texts): string {
  if (!list) return '';
  return list.slug_name === NEW_SPOTS ? (list.name ?? '') : headlineOf(list, texts).toUpperCase();
}
