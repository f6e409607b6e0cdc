/** The phone's own system draws them. */
export const DeliveredNotifications = () => null;
