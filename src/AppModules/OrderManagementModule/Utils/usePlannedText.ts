import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { useIsDateOnly } from '../Widgets/Timer/useIsDateOnly';
import { plannedText, type TimedOrder } from './plannedText';

/** For when an order for later is planned; empty for one for now, and for one that is there. */
export function usePlannedText(order: TimedOrder): string {
  const texts = useTexts();
  const isDateOnly = useIsDateOnly(order.store);
  // Selectors run with every poll, so tomorrow becomes today without news of the order.
  return useAppSelector(() => plannedText(order, texts, isDateOnly));
}
