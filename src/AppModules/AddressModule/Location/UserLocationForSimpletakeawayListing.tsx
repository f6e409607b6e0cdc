import { useEffect } from 'react';
import { useAppDispatch } from '#/K3VBaseModule/Store/hooks';
import { locateForListing } from './locateForListing';

/** Stands in the app for as long as that lists takeaways without asking for a location first. */
export default function UserLocationForSimpletakeawayListing() {
  const dispatch = useAppDispatch();
  useEffect(() => locateForListing(dispatch), [dispatch]);
  return null;
}
