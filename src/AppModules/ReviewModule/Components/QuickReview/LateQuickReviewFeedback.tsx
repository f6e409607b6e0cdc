import { type ComponentType, lazy, Suspense, useState } from 'react';
import { selectShowQuickReviewPopup } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { download } from '#/K3VBaseModule/Store/download';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { reportFailure } from '#/platform/services/reportFailure';

const NothingToShow = () => null;

const QuickReviewFeedback = lazy<ComponentType>(async () => {
  try {
    const { QuickReviewFeedback: Loaded } = await download(() => import('./QuickReviewFeedback'));
    return { default: Loaded };
  } catch (failure) {
    // The order can be rated in the order history too.
    reportFailure(failure);
    return { default: NothingToShow };
  }
});

/** Most starts have nothing to ask, so the popup's code comes once there is an order to rate. */
export function LateQuickReviewFeedback() {
  const isWanted = useAppSelector(selectShowQuickReviewPopup);
  const [wasWanted, setWasWanted] = useState(false);
  if (isWanted && !wasWanted) setWasWanted(true);
  if (!wasWanted) return null;
  return (
    <Suspense fallback={null}>
      <QuickReviewFeedback />
    </Suspense>
  );
}
