import type { ReactNode } from 'react';

export interface ReCaptchaProps {
  readonly siteKey: string;
  /** The site that the key belongs to; phones show the check as one of its pages. */
  readonly baseAddress: string;
  /** What a screen reader calls the check. */
  readonly title: string;
  /** Stands above the check on phones. */
  readonly header?: ReactNode;
  readonly onVerify: (token: string) => void;
  /** The challenge was left unanswered for too long. */
  readonly onExpire: () => void;
  readonly onError: () => void;
  readonly onClose: () => void;
  /** On phones, where the check covers whatever is behind it. */
  readonly onPressBeside: () => void;
}
