/*
 * Builds question-and-answer pairs and writes them to the page as a schema.org FAQPage block. Both
 * exported writers first try the block that the service supplied for the site, through
 * writeOwnSchema, and build their own only when there was none. They share one block id, so a page
 * holds either the questions about the site or those about one takeaway. The takeaway's pairs are
 * plain data, which lets listOrderFaqs hand the same wording to the page for display.
 */
import type { StoreConfiguration } from '#/K3VBaseModule/AppState/StoreModels';
import { isCustomerApp, isTarnbyApp, isYumviaApp } from '#/K3VBaseModule/Utils/Flavour';
import { boolValue, isValidObject } from '#/K3VBaseModule/Utils/Guards';
import { getWebHost } from '#/K3VBaseModule/Utils/Platform';
import { cuisinesList } from '#/YumviaApp/TakeawayListModule/Utils/cuisineTexts';
import { type Site, schemaId, siteName, writeOwnSchema, writeSchema } from './writeSchema';

export interface Faq {
  readonly question: string;
  readonly answer: string;
}

const writeFaq = (pairs: readonly Faq[]) =>
  writeSchema(schemaId.FAQ, 'FAQPage', {
    mainEntity: pairs.map(({ question, answer }) => ({
      '@type': 'Question',
      name: question,
      acceptedAnswer: { '@type': 'Answer', text: answer },
    })),
  });

const walletFaq = (name: string): Faq => ({
  question: `What is the ${name} wallet?`,
  answer: `An e-wallet that receives the refund of a cancelled online order at once, while a refund to your card takes 3 to 5 working days. You can pay for orders on ${name} with its balance. To receive money in it you need at least one saved credit card.`,
});

/** Questions about the site itself. */
export function faqSchema(site: Site) {
  // Going on after this would write the built block under the same id and so replace the service's
  // own.
  if (writeOwnSchema(site, 'faqSchema', schemaId.FAQ)) return;
  const name = siteName(site);
  writeFaq([
    {
      question: `Why should I order food online through ${name}?`,
      answer: `${name} brings you the best local food with convenience and value for money: regular discounts and coupon codes, competitions and prize draws.`,
    },
    {
      question: `How can I contact the customer service of ${name}?`,
      answer: `On the web site, sign in, open your order history from the drop-down list and use live chat. In the app, sign in, open the menu, choose support and use live chat. Or write to support@${getWebHost()}.`,
    },
    ...(isYumviaApp() ? [walletFaq(name)] : []),
  ]);
}

/**
 * Both questions are about delivery, so orderFaqs adds them only for a store whose show_delivery
 * is on.
 */
const deliveryFaqs = (store: string, name: string): Faq[] => [
  {
    question: `Is there a minimum order value for delivery from ${store}?`,
    answer: `It depends on where you are and on the terms of ${store}; ${name} shows it before you order.`,
  },
  {
    question: `Can I schedule an order from ${store} for later?`,
    answer: 'Yes, choose a delivery time when you place your order.',
  },
];

/** Questions about ordering from one takeaway. */
function orderFaqs(site: Site, store: StoreConfiguration): Faq[] {
  const name = siteName(site);
  // A missing name becomes empty text, since a template would otherwise print the word undefined.
  const takeaway = store.name ?? '';
  // Empty text selects the general answer about the menu below. Tarnby's build takes that answer
  // for each takeaway, whatever cuisines the store lists.
  const cuisines = isTarnbyApp() ? '' : cuisinesList(store.cuisines);
  return [
    {
      question: `How do I order from ${takeaway} on ${name}?`,
      answer: `Open the menu of ${takeaway} on ${name}, choose your dishes and add them to the basket. Then go to the checkout and enter your address and payment details.`,
    },
    {
      question: `What is on the menu of ${takeaway}?`,
      answer: cuisines
        ? `${takeaway} offers ${cuisines}.`
        : `You find all that ${takeaway} offers on its menu on ${name}.`,
    },
    {
      question: `Can I customise my order from ${takeaway}?`,
      answer: `Yes, you can add or remove ingredients when you choose a dish${isTarnbyApp() ? ', for example to avoid an allergic reaction' : ''}.`,
    },
    ...(boolValue(store.show_delivery) ? deliveryFaqs(takeaway, name) : []),
  ];
}

export function orderFAQSchema(site: Site, store: StoreConfiguration) {
  if (!writeOwnSchema(site, 'orderFAQSchema', schemaId.FAQ)) writeFaq(orderFaqs(site, store));
}

/** The questions that the page itself shows: none where the service wrote its own. */
export function listOrderFaqs(site: Site, store: StoreConfiguration): readonly Faq[] {
  // The object check must come first, because the in operator throws on null and on primitives.
  // After it the key alone decides, whatever its value.
  const hasOwn = isValidObject(site?.schema) && 'orderFAQSchema' in site.schema;
  return isCustomerApp() || hasOwn ? [] : orderFaqs(site, store);
}
