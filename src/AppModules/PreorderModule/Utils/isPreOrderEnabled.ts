import { Constants } from '#/K3VBaseModule/Constants/Constants';

/** Takes the takeaway's `preorder` setting. */
export const isPreOrderEnabled = (setting: unknown): boolean =>
  typeof setting === 'string' && setting.toUpperCase() === Constants.ENABLED;
