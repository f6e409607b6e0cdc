import { useEffect, useState } from 'react';
import { handleReplace } from '#/K3VBaseModule/Navigation/NavigationService';
import { SCREEN_OPTIONS } from '#/K3VBaseModule/Navigation/RouteTable';
import { selectCountryId } from '#/K3VBaseModule/Selectors/CountrySelectors';
import { useAppDispatch, useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { isUKApp } from '#/K3VBaseModule/Utils/CountryFields';
import { getBrandDetailsAction, resetBrandDetailsAction } from '../../BrandActions';
import { selectBrandDetails, selectBrandDetailsFetching } from '../../BrandSelectors';

/** Loads the brand that the page's address names, and tells what there is of it. */
export function useBrandPage(slug: string) {
  const dispatch = useAppDispatch();
  const details = useAppSelector(selectBrandDetails);
  const isFetching = useAppSelector(selectBrandDetailsFetching);
  // Until the load has begun, the state may still hold the brand before.
  const [begun, setBegun] = useState('');

  useEffect(() => {
    if (!slug) return;
    dispatch(resetBrandDetailsAction());
    dispatch(getBrandDetailsAction(slug));
    setBegun(slug);
  }, [slug, dispatch]);

  const isOwn = begun === slug;
  return {
    details: slug && isOwn ? details : null,
    isLoading: Boolean(slug) && (!isOwn || (isFetching && !details)),
  };
}

/** Brands have a page in the UK only. */
export function useOnlyInUK() {
  const isUK = isUKApp(useAppSelector(selectCountryId));
  useEffect(() => {
    if (!isUK) handleReplace(SCREEN_OPTIONS.NOT_FOUND_404.route_name);
  }, [isUK]);
}
