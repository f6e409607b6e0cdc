import type { SavedCard } from '#/AppModules/ProfileModule/ProfileModels';
import { DEMO_ID, SAVER_ID } from './people.ts';
import { savedAs, TEST_CARDS } from './testCards.ts';

/** One of each kind, the first for every day. */
const [everyday, ...others] = TEST_CARDS.map(savedAs);

/** By customer. */
export const SAVED_CARDS: readonly (readonly [customerId: number, cards: readonly SavedCard[]])[] =
  [
    [
      DEMO_ID,
      [
        { id: 7001, ...everyday, is_primary: 'YES' },
        ...others.map((card, at): SavedCard => ({ id: 7002 + at, ...card })),
      ],
    ],
    [SAVER_ID, [{ id: 7005, ...everyday, is_primary: 'YES' }]],
  ];
