import type { Move } from '../move';
import { EVERYTHING } from '../move';
import { notePayment } from '../payment';
import { bankPage } from '../phone';

const ANSWERS = ['pay', 'pay', 'pay', 'decline', 'cancel', 'error'] as const;

/** The page on which somebody pays with a new card, or confirms that a saved one is his. */
export const bank = {
  'takes a new card': {
    weight: 8,
    isPossible: (world) => world.offers(/^Payment options: Change$/),
    async go(world) {
      // The card's page opens without a press on "pay".
      const before = world.payPress;
      notePayment(world, '');
      await world.tap(/^Payment options: Change$/);
      if (!(await world.tap(/^New card$/))) world.payPress = before;
      await world.wait(2000);
    },
    changes: ['tip', 'way'],
  },
  'answers his bank': {
    weight: 40,
    // The bank's own line is a good one.
    isPossible: (world) => bankPage.isOpen() && !world.screen.dialog() && !world.hasBadLine,
    async go(world, random) {
      const answer = random.pick(ANSWERS) ?? 'pay';
      // The bank’s own page says what it takes, and why it doesn't.
      if (world.payPress) world.payPress = { ...world.payPress, label: '' };
      world.judgedPress = world.payPress;
      const { onAddress, onMessage } = bankPage.page();
      const next = await bankPage.send(world.app, { answer });
      onAddress?.(next);
      // A page of bare data, whose text the app reads.
      if (answer === 'error') onMessage?.('{"error":"The bank did not answer."}', next);
      await world.wait(3000);
    },
    changes: EVERYTHING,
  },
  'turns back from his bank': {
    weight: 8,
    isPossible: (world) => bankPage.isOpen() && !world.screen.dialog(),
    async go(world) {
      await world.back();
    },
  },
} satisfies Record<string, Move>;
