import { lateWidget } from '#/K3VBaseModule/UI/lateWidget';

export const LateSeoCard = lateWidget(async () => (await import('./SeoCard')).SeoCard);
