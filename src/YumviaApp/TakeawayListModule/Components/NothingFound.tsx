import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FailedView } from '#/K3VBaseModule/UI/CustomUI/Screen/FailedView';
import { selectFailedSearch } from '../TakeawayListSelectors';
import { retryTakeawaySearchAction } from '../TakeawaySearchActions';
import { TakeawayErrorPage } from './TakeawayErrorPage';

interface NothingFoundProps {
  readonly message?: string;
}

/** Stands in place of what the last search should have filled; one that failed can be tried again. */
export function NothingFound({ message }: NothingFoundProps) {
  const dispatch = useAppDispatch();
  const hasFailed = Boolean(useAppSelector(selectFailedSearch));
  if (!hasFailed) return <TakeawayErrorPage message={message} />;
  return <FailedView onRetry={() => dispatch(retryTakeawaySearchAction())} />;
}
