import type { NavigationAction } from '@react-navigation/native';

export interface Route {
  readonly name: string;
  readonly params?: { readonly [name: string]: unknown; readonly screen?: string };
  readonly state?: { readonly routes: readonly Route[] };
}

/** What the navigation was asked for: one route, or all of them for a reset. */
export type Move = NavigationAction & {
  readonly payload?: Route & { readonly routes?: readonly Route[] };
};

const nameOf = ({ name, params, state }: Route): string =>
  [name, ...(state?.routes.map(nameOf) ?? []), ...(params?.screen ? [params.screen] : [])].join(
    '/',
  );

const SIGNS: { readonly [type: string]: string } = { REPLACE: '= ', POP_TO: '< ' };

/**
 * "login" for a screen that was opened, "= home" for one in place of another, "< home" for one that
 * was gone back to, "[a b]" for a reset.
 */
export function describeMove({ type, payload }: Move): string {
  if (!payload?.name && !payload?.routes) return type;
  if (payload.routes) return `[${payload.routes.map(nameOf).join(' ')}]`;
  return `${SIGNS[type] ?? ''}${nameOf(payload)}`;
}

/** Stands in for the screens: notes where the app wants to go. */
export async function noteMoves() {
  const { navigationRef } = await import('#/K3VBaseModule/Navigation/NavigationService');
  const moves: Move[] = [];
  Object.assign(navigationRef, {
    isReady: () => true,
    canGoBack: () => moves.length > 0,
    getRootState: () => ({ routes: [] }),
    getCurrentRoute: () => ({
      key: `screen-${moves.length}`,
      ...(moves.at(-1)?.payload?.routes?.at(-1) ?? moves.at(-1)?.payload),
    }),
    goBack: () => void moves.push({ type: 'GO_BACK' }),
    dispatch: (move: Move) => void moves.push(move),
  });
  return moves;
}
