/** What search engines read of a menu page when the site has no texts of its own; by category. */
export const CATEGORY_META_TAGS = {
  default: {
    title: 'Order online',
    description: 'Order your favourite dishes online for delivery or collection.',
    keywords: 'takeaway, menu, order online, delivery, collection',
  },
};
