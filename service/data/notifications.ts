/** What a device finds in its inbox when it registers for the first time. */
export const EARLIER_NOTIFICATIONS = [
  {
    hoursAgo: 26,
    title: 'Friday is pizza day',
    message: 'Two pizzas for the price of one until 9 pm. Hungry yet?',
  },
  {
    hoursAgo: 75,
    title: 'New near you',
    message: 'Verde Taqueria has opened on Clarence Street. Say hello with a burrito.',
  },
  {
    hoursAgo: 190,
    title: 'Welcome!',
    message: 'Good food from around the corner, whenever you like.',
  },
];
