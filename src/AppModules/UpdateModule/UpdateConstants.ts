/**
 * Names the two kinds of update between which the dialog decides.
 */
export const APP_UPDATE_CONSTANTS = {
  updateType: { OPTIONAL: 'Optional', Forced: 'Forced' },
} as const;
