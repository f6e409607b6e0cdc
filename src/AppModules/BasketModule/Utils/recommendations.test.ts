import {
  findLimitExceedOrNot,
  getRecommendationItems,
  getRecommendationItemsBasedOnBaskItems,
} from './recommendations';

it.each([
  [2, 3, [0, 2, 4]],
  [1, 1, [0]],
  [0, 3, []],
])(
  'at every %i presses and %i times in all, suggestions show at the counts %j',
  (frequency, maximum, expected) => {
    const counts = [0, 1, 2, 3, 4, 5, 6, 7, 8];
    expect(counts.filter((count) => !findLimitExceedOrNot(count, frequency, maximum))).toEqual(
      expected,
    );
  },
);

it('suggests nothing that has been added', () => {
  const items = [{ id: 1 }, { id: 2 }, { id: 3 }];
  expect(getRecommendationItems(items, { 1: 2, 2: 0 })).toEqual([{ id: 2 }, { id: 3 }]);
  expect(getRecommendationItemsBasedOnBaskItems(items, [{ id: '1' }, { id: 3 }])).toEqual([
    { id: 2 },
  ]);
});
