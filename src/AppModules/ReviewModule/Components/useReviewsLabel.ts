import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import type { LooseNumber } from '#/K3VBaseModule/Network/ServerModels';

/** The word that follows a number of reviews. */
export function useReviewsLabel(count: LooseNumber): string {
  const { REVIEW, REVIEWS } = useTexts();
  return Number(count) > 1 ? REVIEWS : REVIEW;
}
