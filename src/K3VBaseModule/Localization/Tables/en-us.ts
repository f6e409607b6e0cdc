/*
 * Supplies the American English wording of the interface: cart for basket, ZIP code for postcode,
 * pickup for collection, and spellings such as favorite and canceled. Like the florist table it is
 * a Partial map without logic, so a key left out is simply undefined here and has to get its text
 * from somewhere else. Nearly every entry is a single string, but one key holds a nested group of
 * strings, which code that walks the table has to descend into. Several keys share one wording,
 * for instance POSTCODE, POST_CODE and ZIPCODE, so a change of term has to be made in each of
 * them.
 */
import type { StringTable } from '../LocalizationModels';

/**
 * A slot can also choose a word: SHOW_SHOPS has {0} for the number and {0|store|stores} for
 * singular or plural. The pattern in canReplace matches just digits between braces, so it sees {0}
 * there and ignores the word choice. It also drops repeats and sorts, so INFO_PAGE_CONTENT,
 * written {0}, {2}, {1}, {3}, compares as {0},{1},{2},{3}, and a translation may reorder slots but
 * not lose one. For MENU_RESTRICTION_MODAL it checks each inner text, and one missing or empty
 * part rejects the whole group. Keep the space that ends WE_DONT_CHARGE_ANY_COMMISSION: it
 * separates the words that follow.
 */
export const enUs: Partial<StringTable> = {
  ADDITIONAL_INSTRUCTION_LABEL_OTHER: 'Notes for the store',
  ADDITIONAL_INSTRUCTION_NOTE_GEROCERY:
    'The store will do its best, but can’t promise every request.',
  ADDITIONAL_INSTRUCTION_NOTE_OTHER: 'The store will do its best, but can’t promise every request.',
  ADDITIONAL_INSTRUCTION_TITLE_OTHER_ADD: 'Add notes for the store',
  ADDITIONAL_INSTRUCTION_TITLE_OTHER_EDIT: 'Edit notes for the store',
  ADD_DESIRED_ITEMS_TO_YOUR_BASKET_AND_PROCEED_TO_CHECKOUT:
    'Add whatever you like to your cart and go to checkout.',
  ADD_ON_DECREMENT_QUANTITY_WARNING:
    'You’ve added this item with different extras. Please remove the one you don’t want from your cart.',
  AFTER_FINDING_TAKEAWAY:
    'Yes. Once you’ve found a {0} restaurant you like, choose your dishes, select delivery or pickup and pay online. You can also pre-order for later.',
  ALLERGY_MODAL_DESCRIPTION:
    'If you or someone you’re ordering for has an allergy, please talk to the restaurant before you order.',
  ALLERGY_MODAL_DESCRIPTION1:
    'If you or someone you’re ordering for has an allergy, please call the restaurant at',
  APP_CLEAR_BASKET: 'Your cart is empty',
  APP_ENTER_POSTCODE: 'Enter ZIP code',
  APP_PHONE_NUMBER: 'Cell phone number',
  APT_SUITE_FLOOR_DOOR_NO: 'Apartment, suite, floor or door number',
  APT_UNIT_FLOOR: 'Apartment, unit or floor',
  AREA_POSTCODE: 'City or ZIP code',
  BASKET: 'Cart',
  BASKET_ITEMS_NOT_ADDED: 'Not added to your cart: {0}. Please try again.',
  BASKET_IS_OVER: 'Your cart was ordered already or has expired. Please start a new one.',
  BASKET_NONE_AVAILABALE_MESSAGE: 'None of the items in your cart are available right now',
  BASKET_REPLACED: 'Your cart from {0} was replaced',
  BASKET_SOME_UNAVAILABLE_MESSAGE: 'Some items in your cart are no longer available',
  BEST_TAKEAWAY: 'The best delivery and takeout in {0}',
  BOGOH: 'Buy one, get one half off',
  BOGOH_APPLIED_TEXT: 'Buy one, get one half off applied',
  BOGOH_CONTENT: 'Buy one, get one half off: add one more item to get it at half price.',
  BOGOH_TEXT_ON_POPUP: 'Add two and get the second half off',
  BOOKING_CONFIRMATION: 'Your table is reserved. See you soon!',
  BOOKING_CONFIRMED: 'Reservation confirmed',
  BOOKING_MAY_BE_MADE:
    'Your table may be reserved already. Please ask the restaurant before you try again.',
  BOOK_TABLE: 'Reserve a table',
  BRAND_SUB_TITLE: 'Enter your ZIP code to find the nearest {0}',
  BRAND_TA_FAQ_ANSWER_1:
    'Enter your ZIP code to find the {0} nearest to you, choose from the menu and check out. It only takes a few minutes.',
  BRAND_TA_FAQ_ANSWER_2:
    'Many {0} branches deliver. Enter your ZIP code to see which ones deliver to you, and what it costs.',
  BRAND_TA_FAQ_ANSWER_3:
    'Yes. Choose pickup when you order from {0}, and we’ll tell you when your food is ready.',
  BRAND_TA_FAQ_QUESTION_3: 'Can I pick up my order from {0}?',
  CALL_TAKEAWAY: 'Call restaurant',
  CANCELLED: 'Canceled',
  CANCELLED_TEXT: 'Canceled',
  CARRY_BAGS_LABEL: 'Bag',
  CHINESE_TEXT:
    'Noodles, dumplings and all your favorites from the best Chinese restaurants in {0}',
  CHOOSE_YOUR_PREFERRED_TAKEAWAY: 'Choose your favorite restaurant.',
  CITY: 'City',
  CLOSED_TA_BASKET_CLEARED:
    'This restaurant is closed now, so we have to empty your cart. Sorry about that!',
  COLLECTION: 'Pickup',
  COLLECTION_CLOSED_TEXT: 'Pickup is closed right now',
  COLLECTION_DISCOUNT_LABEL: 'Pickup discount',
  COLLECTION_ONLY: 'only offers pickup right now',
  COLLECTION_ONLY_TXT: 'Pickup only',
  CONSIDER_EXPLORING:
    'Look at the offers page: it lists every restaurant in {0} with a discount today, the biggest savings first.',
  CUISINES_ALL_CONTENT:
    'From curry to cake: browse every cuisine and find restaurants near you that deliver it.',
  CUISINE_TAKEAWAYS_IN: '{0} delivery and takeout in {1}',
  CUSTOM_CHECKBOX_ERROR: 'Please check at least one option',
  DAMAGED_ITEMS_TEXT:
    'We’re sorry to hear that. Please contact the restaurant, or chat with us, and have a photo of the damaged items ready.',
  DELIVERY_CHARGE: 'Delivery fee',
  DELIVERY_DELAY_LOADING_MESSAGE: 'We’re asking the restaurant for a new delivery time…',
  DELIVERY_DELAY_MESSAGE_MORE_A_MINIS:
    'This is taking longer than usual. You can also call the restaurant.',
  DELIVERY_NOT_APPLICABLE: 'Sorry, this restaurant doesn’t deliver to your address',
  DELIVERY_PIN_DESCRIPTION:
    'When your order arrives, please provide the driver with the delivery PIN.',
  DISCOVER_DELICIOUS: 'Great food for less from restaurants in {0}',
  DISCOVER_THE_FINEST: 'The restaurants that people in {0} love most',
  DI_ORDER_COLLECTED: 'Picked up',
  DI_ORDER_COLLECTED_ORDER_CANCELLED: 'Canceled',
  DONT_SEE_MAIL: 'Can’t see the email? Check your spam folder.',
  DO_YOU_WANT: 'Hungry? Order from local restaurants in {0}, for delivery or pickup',
  EDIT_ORDER_DESCRIPTION_TEXT:
    'Need to change something? Please call the restaurant right away, before your order is prepared.',
  ENABLE_LOCATION_DESCRIPTION: 'Turn on location to see the restaurants that deliver to you.',
  ENTER_MOBILE_NO: 'Enter your cell phone number',
  ENTER_POSTCODE_MANUALLY: 'Enter ZIP code manually',
  ENTER_VALID_POSTCODE: 'Please enter a valid ZIP code',
  ENTER_YOUR_POSTCODE: 'Enter your ZIP code',
  ERROR_MESSAGE_FOR_SELECTING_WRONG_ADDRESS:
    'This restaurant doesn’t deliver to that address. Please choose another one.',
  ERROR_MESSAGE_MOBILE_NUMBER: 'Please enter your cell phone number',
  FAQ_3_ANSWER: 'Check “Use my points” at checkout. You’ll see what you save before you pay.',
  FAVOURITE: 'Favorite',
  FAVOURITES: 'Favorites',
  FINALISE_THE_ORDER_AND_ENJOY_YOUR_MEAL: 'Finalize the order and enjoy your meal.',
  FISH_AND_CHIPS_TEXT: 'Golden, crispy fish and plenty of fries from the best spots in {0}',
  FLAT: 'Apartment',
  FLAT_APARTMENT: 'Apartment',
  FRONT_PAGE_TEXT: 'Something good is close by. Order for delivery or pickup, now or for later.',
  GIFTS_FAQ_ANSWER_2:
    'Choose “Buy now”, pick an amount, add a message and pay. We’ll email the card right away or on the day you choose.',
  GIFTS_FAQ_ANSWER_3: 'At every restaurant on Yumvia that takes card payments.',
  GIFTS_FAQ_ANSWER_4:
    'Add your items to the cart, tap “Add gift card” and enter the 16-digit code.',
  GIFTS_PROCESS_DESCRIPTION_3:
    'They get the card by email and choose from every restaurant on Yumvia.',
  GIFTS_PROCESS_TITLE_4: 'They dig in',
  GIFT_CARD_VACATION:
    'For birthdays, thank-yous or a night off cooking: they choose from every restaurant on Yumvia.',
  GIFT_CARD_VACATION_FOR_CUSTOMER:
    'For birthdays, thank-yous or a night off cooking: they choose their favorites from our menu.',
  GIVE_US_FEEDBACK_TEXT: 'Your rating helps others choose, and helps the restaurant get better.',
  GO_BASKET_LOCK_MSG: 'The host has closed this group order, so the cart can’t be changed.',
  GO_BASKET_LOCK_MSG_1: 'This group order is locked. Unlock the cart to add items.',
  GO_CANCEL_POPUP_CONTENT: 'Everyone’s items will be removed from the cart.',
  GO_LEAVE_GROUP_CONTENT: 'Items you’ve added stay in the group’s cart.',
  GO_PROMPT_MESSAGE:
    'You’re in a group order. If you change your cart now, you’ll leave it. Continue?',
  GO_UNLOCK_BASKET: 'The cart is open again. Everyone can add items.',
  GROCERY_SUBCONTENT: 'Everyday essentials, at your door in no time',
  GROUP_BASKET: '{0} cart',
  HELPING_LOCAL_TAKEAWAYS: 'We help local restaurants grow',
  HELP_CENTER: 'Help center',
  HOUSE_DOOR_NO: 'Street or door number',
  HOUSE_NO: 'Street number',
  HOW_CAN_I_FIND: 'How do I find the best restaurants in {0}?',
  HOW_CAN_I_FIND_BEST_CUISINE: 'How do I find {0} restaurants with offers?',
  INDIAN_TEXT: 'Rich curries, fresh naan and more from the best Indian restaurants in {0}',
  INFO_PAGE_CONTENT:
    'Craving {0} in {2}? {1} delivers to {3} and nearby. <a>Order online</a> for delivery or pickup.',
  INVALID_LINK_ERROR: 'This link doesn’t work anymore',
  INVALID_POSTCODE_ERROR_MESSAGE: 'Please enter a valid ZIP code',
  ITEM_ADDED_SUCCESSFULLY: 'Added to your cart',
  ITEM_PREP_TIME_PICKUP_PREORDER_DELAY_MESSAGE:
    'Some items take {0} to prepare. Please choose a later pickup time.',
  LA_ORDER_CANCELLED: 'Your order has been canceled',
  LA_ORDER_COLLECTED: 'You’ve picked up your order. Enjoy!',
  LA_ORDER_PLACED: 'Your order is with the restaurant',
  LA_READY_FOR_COLLECTION: 'Your order is ready for pickup',
  LA_READY_TO_COLLECT: 'Ready for pickup',
  LOCATION_CONTENT: 'Choose your city to see the restaurants that deliver to you.',
  LOCATION_HEADLINE: 'Find restaurants near you',
  LOGIN_CANCELLED: 'Sign-in canceled',
  LOGIN_TO_PAY: 'Login to order',
  LOGOUT_EMPTIES_BASKET: 'Your cart will be emptied.',
  MENU_RESTRICTION_MODAL: {
    ALREADY_REQUESTED: 'You already requested waiting for the approval from the store',
    CANCEL: 'Cancel',
    DESCRIPTION: 'Please request access to this store',
    NOT_ALLOWED:
      " You are not authorized to view this store's menu. Please request access to this store.",
    REQUEST_ACCESS: 'Request Access',
    REQUEST_SENT: 'Request Sent',
  },
  MIGRATION_LOADER_TEXT: 'Moving your points to the new program…',
  MIN_ORDER_ERROR_MSG:
    'Your order is below this restaurant’s minimum for delivery. Add a little more and you’re good to go.',
  MIN_ORDER_QTY_ALL_ITEMS_MISSING:
    'These items can’t be ordered in the same quantity anymore. Please choose something else from the menu.',
  MIN_ORDER_QTY_SOME_ITEMS_MISSING:
    'Some items can’t be ordered in the same quantity anymore. Continue without them?',
  NEIGHBORHOOD: 'Neighborhood',
  NEIGHBORHOOD_MUNICIPALITY: 'Neighborhood, municipality',
  NEW_TAKEAWAYS_IN: 'New restaurants in',
  NONE_OF_THE_ITEMS: 'None of the items in your cart are available for {0}',
  NONE_OF_THE_ITEMS_SCHEDULE: 'None of the items in your cart are available at the time you chose',
  NOW_ORDER_YOUR_FAVORITE_FOOD: '. Order your favorite food now!',
  NO_DELIVERY_SERVICE_MSG: 'We don’t deliver, but you’re welcome to pick up',
  NO_FAVOURITES: 'Tap the heart on a restaurant to save it here',
  NO_FAVOURITE_TA_TEXT: 'No favorites found',
  NO_OFFERS_FOUND: 'No offers here right now. Check back soon!',
  NO_OF_PEOPLE_MORE_THAN: 'The largest party you can reserve for is',
  OFFERS_CONTENT:
    'Hungry for a bargain? See every restaurant in {0} with an offer today, choose your favorite and save on delivery or pickup.',
  OFFERS_FAQ_ANSWER_1: 'Copy the code, fill your cart and enter the code at checkout.',
  OFFERS_FAQ_ANSWER_2:
    'You can use one code for each order. Discounts from the restaurant itself are taken off anyway.',
  OFFERS_HEADLINE: 'Delivery and takeout deals in {0}, {1}',
  OFFERS_HEADLINE_WITHOUT_POSTCODE: 'Delivery and takeout deals in {0}',
  ON_BOTH_DELIVERY_AND_PICKUP_ORDERS: 'On delivery and pickup orders',
  ON_PICKUP_ORDERS_ONLY: 'On pickup orders only',
  ORDER_CANCELLED_BY_TAKEAWAY: 'Order canceled',
  ORDER_CANCEL_INFO_MSG: 'To cancel your order, please call the restaurant at',
  ORDER_CANCEL_INFO_MSG2:
    'as soon as you can. Once your food is being prepared, the restaurant may not be able to cancel.',
  ORDER_CANCEL_SUCCESS_MSG: 'Your order has been canceled',
  ORDER_COLLECTED: 'Picked up',
  ORDER_NOT_ACCEPTED: 'The restaurant hasn’t accepted your order yet.',
  ORDER_NOT_COLLECTED: 'I couldn’t pick up my order',
  ORDER_NOT_DELIVERED_TEXT:
    'We’re sorry about that. Please call the restaurant or chat with us, and we’ll find out where your order is.',
  ORDER_NOT_DELIVERED_TEXT_COLLECTION:
    'We’re sorry about that. Please call the restaurant or chat with us, and we’ll find out what happened.',
  ORDER_NOW_PAGE_CONTENT:
    'Order {2} food from {0} in {1}. Choose delivery or pickup, pay online and enjoy.',
  ORDER_NOW_PAGE_CONTENT_AUS_AND_NZ:
    'Order {2} food from {0} in {1}. Choose delivery or pickup, pay online and enjoy.',
  ORDER_NOW_PAGE_CONTENT_FRANCHISE:
    'Order {2} food from {0} in {1}, your local {3}. Choose delivery or pickup, pay online and enjoy.',
  ORDER_NOW_PAGE_CONTENT_NATIVE:
    'Welcome to {0} in {1}. Order your favorite {2} dishes straight from us, for delivery or pickup.',
  ORDER_NOW_PAGE_CONTENT_USA_IRE:
    'Order {2} food from {0} in {1}. Choose delivery or pickup, pay online and enjoy.',
  ORDER_NOW_PAGE_HEADLINE_UK: 'Order food online',
  ORDER_STATUS_RECEIVING: 'We’ve sent your order to the restaurant.',
  ORDER_STATUS_RECEIVING_GROCERY: 'We’ve sent your order to the store.',
  ORDER_TIME_NOW: 'Your cart is now set for: {0}.',
  ORDER_TYPE_NOT_AVAILABLE: 'This restaurant doesn’t offer {0} right now',
  ORDER_UNAVAILABLE: 'This order isn’t available anymore',
  PARTNER_ACCOUNTS_INFO:
    'Some restaurants want you to have an account with them too. Link it here once, and you can order there.',
  PICKUP_AT: 'Pick up from',
  PICKUP_NOW: 'Pick up now',
  POSTCODE: 'ZIP code',
  POST_CODE: 'ZIP code',
  READY_FOR_COLLECTION_IN: 'Ready for pickup in',
  REFUND_DELAYS_PROCESS_TEXT_WALLET:
    'Your refund is on its way from your {0} wallet to your card. This usually takes 3 to 5 business days.',
  REFUND_DELAYS_TEXT:
    'Refunds to your card usually take 3 to 5 business days. If it takes longer, chat with us and we’ll look into it.',
  REFUND_TO_CARD_TEXT: 'will be on your card in 3 to 5 business days.',
  REQUEST_STORE_NOT_FOUND: 'We couldn’t find this restaurant',
  SEARCHING_POSTCODE_FROM_LAT_LNG: 'Finding your ZIP code…',
  SEARCH_FOR_TAKEAWAY: 'Search for a restaurant',
  SELECTED_CUISINES_CONTENT: 'Craving {0}? Choose your city to see who delivers it.',
  SELECTED_CUISINES_HEADLINE: '{0} restaurants near you',
  SELECTED_CUISINES_NOT_AVAILABLE:
    'No restaurant here offers the cuisines you chose, so we’re showing you all of them.',
  SELECT_VALID_DELIVERY_ADDRESS: 'Please choose an address that this restaurant delivers to',
  SHARE_TEMPLATE_DISCOUNT_PICKUP: '{0} has {1}% off pickup orders!',
  SHOW_SHOPS: 'Show {0} {0|store|stores}',
  SHOW_TAKEAWAYS: 'Show {0} {0|restaurant|restaurants}',
  SLOT_UNAVAILABLE: 'That time isn’t available anymore. Please choose another.',
  SOME_OF_THE_ITEMS: 'Some of the items in your cart aren’t available for {0}',
  SOME_OF_THE_ITEMS_SCHEDULE:
    'Some of the items in your cart aren’t available at the time you chose',
  SORRY_NO_STORE_FOUND: 'Sorry, we couldn’t find any stores',
  SORRY_NO_TAKEAWAY_FOUND: 'Sorry, we couldn’t find any restaurants',
  STORE_DELIST_MESSAGE: 'This restaurant isn’t taking online orders at the moment',
  SUBMIT_BOOKING: 'Reserve table',
  SUBSCRIBE_ALL_STORE_MSG: 'You’ll get offers from all <storename> restaurants again',
  TABLE_BOOKING: 'Reserve a table',
  TABLE_BOOKING_CLOSED_MESSAGE: 'We aren’t taking table reservations at the moment',
  TAKEAWAYS_IN: 'Delivery and takeout in {0}',
  TAKEAWAY_BLOCKED_MESSAGE: 'This restaurant can’t take orders at the moment',
  TAKEAWAY_CLOSED_MESSAGE: 'This restaurant is closed right now',
  TAKEAWAY_CLOSED_NOW: 'The restaurant is closed right now',
  TAKEAWAY_DETAILS: 'Restaurant details',
  TAKEAWAY_NAME: 'Restaurant',
  TARNBY_FAVOURITES_HEADLINE: 'Your favorites on Tarnby',
  TARNBY_FROM_LOCAL_RESTAURANT_CONTENT: 'Choose your city to see the local restaurants on Tarnby.',
  TARNBY_HAS_IT_ALL_CONTENT: 'Craving {0}? Tarnby has it all. Choose your city to get started.',
  TA_CONTACT_HELP: 'Please call the restaurant. They’ll know more.',
  TA_HELP_ON_TIME_COLLECTION: 'Your order is ready for pickup.',
  TA_LISTING_PAGE_CONTENT:
    'Order from restaurants that deliver to {1} in {0}. Compare menus, ratings and offers, and pay online.',
  TA_LISTING_PAGE_HEADLINE: 'Delivery and takeout in {0}, {1}',
  TA_LIST_CUISINE_LOCATION_HEADLINE: '{0} delivery and takeout in {1}',
  TA_LIST_LOCATION_CITY_CONTENT:
    'Order from the best restaurants in {0}. Compare menus, ratings and offers, and pay online.',
  TA_LIST_LOCATION_CITY_HEADLINE: 'Delivery and takeout in {0}',
  TA_NOT_ACCEPTS_ORDERS: 'The restaurant hasn’t accepted my order',
  TA_NOT_ACCEPTS_ORDERS_CANCEL_REASON: 'The restaurant didn’t accept the order',
  TIP_INFO_YV_COLLECTION:
    'Your whole tip goes to the restaurant’s team. Yumvia doesn’t keep any of it.',
  TOP_RATED_TAKEAWAYS_IN: 'Top-rated restaurants in',
  TOP_RATED_TA_IN: 'Top-rated {0} restaurants in',
  TO_DISCOVER_TAKEAWAY:
    'Enter your ZIP code and filter by cuisine to see every {0} restaurant that delivers to you, with ratings from other customers.',
  TO_FIND_TA_WITH_OFFERS:
    'Enter your ZIP code, choose {0} and turn on the offers filter to see who has a discount today.',
  TRANSACTION_CANCELLED: 'Payment canceled',
  TURN_ON_DEVICE_LOCATION_DESCRIPTION: 'We use it to show you the restaurants that deliver to you.',
  T_AND_C_TEXT: 'Terms apply',
  UNABLE_REACH_TA_TEXT: 'I can’t reach the restaurant',
  UNKNOWN_POSTCODE: 'We couldn’t find this ZIP code. Is it right?',
  UNSUBSCRIBE_ALL_MSG: 'You won’t get offers from <storename> restaurants anymore',
  UNSUBSCRIBE_DESCRIPTION_TEXT:
    'Sorry to see you go! Enter your email address or phone number, and you won’t get offers from {0} anymore.',
  UPDATE_PHONE_NUMBER_CONTENT: 'Please add your phone number so that the restaurant can reach you',
  VAT_LABEL: 'Tax',
  WE_DONT_CHARGE_ANY_COMMISSION: 'We don’t charge restaurants any commission, so you get ',
  WHATS_YOUR_CITY_ZIP: 'City or ZIP code',
  WHICH_TAKEAWAY_NEAR_ME: 'Which {0} restaurants are near me?',
  YES_YUMVIA:
    'Yes. Many restaurants in {0} stay open late. Those that are open come first in the list.',
  YES_YUMVIA_OFFERS: 'Yes! Order from lots of local restaurants in {0}, for delivery or pickup.',
  YOUR_BASKET: 'Your cart',
  YOUR_FAVOURITES: 'Your favorites',
  YOUR_ORDER_CANCELLED: 'This order has been canceled',
  YOUR_ORDER_HAS_BEEN_CANCELLED: 'Your order has been canceled',
  YOU_CAN_ORDER_THROUGH:
    'Enter your ZIP code, pick a {0} restaurant, fill your cart and pay. You can order on our website or in the app.',
  YOU_CAN_REACH_TEXT: 'Call them at',
  YUMVIA_HAS:
    'Pizza, curry, burgers, noodles and lots more. See every cuisine in {0} in the filter of the restaurant list.',
  YUMVIA_IS_AVAILABLE_IN:
    'Yes. Enter your ZIP code, and we’ll show you the {0} restaurants that deliver to you.',
  YUMVIA_OFFERS: 'On the offers page. It shows every restaurant in {0} that has a discount today.',
  ZIPCODE: 'ZIP code',
};
