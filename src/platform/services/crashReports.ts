import { record } from './recorder';

const SERVICE = 'crash reports';

/** The crash service's SDK is attached here. */
export const crashReports = {
  setUserId: (id: string) => record(SERVICE, 'setUserId', id),
  setAttributes: (attributes: Readonly<Record<string, string>>) =>
    record(SERVICE, 'setAttributes', attributes),
  /** Reports a failure that the app survived. */
  recordError: (message: string, label: string) => record(SERVICE, 'recordError', message, label),
};
