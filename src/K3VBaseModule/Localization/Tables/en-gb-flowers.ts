/*
 * Rewords the British English interface for shops that sell flowers: restaurants become florists,
 * the menu becomes the shop, and cooking becomes arranging. It is plain data with no logic, a flat
 * map from text keys to display strings. Because the type is Partial, it holds just the keys whose
 * wording differs for flowers, and reading an omitted key from this object alone gives undefined.
 * The keys keep their food wording, since they are shared identifiers and not text that a customer
 * sees. Numbered slots such as {0} stand for values filled in when a text is shown, so they matter
 * as much as the words.
 */
import type { StringTable } from '../LocalizationModels';

/**
 * Slots go by number, not by position: ORDER_NOW_PAGE_CONTENT_FRANCHISE uses {2} before {0}, so
 * the values A, B, C, D read “Order C from A in B, your local D”. Words may move around a slot,
 * but its number must stay. Keep <storename> as it is too, as it marks a place for a name. Some
 * entries are pieces of a sentence: ORDER_CANCEL_INFO_MSG ends in “on” and ORDER_CANCEL_INFO_MSG2
 * starts in lower case, so a full stop or capital there would break the joined text.
 * NOW_ORDER_YOUR_FAVORITE_FOOD starts with a full stop because it follows other words.
 */
export const enGbFlowers: Partial<StringTable> = {
  ADDITIONAL_INSTRUCTION_FOOD: 'Notes for the florist',
  ADDITIONAL_INSTRUCTION_LABEL_OTHER: 'Notes for the florist',
  ADDITIONAL_INSTRUCTION_NOTE_OTHER:
    'The florist will do their best, but can’t promise every request.',
  ADDITIONAL_INSTRUCTION_PLACEHOLDER_OTHER: 'For example: a message for the card',
  ADDITIONAL_INSTRUCTION_TITLE_OTHER_ADD: 'Add notes for the florist',
  ADDITIONAL_INSTRUCTION_TITLE_OTHER_EDIT: 'Edit notes for the florist',
  ALLERGY_MODAL_DESCRIPTION:
    'If you or someone you’re ordering for has an allergy, please speak to the florist before you order.',
  ALLERGY_MODAL_DESCRIPTION1:
    'If you or someone you’re ordering for has an allergy, please call the florist on',
  ALL_ITEMS_MISSING:
    'None of these items are available right now. Please choose something else from the shop.',
  BACK_TO_MENU: 'Back to the shop',
  CALL_TAKEAWAY: 'Call florist',
  CHOOSE_YOUR_PREFERRED_TAKEAWAY: 'Choose your favourite florist.',
  CLOSED_TA_BASKET_CLEARED:
    'This florist is closed now, so we have to empty your basket. Sorry about that!',
  COLLECTION_ORDER_PLACED:
    'We’ve sent your order to the florist. You can see here when it’s ready to collect.',
  COOKING: 'Arranging',
  CUISINE_TAKEAWAYS_IN: '{0} Florists in {1}',
  DAMAGED_ITEMS_TEXT:
    'We’re sorry to hear that. Please contact the florist, or chat with us, and have a photo of the damaged items ready.',
  DELIVERY_DELAY_LOADING_MESSAGE: 'We’re asking the florist for a new delivery time…',
  DELIVERY_DELAY_MESSAGE_MORE_A_MINIS:
    'This is taking longer than usual. You can also call the florist.',
  DELIVERY_NOT_APPLICABLE: 'Sorry, this florist doesn’t deliver to your address',
  DELIVERY_ORDER_PLACED:
    'We’ve sent your order to the florist. You can follow it here, right to your door.',
  DESCRIPTION_WISH: 'Thank you for making someone’s day',
  DI_PREPARING_YOUR_ORDER: 'Arranging',
  EDIT_ORDER_DESCRIPTION_TEXT:
    'Need to change something? Please call the florist straight away, before your order is prepared.',
  EMPTY_MENU: 'No flowers found. Try another word.',
  ENABLE_LOCATION_DESCRIPTION: 'Turn on location to see the florists that deliver to you.',
  ERROR_MESSAGE_FOR_SELECTING_WRONG_ADDRESS:
    'This florist doesn’t deliver to that address. Please choose another one.',
  FINALISE_THE_ORDER_AND_ENJOY_YOUR_MEAL: 'Finalise the order and enjoy your flowers.',
  GIVE_US_FEEDBACK_TEXT: 'Your rating helps others choose, and helps the florist get better.',
  GO_CONTINUE: 'Go to the shop',
  HELLO_FOODIE: 'Hello, flower lover!',
  HOW_WAS_YOUR_FOOD: 'How were your flowers?',
  INVALID_ITEM: 'Sorry, this item is no longer available',
  LA_ORDER_COLLECTED: 'You’ve collected your flowers. Enjoy!',
  LA_ORDER_DELIVERED: 'Your flowers have arrived. Enjoy!',
  LA_ORDER_PLACED: 'Your order is with the florist',
  LA_PREPARING_YOUR_ORDER: 'Your flowers are being arranged',
  LOCATION_CONTENT: 'Choose your town to see the florists that deliver to you.',
  LOCATION_HEADLINE: 'Find florists near you',
  MENU: 'Shop',
  MIN_ORDER_ERROR_MSG:
    'Your order is below this florist’s minimum for delivery. Add a little more and you’re good to go.',
  NOW_ORDER_YOUR_FAVORITE_FOOD: '. Order your favourite flowers now!',
  NO_FAVOURITES: 'Tap the heart on a florist to save it here',
  NO_ITEMS_MSG_MENU: 'There are no flowers here right now',
  ORDER_CANCEL_INFO_MSG: 'To cancel your order, please call the florist on',
  ORDER_CANCEL_INFO_MSG2:
    'as soon as you can. Once your flowers are being arranged, the florist may not be able to cancel.',
  ORDER_ERROR_MESSAGE: 'When you order something beautiful, you’ll find it here.',
  ORDER_NOT_ACCEPTED: 'The florist hasn’t accepted your order yet.',
  ORDER_NOT_DELIVERED_TEXT:
    'We’re sorry about that. Please call the florist or chat with us, and we’ll find out where your order is.',
  ORDER_NOT_DELIVERED_TEXT_COLLECTION:
    'We’re sorry about that. Please call the florist or chat with us, and we’ll find out what happened.',
  ORDER_NOW_PAGE_CONTENT_FRANCHISE:
    'Order {2} from {0} in {1}, your local {3}. Choose delivery or collection, pay online and make someone’s day.',
  ORDER_NOW_PAGE_HEADLINE: 'Order flowers online',
  ORDER_NOW_PAGE_HEADLINE_UK: 'Order flowers online',
  ORDER_STATUS_CROWD: 'It’s busy at the florist. Your order will be accepted as soon as possible.',
  ORDER_STATUS_RECEIVING: 'The florist is getting your order.',
  ORDER_TYPE_NOT_AVAILABLE: 'This florist doesn’t offer {0} right now',
  PREPARING_YOUR_ORDER_ORDER_STATUS: 'Your flowers are being arranged',
  PRODUCT_QUALITY: 'Flower quality',
  RATE_YOUR_ORDERED_ITEMS: 'Rate your flowers',
  REQUEST_STORE_NOT_FOUND: 'We couldn’t find this florist',
  RESTAURANT_CHARGE_LABEL: 'Florist charge',
  SEARCH_FOR_AN_ITEM: 'Search for flowers',
  SEARCH_FOR_TAKEAWAY: 'Search for a florist',
  SEARCH_ITEMS: 'Search flowers',
  SELECT_VALID_DELIVERY_ADDRESS: 'Please choose an address that this florist delivers to',
  SERVICE_UNAVAILABLE: 'We can’t show our flowers right now',
  SORRY_NO_TAKEAWAY_FOUND: 'Sorry, we couldn’t find any florists',
  STORE_DELIST_MESSAGE: 'This florist isn’t taking online orders at the moment',
  SUBSCRIBE_ALL_STORE_MSG: 'You’ll get offers from all <storename> florists again',
  TAKEAWAYS_IN: 'Florists in {0}',
  TAKEAWAY_BLOCKED_MESSAGE: 'This florist can’t take orders at the moment',
  TAKEAWAY_CLOSED_MESSAGE: 'This florist is closed right now',
  TAKEAWAY_CLOSED_NOW: 'The florist is closed right now',
  TAKEAWAY_DETAILS: 'Florist details',
  TAKEAWAY_NAME: 'Florist',
  TA_CONTACT_HELP: 'Please call the florist. They’ll know more.',
  TA_HELP_COOKING_DELAY_MSG:
    'Your order is taking longer than planned. Please call the florist for a new time.',
  TA_NOT_ACCEPTS_ORDERS: 'The florist hasn’t accepted my order',
  TA_NOT_ACCEPTS_ORDERS_CANCEL_REASON: 'The florist didn’t accept the order',
  TIP_INFO_FR_COLLECTION: 'Your whole tip goes to the florist’s team.',
  TITLE_WISH: 'Beautiful choice!',
  TURN_ON_DEVICE_LOCATION_DESCRIPTION: 'We use it to show you the florists that deliver to you.',
  UNABLE_REACH_TA_TEXT: 'I can’t reach the florist',
  UNSUBSCRIBE_ALL_MSG: 'You won’t get offers from <storename> florists any more',
  UPDATE_PHONE_NUMBER_CONTENT: 'Please add your phone number so that the florist can reach you',
  VIEW_MENU: 'View flowers',
};
