import { withModelForTablet } from '#/K3VBaseModule/UI/CustomUI/ModalWrapper/withModelForTablet';
import Profile from './Profile/ProfileScreen';

/** The form over the basket or the checkout, in wide layouts. */
export default withModelForTablet(Profile);
