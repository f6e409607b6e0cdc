/*
 * True only when the outcome is SUCCESS; a missing answer counts as not done.
 */
import { Constants } from '#/K3VBaseModule/Constants/Constants';

export const isDone = (answer: { readonly outcome?: string } | undefined): boolean =>
  answer?.outcome === Constants.SUCCESS;
