import { LoadingScreen } from '#/K3VBaseModule/Navigation/LoadingScreen';
import { FailedView } from '#/K3VBaseModule/UI/CustomUI/Screen/FailedView';
import type { usePolicy } from '../usePolicy';

/** Stands in place of a text that hasn't come. */
export const MissingPolicy = ({ policy }: { readonly policy: ReturnType<typeof usePolicy> }) =>
  policy.hasFailed ? <FailedView onRetry={policy.retry} /> : <LoadingScreen />;
