import { useEffect } from 'react';
import { resetUpsellableCategoriesAction } from '#/AppModules/UpsellingModule/UpsellingActions';
import { useAppDispatch } from '#/K3VBaseModule/Store/hooks';

/** For a list whose rows hold strips of suggestions: they end with it, not with a row or a sheet. */
export function useStripReset() {
  const dispatch = useAppDispatch();
  useEffect(() => () => void dispatch(resetUpsellableCategoriesAction()), [dispatch]);
}
