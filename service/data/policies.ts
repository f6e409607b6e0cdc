/*
 * Turns short texts into complete policy records for three owners of a site. One set of templates
 * is filled with an owner's name, seller clause and about paragraphs, once for each owner as the
 * module loads. The three finished lists therefore have the same ids in the same order and differ
 * only in wording. The policy on reaching support is in none of them: it is built on request from
 * the text that the caller hands in.
 */
import type { Policy } from '#/K3VBaseModule/AppState/AppModels';
import { COOKIE_GROUPS } from './cookiePolicy.ts';

/**
 * One array serves the four policies on offers (types 3, 7, 8 and 9) of every owner, so a change
 * made to it in place would show in all twelve.
 */
const OPT = ['OPT-IN', 'OPT-OUT'];

/**
 * Derives the id from the type, so type 16 gets id 116, and ids stay unique as long as types do. A
 * paragraph that begins with an angle bracket goes in as it is; other text is wrapped in a
 * paragraph element. That is how headings, tables and lists mix with plain sentences in one array.
 * The test looks at the very first character, so a space before a tag would get the whole block
 * wrapped. Nothing is escaped: a bracket or ampersand in a text is read as HTML.
 */
const policy = (
  policy_type_id: number,
  short_description: string,
  paragraphs: readonly string[],
  options: Policy['options'] = [],
): Policy => ({
  id: 100 + policy_type_id,
  policy_type_id,
  short_description,
  description: paragraphs.map((text) => (text.startsWith('<') ? text : `<p>${text}</p>`)).join(''),
  options,
  updated_at: '2026-01-05 09:00:00',
});

/** Whose apps and site they stand in. */
interface Owner {
  /**
   * Goes into the middle of sentences in the terms and conditions and the terms of use. The seller
   * below is a clause too: it follows “When you order here,” and gets its full stop from the
   * template, so it starts in lower case and ends without one.
   */
  readonly name: string;
  /** Who cooks and sells the meal. */
  readonly seller: string;
  /**
   * Becomes policy 6 unchanged, so headings here must bring their own tags.
   */
  readonly about: readonly string[];
}

/**
 * The check against Owner keeps the exact keys, so a misspelt owner further down fails to compile
 * instead of giving undefined.
 */
const OWNERS = {
  marketplace: {
    name: 'Yumvia',
    seller: 'the takeaway cooks and sells your meal. We pass on your order and your payment',
    about: [
      '<h1>About Yumvia</h1>',
      'We bring together the kitchens of your town and the people who are hungry in it.',
      'It began in York in 2014, with six takeaways and one phone. Today thousands of family restaurants, bakeries and corner shops take their orders through us, in five countries.',
      '<h2>What we care about</h2>',
      'Menus at the takeaway’s own prices, drivers who are paid for every mile, and people who answer when something goes wrong.',
    ],
  },
  franchise: {
    name: 'Munchara',
    seller: 'the Munchara restaurant that you choose cooks and sells your meal',
    about: [
      '<h1>About Munchara</h1>',
      'Stacked burgers, crunchy chicken and thick shakes, made when you order them.',
      'The first Munchara opened in Leeds in 2011, in a shop with eleven seats. We still grind our beef each morning and shake every shake by hand.',
      '<h2>Our restaurants</h2>',
      'You find us in York and Leeds. Each restaurant is run by people who live near it.',
    ],
  },
  customer: {
    name: 'Tavola',
    seller: 'we cook and sell your meal ourselves',
    about: [
      '<h1>About Tavola</h1>',
      'Stone-baked pizza, fresh pasta and a long table for everyone, since 2009.',
      'We make our dough the day before and our pasta the same morning. What we don’t make comes from people we know: flour from a mill in the Wolds, tomatoes from Campania.',
      '<h2>Come and see us</h2>',
      'We are in Fossgate, a few steps from the river. You can eat here, collect your meal or have it brought to you.',
    ],
  },
} as const satisfies Record<string, Owner>;

/**
 * The numbers are policy types and leave gaps: 12 belongs to supportPolicy, so a new entry here
 * must not take it. The table and the list are one paragraph each, since their strings begin with
 * a tag. Options come in three forms: none, the shared pair of choices, or, for cookies, a JSON
 * text. That text is made while the module loads, so later changes to COOKIE_GROUPS don't reach
 * it.
 */
const policiesOf = ({ name, seller, about }: Owner): readonly Policy[] => [
  policy(1, 'I agree to the terms and conditions and the privacy policy.', [
    '<h1>Terms and conditions</h1>',
    `These terms hold for every order that you make with ${name}.`,
    '<h2>Who sells you the meal</h2>',
    `When you order here, ${seller}.`,
    '<h2>When you change your mind</h2>',
    `<div class="table-overflow"><table class="table table-bordered">
      <tr><th>The order is</th><th>You get back</th></tr>
      <tr><td>not accepted yet</td><td>everything</td></tr>
      <tr><td>being cooked</td><td>what the takeaway agrees to: please call it</td></tr>
      <tr><td>on its way</td><td>nothing, unless something is wrong with it</td></tr>
    </table></div>`,
    '<h2>More to read</h2>',
    `<ul>
      <li><a href="/terms-of-use">Terms of use</a> and our <a href="/privacy">privacy policy</a></li>
      <li><a href="/contact-us">Contact our support</a>, <a href="mailto:privacy@yumvia.test">write to us</a> or <a href="tel:+441632960100">call us</a></li>
      <li><a href="https://food-standards.test/advice">Advice of the food inspectors</a></li>
    </ul>`,
  ]),
  policy(2, 'Ask the takeaway about allergens before you order.', [
    '<h1>Allergies</h1>',
    'Dishes may contain or have been near nuts, milk, gluten, eggs, fish and other allergens.',
    'If you or someone you order for has an allergy, call the takeaway before you order. A note on the order is easily missed in a busy kitchen.',
    'Recipes change. Please ask again, even if you have had the dish before.',
  ]),
  policy(3, 'Offers and news by every channel.', ['We tell you about offers near you.'], OPT),
  policy(4, 'How we use your data.', [
    '<h1>How we use your data</h1>',
    'We keep your name, address and phone number to bring you your orders, and nothing for longer than we need it.',
    '<h2>Who sees it</h2>',
    'The kitchen sees what you order and your name; the driver sees your address and phone number until the food is with you. Your card details stay with the bank.',
    '<h2>Your choice</h2>',
    'You can ask for a copy of your data, or have it deleted, in your profile. We write to you about offers only if you want us to.',
  ]),
  policy(5, 'Rules for using this service.', [
    '<h1>Terms of use</h1>',
    'Use this service for your own orders, and keep your password to yourself.',
    'Write reviews about food that you have had. We take down what is insulting or made up.',
    `Texts and pictures belong to ${name} or to the people who made them. Please ask before you use them elsewhere.`,
  ]),
  policy(6, 'Good food from around the corner.', about),
  policy(7, 'Offers by text message.', ['At most one message a week.'], OPT),
  policy(8, 'Offers by e-mail.', ['At most one e-mail a week.'], OPT),
  policy(9, 'Offers on your phone.', ['Push messages about offers. Order news always comes.'], OPT),
  policy(
    10,
    'Cookies on this site.',
    [
      '<h1>Cookies</h1>',
      'Some cookies keep you signed in and remember your basket. Others help us to see what works; you choose whether we may set them.',
    ],
    JSON.stringify(COOKIE_GROUPS),
  ),
  policy(16, 'How we use the data of guests.', [
    '<h1>How we use the data of guests</h1>',
    'When you order as a guest, we keep your details for this order only.',
    'The kitchen and the driver see what they need to bring you your food. After 30 days nothing is left that names you.',
  ]),
];

/** The same ones, in each owner's words. */
export const POLICIES = {
  marketplace: policiesOf(OWNERS.marketplace),
  franchise: policiesOf(OWNERS.franchise),
  customer: policiesOf(OWNERS.customer),
} as const;

/** A text in place of the ways to reach support; empty, as the apps have those. */
export const POLICY_SETTINGS = { support: '' };

/**
 * Each call makes a new record with type 12 and id 112. The text counts as one paragraph: if it
 * opens with a tag, all of it goes in unwrapped, so any sentences after a heading need their own
 * tags.
 */
export const supportPolicy = (text: string): Policy => policy(12, 'How to reach us.', [text]);
