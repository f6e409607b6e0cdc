/**
 * Does nothing in a browser, but still returns a function, so callers can stop as on a phone.
 */
export const onHardwareBack = (_listener: () => unknown) => () => {};

export const exitApp = () => {};
