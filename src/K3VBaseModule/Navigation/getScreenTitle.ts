import type { Texts } from '#/K3VBaseModule/Localization/LocalizationModels';
import { SCREEN_OPTIONS } from './RouteTable';

type Title = { readonly title_key?: keyof Texts; readonly screen_title?: string };

const titles = new Map<string, Title>(
  Object.values(SCREEN_OPTIONS).map(({ route_name, ...title }) => [route_name, title]),
);

/** A route's title from the route table, in the language of the texts; empty when it has none. */
export function getScreenTitle(routeName: string, texts: Texts): string {
  const { title_key, screen_title = '' } = titles.get(routeName) ?? {};
  const text = title_key && texts[title_key];
  return typeof text === 'string' ? text : screen_title;
}
