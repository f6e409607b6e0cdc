import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { FallbackPage } from './FallbackPage';

/** One takeaway's own site, for a takeaway that the app can't serve. */
export default function TakeawayFallbackScreen() {
  const url = useAppSelector((state) => state.appState.takeawayFallbackUrl);
  return <FallbackPage url={url} />;
}
