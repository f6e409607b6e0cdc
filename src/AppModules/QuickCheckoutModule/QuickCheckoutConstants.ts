export const USER_TYPES = { LOGGED_IN: 'LOGGED_IN', GUEST: 'GUEST' } as const;
