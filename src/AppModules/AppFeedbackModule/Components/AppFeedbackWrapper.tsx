import { ResponsiveProvider } from '#/K3VBaseModule/UI/Theme/ResponsiveContext';
import { AppFeedback } from './AppFeedback';

const AppFeedbackWrapper = () => (
  <ResponsiveProvider>
    <AppFeedback />
  </ResponsiveProvider>
);
export default AppFeedbackWrapper;
