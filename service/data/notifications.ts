/*
 * Supplies the notifications that a newly registered device finds already waiting. The texts are
 * kept as one list for each kind of site. A host is turned into its site by siteOf, and the kind
 * of that site picks the list; a host without a site falls back to the marketplace list.
 */
import { siteOf } from './sites.ts';

interface EarlierNotification {
  /**
   * An age, not a time: 26 is a little over a day, 190 almost eight days.
   */
  readonly hoursAgo: number;
  readonly title: string;
  readonly message: string;
}

/**
 * One object that ends all three lists, so a change here shows everywhere.
 */
const WELCOME = {
  hoursAgo: 190,
  title: 'Welcome!',
  message: 'Good food from around the corner, whenever you like.',
};

/**
 * Each list runs from the newest to the oldest: 26, 75, 190.
 */
const EARLIER = {
  marketplace: [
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
    WELCOME,
  ],
  franchise: [
    {
      hoursAgo: 26,
      title: 'A fifth off, from £20',
      message: 'Burgers, chicken and shakes: the more of you there are, the better. Hungry yet?',
    },
    {
      hoursAgo: 75,
      title: 'New near you',
      message: 'We have opened on Stirling Road in Clifton Moor. Say hello with a shake.',
    },
    WELCOME,
  ],
  customer: [
    {
      hoursAgo: 26,
      title: 'Dinner at seven?',
      message: 'Order ahead, and it comes when you want it.',
    },
    {
      hoursAgo: 75,
      title: 'How was it?',
      message: 'Tell us what you thought of your last order. We read every word.',
    },
    WELCOME,
  ],
} satisfies Record<string, readonly EarlierNotification[]>;

/** What a device finds in its inbox when it registers for the first time; the marketplace names no host. */
export const earlierNotifications = (host: string): readonly EarlierNotification[] =>
  EARLIER[siteOf(host)?.kind ?? 'marketplace'];
