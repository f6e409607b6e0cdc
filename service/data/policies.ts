import type { Policy } from '#/K3VBaseModule/AppState/AppModels';
import { COOKIE_GROUPS } from './cookiePolicy.ts';

const OPT = ['OPT-IN', 'OPT-OUT'];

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

export const POLICIES: readonly Policy[] = [
  policy(1, 'I agree to the terms and conditions and the privacy policy.', [
    'These terms hold for every order that you make here.',
    '<h2>Who sells you the meal</h2>',
    'You order from the takeaway, and the takeaway cooks and sells your meal. We pass on your order and your payment.',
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
      <li><a href="/contact-us">Contact our support</a>, <a href="mailto:privacy@yumvia.test">write to us</a> or <a href="tel:+441904550100">call us</a></li>
      <li><a href="https://food-standards.test/advice">Advice of the food inspectors</a></li>
    </ul>`,
  ]),
  policy(2, 'Ask the takeaway about allergens before you order.', [
    'Dishes may contain or have been near nuts, milk, gluten, eggs, fish and other allergens.',
    'If you or someone you order for has an allergy, call the takeaway before you order.',
  ]),
  policy(3, 'Offers and news by every channel.', ['We tell you about offers near you.'], OPT),
  policy(4, 'How we use your data.', [
    'We keep your name, address and phone number to bring you your orders, and nothing for longer than we need it.',
    'You can ask for a copy of your data, or have it deleted, in your profile.',
  ]),
  policy(5, 'Rules for using this service.', [
    'Use this service for your own orders, and keep your password to yourself.',
  ]),
  policy(6, 'Good food from around the corner.', [
    'We bring together the kitchens of your town and the people who are hungry in it.',
  ]),
  policy(7, 'Offers by text message.', ['At most one message a week.'], OPT),
  policy(8, 'Offers by e-mail.', ['At most one e-mail a week.'], OPT),
  policy(9, 'Offers on your phone.', ['Push messages about offers. Order news always comes.'], OPT),
  policy(
    10,
    'Cookies on this site.',
    [
      'Some cookies keep you signed in and remember your basket. Others help us to see what works; you choose whether we may set them.',
    ],
    JSON.stringify(COOKIE_GROUPS),
  ),
  policy(16, 'How we use the data of guests.', [
    'When you order as a guest, we keep your details for this order only.',
  ]),
];

/** A text in place of the ways to reach support; empty, as the apps have those. */
export const POLICY_SETTINGS = { support: '' };

export const supportPolicy = (text: string): Policy => policy(12, 'How to reach us.', [text]);
