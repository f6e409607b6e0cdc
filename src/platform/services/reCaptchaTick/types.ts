import type { Ref } from 'react';

export interface ReCaptchaTickHandle {
  /** Takes the tick away. */
  reset(): void;
}

export interface ReCaptchaTickProps {
  readonly ref?: Ref<ReCaptchaTickHandle>;
  readonly siteKey: string;
  readonly theme: 'light' | 'dark';
  /** A token once it is ticked, null when that has expired or failed. */
  readonly onChange: (token: string | null) => void;
  /** The box couldn't be drawn. */
  readonly onMissing: () => void;
}
