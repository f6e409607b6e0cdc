/*
 * Pairs a star count with its word; only 1 is singular.
 */
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';

/** "1 star", "4 stars". */
export function useStarsLabel() {
  const { STAR, STARS } = useTexts();
  return (count: number) => `${count} ${count === 1 ? STAR : STARS}`;
}
