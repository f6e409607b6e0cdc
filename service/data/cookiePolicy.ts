/**
 * Holds the words of the cookie notice as plain nested data: groups contain products, and products
 * contain cookies, each a name and a purpose paired by `cookie`. `{{product}}` stands in ordinary
 * quotes, so it stays in the data as written and has to be filled in by whoever shows it.
 * Descriptions are HTML, while titles and purposes are plain text. The last group has neither
 * `links` nor `products`, so code that walks through the groups must allow for both being absent.
 */
const cookie = (name: string, purpose: string) => ({ name, purpose });

/** What the sites store in a browser, in groups; a visitor may turn the second one off. */
export const COOKIE_GROUPS = {
  policies: [
    {
      name: 'ESSENTIAL',
      title: 'Cookies that the site needs',
      description:
        '<p>They keep you signed in, remember your basket and your answer to this question. The site doesn’t work without them.</p>',
      links: 'See the essential cookies',
      products: [
        {
          name: '{{product}}',
          cookies: [
            cookie(
              'COOKIES_ACCEPTED',
              'Remembers that you have chosen, so that we don’t ask again.',
            ),
            cookie('YVA', 'Keeps you signed in.'),
            cookie('YVR', 'Renews your session.'),
            cookie('YVA_EXPIRES', 'Tells when your session ends.'),
            cookie('YVR_EXPIRES', 'Tells until when your session can be renewed.'),
            cookie('short_url_id', 'Knows the link through which you came.'),
          ],
        },
      ],
    },
    {
      name: 'ANALYTICS',
      title: 'Cookies that help us to get better',
      description:
        '<p>They count visits and tell us which pages are hard to use. We never learn who you are.</p>',
      links: 'See the analytics cookies',
      products: [
        {
          name: 'Visitor counter',
          cookies: [
            cookie('_visits', 'Tells visitors apart, for two years.'),
            cookie('_visit_today', 'Tells visitors apart, for a day.'),
          ],
        },
        { name: '{{product}}', cookies: [cookie('APP_BANNER_IGNORED', 'Hides our app’s banner.')] },
      ],
    },
    {
      name: 'ADVERTISING',
      title: 'Cookies for offers',
      description: '<p>They make sure that you see our offers elsewhere no more than twice.</p>',
    },
  ],
};
