import type { ReCaptchaTickProps } from './types';

export type { ReCaptchaTickHandle } from './types';

/** Only the site has it: the phone apps ask nobody to tick a box. */
export const ReCaptchaTick = (_props: ReCaptchaTickProps) => null;
