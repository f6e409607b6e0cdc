import { AUTH_TYPE } from '#/AppModules/AuthModule/AuthActions';
import { EXPIRE_PERSISTED_CONFIG } from '#/AppModules/DineInModule/DineInConstants';
import { APP_ACTION_TYPE } from '#/K3VBaseModule/AppState/AppActions';
import { isDataExpired } from '#/K3VBaseModule/Utils/Formatting';

type Slices = Readonly<Record<string, unknown>>;

/** The user's own slices: signing out leaves nothing of them behind. */
export const CLEARED_ON_SIGN_OUT: readonly string[] = [
  'authState',
  'profileState',
  'savedCardsState',
  'basketState',
  'walletState',
  'orderManagementState',
  'totalSavingsState',
  'yumviaHomeState',
  'giftCardstate',
  'verifiedUserState',
  'waitingBasketState',
];

export interface Clearing {
  readonly slices: readonly string[];
  /** What a cleared slice becomes; nothing lets its reducer start afresh. */
  readonly as: undefined | Readonly<Record<string, never>>;
}

function expired(state: Slices, type: string): readonly string[] {
  const rule = EXPIRE_PERSISTED_CONFIG[type];
  if (!rule) return [];
  const { loadedAt } = (state[rule.key] ?? {}) as { loadedAt?: string | null };
  const isOver = !loadedAt || isDataExpired(loadedAt, rule.duration, rule.type);
  return isOver ? rule.expireStates.filter((name) => name in state) : [];
}

/** Which slices an action clears before any reducer sees it; at most one rule applies. */
export function clearedBy(state: Slices, type: string): Clearing {
  if (type === AUTH_TYPE.SET_LOGOUT_ACTION) return { slices: CLEARED_ON_SIGN_OUT, as: undefined };
  if (type === APP_ACTION_TYPE.APP_RESET_ACTION) {
    const slices = Object.keys(state).filter((name) => name !== 'envConfigState');
    return { slices, as: undefined };
  }
  return { slices: expired(state, type), as: {} };
}
