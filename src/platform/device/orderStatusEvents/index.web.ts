export const followOrderStatus =
  (_listener: (orderId: string | number) => void): (() => void) =>
  () => {};
