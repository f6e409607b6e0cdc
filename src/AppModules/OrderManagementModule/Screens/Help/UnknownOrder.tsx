import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { FailedView } from '#/K3VBaseModule/UI/CustomUI/Screen/FailedView';
import { ViewOrderLoader } from '../../Components/Receipt/ViewOrderLoader';

interface UnknownOrderProps {
  readonly hasFailed: boolean;
  readonly load: () => void;
}

/** Stands where help is to come, until the order is known. */
export function UnknownOrder({ hasFailed, load }: UnknownOrderProps) {
  const { UNABLE_TO_RETRIEVE_INFORMATION } = useTexts();
  return hasFailed ? (
    <FailedView title={UNABLE_TO_RETRIEVE_INFORMATION} onRetry={load} />
  ) : (
    <ViewOrderLoader />
  );
}
