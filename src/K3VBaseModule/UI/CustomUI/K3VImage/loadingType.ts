export const LOADING_TYPE = { LAZY: 'lazy' } as const;
