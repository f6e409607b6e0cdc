import { lateWidget } from '#/K3VBaseModule/UI/lateWidget';

/** It stands below the whole menu. */
export const LateMenuSeoBlock = lateWidget(
  async () => (await import('./MenuSeoBlock')).MenuSeoBlock,
);
