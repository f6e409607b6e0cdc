import { selectUserID } from '#/AppModules/ProfileModule/ProfileSelectors';
import { useAppSelector } from '#/K3VBaseModule/Store/hooks';
import { ResponsiveProvider } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { AppFeedback } from './AppFeedback';

/** Begins anew with another customer: he must not read what the last one has left unsent. */
const AppFeedbackWrapper = () => (
  <ResponsiveProvider>
    <AppFeedback key={useAppSelector(selectUserID)} />
  </ResponsiveProvider>
);
export default AppFeedbackWrapper;
