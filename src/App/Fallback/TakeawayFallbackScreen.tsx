import { useSelector } from 'react-redux';
import type { RootState } from '../rootReducer';
import { FallbackPage } from './FallbackPage';

/** One takeaway's own site, for a takeaway that the app can't serve. */
export default function TakeawayFallbackScreen() {
  const url = useSelector((state: RootState) => state.appState.takeawayFallbackUrl);
  return <FallbackPage url={url} />;
}
