import { LOGIN_TYPE } from '../AuthConstants';

const { GOOGLE, FACEBOOK, APPLE, MICROSOFT } = LOGIN_TYPE;
const WITH_A_PAGE: readonly unknown[] = [GOOGLE, FACEBOOK, APPLE, MICROSOFT];

/** Whether the site sends people to the provider's own page for it. */
export const isSocialLogin = (loginType: string | null | undefined): boolean =>
  WITH_A_PAGE.includes(loginType);
