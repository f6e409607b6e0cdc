import { useState } from 'react';
import { selectShowQuickReviewPopup } from '#/K3VBaseModule/Selectors/AppConfiguratorSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { lateWidget } from '#/K3VBaseModule/UI/lateWidget';

// Without it the order can still be rated in the order history.
const QuickReviewFeedback = lateWidget(
  async () => (await import('./QuickReviewFeedback')).QuickReviewFeedback,
);

/** Most starts have nothing to ask, so the popup's code comes once there is an order to rate. */
export function LateQuickReviewFeedback() {
  const isWanted = useAppSelector(selectShowQuickReviewPopup);
  const [wasWanted, setWasWanted] = useState(false);
  if (isWanted && !wasWanted) setWasWanted(true);
  return wasWanted ? <QuickReviewFeedback /> : null;
}
