/*
 * Checks the tracker's rows from a raw status code to the finished row, running
 * `getOrderStatusEnum` and `getDisplayProps` together as a caller would. The first test folds each
 * list of rows into one line of text, so a row that is lacking, extra or out of order fails as
 * well. The second compares pictures by identity.
 */
import { ORDER_STATUS_ICON_ANIMATION_JSON_BLACK as ICONS } from '../OrderStatusAnimations';
import { getDisplayProps, getOrderStatusEnum } from './stageRows';

/** "placed ✓, preparing …": done, under way, or only its name where it lies ahead. */
const told = (status: unknown, orderType: string, isShop = false) =>
  getDisplayProps(getOrderStatusEnum(status), orderType, isShop)
    .map(({ statusText, isCompleted, textColor }) => {
      // Completion is asked first because the delivered row of a delivered order is both completed
      // and green.
      const mark = isCompleted ? ' ✓' : textColor === 'green' ? ' …' : '';
      return `${statusText}${mark}`;
    })
    .join(', ');

// Halves matter here: '2.5' still counts as preparing, while '3.5' already completes all four
// rows.
it.each([
  ['0', 'delivery', false, 'Placed …, Preparing, Delivered'],
  ['2.5', 'delivery', false, 'Placed ✓, Preparing …, Delivered'],
  ['3', 'delivery', false, 'Placed ✓, Preparing ✓, On the way …, Delivered'],
  ['3.5', 'delivery', true, 'Placed ✓, Packing ✓, On the way ✓, Delivered ✓'],
  ['3', 'collection', false, 'Placed ✓, Preparing ✓, Ready …'],
  ['4', 'collection', true, 'Placed ✓, Packing ✓, Ready ✓'],
  // The card is still being charged; cancelled; a number where a text is meant.
  [11, 'delivery', false, 'Placed, Preparing, Delivered'],
  ['4.1', 'delivery', false, 'Placed, Preparing, Delivered'],
  [3, 'collection', false, 'Placed, Preparing, Ready'],
] as const)('status %p by %s, from a shop: %p', (status, orderType, isShop, expected) => {
  expect(told(status, orderType, isShop)).toBe(expected);
});

it('draws what is packed as a parcel, and what is done for the theme', () => {
  // Index 1 is the cooking row in each list, for delivery and collection alike.
  const cookingIcon = (status: string, orderType: string, isShop: boolean, isPacked = false) =>
    getDisplayProps(getOrderStatusEnum(status), orderType, isShop, isPacked)[1]?.statusIcon;
  const parcel = ICONS.GROCERY_DELIVERY_COOKING_GREEN.COOKING;
  expect(cookingIcon('2', 'delivery', true)).toBe(parcel);
  expect(cookingIcon('2', 'delivery', false, true)).toBe(parcel);
  // Collections have one set of pictures, whatever the shop flag says.
  expect(cookingIcon('2', 'collection', true)).not.toBe(parcel);
  // `isPacked` alone changes the picture only while the order is being prepared.
  expect(cookingIcon('1', 'delivery', false, true)).toBe(ICONS.DELIVERY_TYPE_WITH_STAGE_1.COOKING);

  // This 3 is a stage passed straight in, not a status code, which would have to be a text.
  const [first] = getDisplayProps(3, 'delivery', false, false, { isDark: true });
  expect(first?.statusIcon).toBe(ICONS.DELIVERY_TYPE_WITH_STAGE_3.PLACED.dark);
});
