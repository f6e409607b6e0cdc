/*
 * Holds the Australian wording for texts where British English would sound foreign: cart for
 * basket, pickup for collection, suburb for town or city, unit for flat, GST for VAT. It is laid
 * over the British table, so a key left out here shows the British text. The keys keep their
 * British names, so BASKET holds Cart. The table test searches the combined result for basket and
 * collect, also inside longer words, so a new British text with either of them needs an entry
 * here.
 */
import type { StringTable } from '../LocalizationModels';

/**
 * Partial lets keys be left out, but a key that the British table lacks doesn't compile. Each text
 * must use the same numbered values and opening tags as its British counterpart, in any order:
 * with pizza, Roma, Perth and Subiaco as values 0 to 3, INFO_PAGE_CONTENT begins: Fancy pizza in
 * Perth? Roma delivers to Subiaco and nearby. A group added here would replace the whole British
 * group, so it needs all its members. ORDER_NOW_PAGE_CONTENT and its AUS_AND_NZ and USA_IRE forms
 * hold the same sentence, so a change of wording concerns all three.
 */
export const enAu: Partial<StringTable> = {
  ADD_DESIRED_ITEMS_TO_YOUR_BASKET_AND_PROCEED_TO_CHECKOUT:
    'Add what you fancy to your cart and go to checkout.',
  ADD_ON_DECREMENT_QUANTITY_WARNING:
    'You’ve added this item with different extras. Please remove the one you don’t want from your cart.',
  AFTER_FINDING_TAKEAWAY:
    'Yes. Once you’ve found a {0} takeaway you like, choose your dishes, select delivery or pickup and pay online. You can also pre-order for later.',
  APP_CLEAR_BASKET: 'Your cart is empty',
  APT_SUITE_FLOOR_DOOR_NO: 'Unit, suite, floor or door number',
  APT_UNIT_FLOOR: 'Unit or floor',
  BASKET: 'Cart',
  BASKET_ITEMS_NOT_ADDED: 'Not added to your cart: {0}. Please try again.',
  BASKET_IS_OVER: 'Your cart was ordered already or has expired. Please start a new one.',
  BASKET_NONE_AVAILABALE_MESSAGE: 'None of the items in your cart are available right now',
  BASKET_REPLACED: 'Your cart from {0} was replaced',
  BASKET_SOME_UNAVAILABLE_MESSAGE: 'Some items in your cart are no longer available',
  BRAND_TA_FAQ_ANSWER_3:
    'Yes. Choose pickup when you order from {0}, and we’ll tell you when your food is ready.',
  BRAND_TA_FAQ_QUESTION_3: 'Can I pick up my order from {0}?',
  CARRY_BAGS_LABEL: 'Bag',
  CITY: 'Suburb',
  CLOSED_TA_BASKET_CLEARED:
    'This takeaway is closed now, so we have to empty your cart. Sorry about that!',
  COLLECTION: 'Pickup',
  COLLECTION_CLOSED_TEXT: 'Pickup is closed right now',
  COLLECTION_DISCOUNT_LABEL: 'Pickup discount',
  COLLECTION_ONLY: 'only offers pickup right now',
  COLLECTION_ONLY_TXT: 'Pickup only',
  DI_ORDER_COLLECTED: 'Picked up',
  DO_YOU_WANT: 'Hungry? Order from local takeaways in {0}, for delivery or pickup',
  FISH_AND_CHIPS_TEXT: 'Golden batter and proper chips from the best fish and chip shops in {0}',
  FLAT: 'Unit',
  FLAT_APARTMENT: 'Unit or apartment',
  FRONT_PAGE_TEXT: 'Something good is close by. Order for delivery or pickup, now or for later.',
  GIFTS_FAQ_ANSWER_4:
    'Add your items to the cart, tap “Add gift card” and enter the 16-digit code.',
  GO_BASKET_LOCK_MSG: 'The host has closed this group order, so the cart can’t be changed.',
  GO_BASKET_LOCK_MSG_1: 'This group order is locked. Unlock the cart to add items.',
  GO_CANCEL_POPUP_CONTENT: 'Everyone’s items will be removed from the cart.',
  GO_LEAVE_GROUP_CONTENT: 'Items you’ve added stay in the group’s cart.',
  GO_PROMPT_MESSAGE:
    'You’re in a group order. If you change your cart now, you’ll leave it. Continue?',
  GO_UNLOCK_BASKET: 'The cart is open again. Everyone can add items.',
  GROUP_BASKET: '{0} cart',
  INFO_PAGE_CONTENT:
    'Fancy {0} in {2}? {1} delivers to {3} and nearby. <a>Order online</a> for delivery or pickup.',
  ITEM_ADDED_SUCCESSFULLY: 'Added to your cart',
  ITEM_PREP_TIME_PICKUP_PREORDER_DELAY_MESSAGE:
    'Some items take {0} to prepare. Please choose a later pickup time.',
  LA_ORDER_COLLECTED: 'You’ve picked up your order. Enjoy!',
  LA_READY_FOR_COLLECTION: 'Your order is ready for pickup',
  LA_READY_TO_COLLECT: 'Ready for pickup',
  LOCATION_CONTENT: 'Choose your suburb to see the takeaways that deliver to you.',
  LOGOUT_EMPTIES_BASKET: 'Your cart will be emptied.',
  NONE_OF_THE_ITEMS: 'None of the items in your cart are available for {0}',
  NONE_OF_THE_ITEMS_SCHEDULE: 'None of the items in your cart are available at the time you chose',
  NO_DELIVERY_SERVICE_MSG: 'We don’t deliver, but you’re welcome to pick up',
  OFFERS_CONTENT:
    'Hungry for a bargain? See every takeaway in {0} with an offer today, choose your favourite and save on delivery or pickup.',
  OFFERS_FAQ_ANSWER_1: 'Copy the code, fill your cart and enter the code at checkout.',
  ON_BOTH_DELIVERY_AND_PICKUP_ORDERS: 'On delivery and pickup orders',
  ON_PICKUP_ORDERS_ONLY: 'On pickup orders only',
  ORDER_COLLECTED: 'Picked up',
  ORDER_NOT_COLLECTED: 'I couldn’t pick up my order',
  ORDER_NOW_PAGE_CONTENT:
    'Order {2} food from {0} in {1}. Choose delivery or pickup, pay online and enjoy.',
  ORDER_NOW_PAGE_CONTENT_AUS_AND_NZ:
    'Order {2} food from {0} in {1}. Choose delivery or pickup, pay online and enjoy.',
  ORDER_NOW_PAGE_CONTENT_FRANCHISE:
    'Order {2} food from {0} in {1}, your local {3}. Choose delivery or pickup, pay online and enjoy.',
  ORDER_NOW_PAGE_CONTENT_NATIVE:
    'Welcome to {0} in {1}. Order your favourite {2} dishes straight from us, for delivery or pickup.',
  ORDER_NOW_PAGE_CONTENT_USA_IRE:
    'Order {2} food from {0} in {1}. Choose delivery or pickup, pay online and enjoy.',
  ORDER_TIME_NOW: 'Your cart is now set for: {0}.',
  PICKUP_AT: 'Pick up from',
  PICKUP_NOW: 'Pick up now',
  READY_FOR_COLLECTION_IN: 'Ready for pickup in',
  REFUND_DELAYS_PROCESS_TEXT_WALLET:
    'Your refund is on its way from your {0} wallet to your card. This usually takes 3 to 5 business days.',
  REFUND_DELAYS_TEXT:
    'Refunds to your card usually take 3 to 5 business days. If it takes longer, chat with us and we’ll look into it.',
  REFUND_TO_CARD_TEXT: 'will be on your card in 3 to 5 business days.',
  SELECTED_CUISINES_CONTENT: 'Fancy {0}? Choose your suburb to see who delivers it.',
  SHARE_TEMPLATE_DISCOUNT_PICKUP: '{0} has {1}% off pickup orders!',
  SMS: 'SMS',
  SOME_OF_THE_ITEMS: 'Some of the items in your cart aren’t available for {0}',
  SOME_OF_THE_ITEMS_SCHEDULE:
    'Some of the items in your cart aren’t available at the time you chose',
  TARNBY_FROM_LOCAL_RESTAURANT_CONTENT:
    'Choose your suburb to see the local restaurants on Tarnby.',
  TARNBY_HAS_IT_ALL_CONTENT: 'Fancy {0}? Tarnby has it all. Choose your suburb to get started.',
  TA_HELP_ON_TIME_COLLECTION: 'Your order is ready for pickup.',
  VAT_LABEL: 'GST',
  WHATS_YOUR_CITY_ZIP: 'Suburb or postcode',
  YES_YUMVIA_OFFERS: 'Yes! Order from lots of local takeaways in {0}, for delivery or pickup.',
  YOUR_BASKET: 'Your cart',
  YOU_CAN_ORDER_THROUGH:
    'Enter your postcode, pick a {0} takeaway, fill your cart and pay. You can order on our website or in the app.',
};
