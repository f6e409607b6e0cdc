import type { App } from '../startApp';

/** Each of its own kind: menus of all versions, offers, questions, free gifts, other opening hours. */
export const SHORT_LIST = [
  'Night Owl Pizza',
  'Tavola',
  'Smash Yard',
  'Jade Pagoda Kitchen',
  'Ouse Bridge Pizza & Grill',
  'Ember & Dough',
  'Maharani Tandoor',
] as const;

const isListed = (takeaway: unknown) => SHORT_LIST.includes(Object(takeaway).name);

/** From now on these alone are found: a page with fifty takeaways would take half of a walk's time. */
export function shortenList({ service }: App) {
  const { fetch } = service;
  service.fetch = async (request: Request) => {
    const answer = await fetch(request);
    if (!request.url.includes('/takeaway/list') || !answer.ok) return answer;
    const list = await answer.json();
    return Response.json({ ...list, data: list.data?.filter(isListed) });
  };
}
