/*
 * Holds the wording of the update messages and their buttons; the app's name is put in once, when
 * the module loads, with "App" where there is none.
 */
import { getAppName } from '#/K3VBaseModule/Utils/EnvironmentHosts';

export const APP_UPDATE_CONSTANTS = {
  updateType: {
    optionalUpdate: 'A new update is available',
    forceUpdateApp: `Sorry, to continue using ${getAppName() ?? 'App'} App, please update to the latest version`,
    OPTIONAL: 'Optional',
    Forced: 'Forced',
  },
  ModalButtons: { UPDATE: 'Update', OK: 'Ok', CANCEL: 'Cancel' },
} as const;
