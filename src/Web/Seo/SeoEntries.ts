import type { SeoEntry } from '#/K3VBaseModule/AppState/StoreModels';
import { SEO_CUSTOM_TITLES, SEO_TITLES } from './SeoTitles';

type Entries = Readonly<Record<string, SeoEntry | undefined>>;

const GROCERY_KEYWORDS =
  'Online Grocery Shopping, Grocery Delivery Near Me, Same Day Grocery Delivery';

/** What a page says of itself besides its title. */
const DETAILS: Entries = {
  cuisine_based_ta_list_screen: {
    description:
      'Order <cuisine name> Food Online from Takeaway and Restaurants in <cuisine location>. Choose from a wide range of <cuisine name> takeaways who offer doorstep delivery.',
  },
  new_menu_item_detail_screen_modal: {
    description:
      'Enjoy delicious <item name> from <app name> in <location name>. Explore different dishes available from the <category name> menu and order treats from this takeaway near you.',
  },
  brand_home_page: {
    description:
      'Craving <brand name>? Get your favourite dishes delivered fast or grab takeout from a location near you! Explore our mouthwatering menu—all ready for quick pickup or fast delivery. Order now!',
  },
  brands: {
    description:
      'Craving <brand name> in <location name>? Get mouthwatering food delivered fast or pick up hot & ready! Freshly prepared, always tasty—order online now for quick delivery or convenient takeaway! ',
  },
  gift_cards: {
    description:
      'Send the perfect food gifts with <app name> gift cards. Easy to order, instantly delivered, and redeemable at thousands of restaurants and takeaways across the UK.',
  },
  gift_card_purchase_screen: {
    description:
      'Buy a gift for friends and family with a <app name> gift card – perfect for any occasion! Enjoy easy redemption at thousands of takeaways across the UK on <app name>.',
  },
  gift_card_view_balance_screen: {
    description:
      'View your <app name> giftcard balance and redeem it today! Enjoy smooth access to restaurant gift cards and food giftcards across the UK.',
  },
  grocery_postal_code: {
    description:
      'Shop online for groceries in <location name>, <postcode> with same-day delivery. Get fresh groceries and essentials delivered straight to your door quickly and conveniently!',
    keywords: GROCERY_KEYWORDS,
  },
  grocery_location_area: {
    description:
      'Best online grocery shopping in <location name> with quick and easy grocery delivery near me. Fresh food, everyday essentials—delivered straight to your door!',
    keywords: GROCERY_KEYWORDS,
  },
  grocery_store_info: {
    description:
      'Explore <takeaway name> in <takeaway town> and order groceries online. Enjoy a wide variety of products delivered right to your door!',
    keywords: GROCERY_KEYWORDS,
  },
  grocery_store_reviews: {
    description:
      'Explore <takeaway name> Store in <takeaway town> with top ratings & reviews. Find what you need from trusted and reviewed stores!',
    keywords: GROCERY_KEYWORDS,
  },
  grocery_brand_home_page: {
    description:
      'Find groceries near you at <brand name> on Yumvia. From fresh food to household goods, order online from a trusted local grocery store with delivery options.',
  },
};

/** The built-in texts of a page, by its route or by the word that pages use for it. */
export function builtInEntry(page: string): SeoEntry | undefined {
  const title = SEO_TITLES[page];
  return title === undefined ? undefined : { title, ...DETAILS[page] };
}

/** For the sites of the hosts in `CUSTOM_META`. */
export const SEO_CUSTOM_CONSTANTS_CUSTOMER: Entries = {
  menu_screen: {
    title: SEO_CUSTOM_TITLES.menu_screen,
    description:
      "Discover the best takeaway in <takeaway town> at <takeaway name>. With dishes ranging from starters to desserts, you are sure to find what you're looking for.",
    keywords:
      '<takeaway name> menu, <takeaway name> <takeaway town>, <takeaway name> delivery, <takeaway name> deals',
  },
  home_screen: {
    title: SEO_CUSTOM_TITLES.home_screen,
    description:
      'Discover <takeaway name> - Authentic Indian Desi and Italian takeaway in <takeaway town>. Quality, authenticity & community. Order now for a delightful experience!',
  },
};

/** A grocery's menu on a site with many stores. */
export const SEO_CONSTANTS_GROCERY: Entries = {
  menu_screen: {
    title: '<takeaway name> - <takeaway town> | Grocery Shopping Online | Order on <app name>',
    description:
      "Buy groceries online from <takeaway name> in <takeaway town> <postcode> and enjoy the same great quality, freshness, and choice you'd find in-store. Order on <app name>!",
  },
};

/** The pages of gift cards on every site but the product's own. */
export const CUSTOM_SEO_CONSTANTS_FOR_NON_YUMVIA: Entries = {
  gift_cards: {
    title: '<app name> Gift Cards',
    description:
      'Make someone’s day special with a <app name> gift card—instantly delivered, easy to redeem, and perfect for any occasion.',
  },
  gift_card_purchase_screen: {
    title: 'Buy a Giftcard from <app name> – Perfect for Food Lovers!',
    description:
      'Treat someone special with a <app name> gift card! Enjoy delicious meals at their favorite takeaway. Buy now, redeem with ease, and share the joy of great food!',
  },
  gift_card_view_balance_screen: {
    title: 'Check your Gift Card balance | A delicious gift, perfect for food lovers everywhere.',
    description:
      'Treat the food lover in your life to a delicious meal with a <app name> Gift Card! Enjoy amazing takeaway deals and easily check your gift card balance anytime. Order now for the ultimate tasty delight!',
  },
};
