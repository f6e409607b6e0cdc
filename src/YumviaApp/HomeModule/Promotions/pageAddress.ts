import { isWeb } from '#/K3VBaseModule/Utils/Platform';
import { browserPage } from '#/platform/page/browserPage';

/** For analytics; the phone apps have none. */
export const pageAddress = () => (isWeb() ? { URL: browserPage.address() } : {});
