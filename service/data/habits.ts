/**
 * How the service behaves beyond its answers' words. The real one may do each of these otherwise, so the
 * apps have to get along with both.
 */
export const HABITS = {
  /** Seconds until anybody can ask for an order that was just paid. */
  files_orders_after: 0,
  /** The same of its receipt, which may come later than the order itself. */
  files_receipts_after: 0,
  /** The same of a card that was just saved. */
  lists_cards_after: 0,
  /** An address that is changed goes on under a new id, which only the answer tells. */
  renews_address_ids: false,
  /** A cart that takes the place of another one has its dishes, and nothing else that was chosen. */
  begins_carts_bare: false,
  /** An order that is placed again brings its notes along. */
  repeats_notes: false,
  /** Seconds; the app is told of an hour all the same. */
  ends_tokens_after: 3600,
  /** Without it only the words of the refusal tell that a token has ended. */
  refuses_tokens_by_code: true,
  /** For a postcode that isn't listed the place search names a place of another one. */
  suggests_other_postcodes: false,
};
