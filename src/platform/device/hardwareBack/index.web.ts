export const onHardwareBack = (_listener: () => void) => () => {};

export const exitApp = () => {};
