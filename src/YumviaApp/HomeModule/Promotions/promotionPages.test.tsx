/*
 * Tests the promotion page, its slider and the font face helper. The page tests go through
 * openDeals, which starts the app, begins to note events, puts the configured sections into the
 * store and only then loads and draws the page. They check the texts on the page and the moves,
 * banners and events that the app recorded. The slider is drawn alone, with slides made for the
 * test.
 */
import { setInitialWebConfig } from '#/K3VBaseModule/AppState/StartupActions';
import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import { drawInApp, inFront } from '#/testing/drawInApp';
import { noteEvents } from '#/testing/places';
import { type Launch, startApp } from '#/testing/startApp';
import { textsOf } from '#/testing/textsOf';
import type { DynamicPromotionSection } from './PromotionModels';
import { updateFontFamily } from './sectionProps';

const route = { key: 'deals', name: 'promotions_deals', params: undefined } as const;

async function openDeals(launch?: Launch, sections?: unknown) {
  const app = await startApp(launch);
  const events = await noteEvents();
  // A test that passes no sections leaves them undefined here, and the page then shows its
  // built-in list.
  app.store.dispatch(setInitialWebConfig({ dynamicPromotionComponentConfig: sections }));
  // Loaded only now, when the app has started; an import at the head of the file would run the
  // page's modules before that.
  const { default: PromotionsDeals } = await import('./PromotionsDeals');
  const page = await drawInApp(app, <PromotionsDeals navigation={inFront} route={route} />);
  // The separator lets a pattern tell where one text ends and the next begins, and in which order
  // they stand.
  return { ...page, app, events, says: () => textsOf(page.toJSON()).join(' | ') };
}

it('copies the code once, and leads from an offer to the search for a place', async () => {
  const { app, events, ...page } = await openDeals();
  const { clipboard } = await import('#/platform/device/clipboard');
  // The spy succeeds at once, so the banner can follow, and it records each text that is written.
  const write = jest.spyOn(clipboard, 'write').mockResolvedValue(undefined);
  await page.act(async () => {
    page.fireEvent.press(page.getByRole('button', { name: enGb.COPY_CODE }));
    await app.pass(100);
  });
  expect(write.mock.calls).toEqual([['XHXUI']]);
  expect(app.banners).toEqual([enGb.CODE_COPIED]);

  // Of the built-in offers only the coupon and the discount set showOrderNowButton, so a third
  // button is a failure.
  const [coupon, discount, ...others] = page.getAllByRole('button', { name: enGb.ORDER_NOW });
  expect(others).toEqual([]);
  for (const button of [coupon, discount]) if (button) page.fireEvent.press(button);
  await app.pass(1000);
  // Both offers lead to the same search, and a single flag tells which of them it was.
  const search = { viewType: 'search_takeaway', formLocationFetch: true };
  expect(app.moves.map(({ payload }) => payload?.params)).toEqual([
    { ...search, isFromPromotionCoupon: true },
    { ...search, isFromPromotionOffer: true },
  ]);
  // The whole record is compared, so an event too many fails the test just as a missing one does.
  expect(events).toEqual({
    usecode_promotion: { coupon_code: 'XHXUI' },
    first_order_button: {},
    offer_button: {},
  });
});

it('shows one answer at a time', async () => {
  const page = await openDeals();
  // Each call goes on from the state that the last one left: question 1 opens, question 3 takes
  // its place, and a second press on 3 closes it again.
  const answersAfter = (name: string) => {
    page.fireEvent.press(page.getByRole('button', { name }));
    return page.queryAllByTestId(/faq_answer/).map(({ props }) => props.children);
  };
  expect(answersAfter(enGb.OFFERS_FAQ_QUESTION_1)).toEqual([enGb.OFFERS_FAQ_ANSWER_1]);
  expect(answersAfter(enGb.OFFERS_FAQ_QUESTION_3)).toEqual([enGb.OFFERS_FAQ_ANSWER_3]);
  expect(answersAfter(enGb.OFFERS_FAQ_QUESTION_3)).toEqual([]);
});

/**
 * The lower-case status checks that case makes no difference. The screenName is one that a
 * configuration must not be able to set: the page's own has to win, and the test looks for ids
 * with "mine" in them.
 */
const offer = (offerText: unknown, more?: Partial<DynamicPromotionSection>) => ({
  component: 'OffersSection',
  status: 'enabled',
  props: { type: 'text', offerText, screenName: 'mine' },
  ...more,
});

// The patterns are tied to the end of the page's text. Ending in "with" and one word means that no
// section's text follows, and in the broken list B comes right after it, so the offer whose text
// is an array shows none.
it.each<[string, unknown, RegExp]>([
  ['what is on, for this app', [offer('A'), offer('B', { platform: 'yumvia' })], /\| A \| B$/],
  [
    'nothing that is off or for others',
    [offer('A', { status: undefined }), offer('B', { platform: 'CUSTOMER' })],
    /with \w+$/,
  ],
  ['no slider', [offer('A', { component: 'PromotionSliderSection' })], /with \w+$/],
  [
    'what is left of a broken list',
    [null, 7, offer(['A']), { component: 'Nothing' }, offer('B')],
    /with \w+ \| B$/,
  ],
  ['an empty list', [], /with \w+$/],
  ['its own sections where the site has none', 'broken', /XHXUI/],
])('follows the site’s list: %s', async (_, sections, shown) => {
  // Launched as a site, because phones show the built-in list whatever is configured.
  const page = await openDeals({ kind: 'site' }, sections);
  expect(page.says()).toMatch(shown);
  expect(page.queryAllByTestId(/mine/)).toEqual([]);
});

it('turns the names of faces into faces, each time anew', () => {
  const configured = {
    a: { fontFamily: 'medium', color: 'red' },
    b: { fontFamily: 'Lato-Bold' },
    c: { fontFamily: 7 },
    d: { color: 'red' },
    e: '#123456',
  };
  const drawn = {
    ...configured,
    a: { fontFamily: 'Lato-Medium', color: 'red' },
    b: { fontFamily: undefined },
    c: { fontFamily: 'Lato-Medium' },
  };
  // The same object goes in twice. Had the first call written into it, the second would look up
  // "Lato-Medium", which is no name of a face, and give undefined.
  expect(updateFontFamily(configured)).toEqual(drawn);
  expect(updateFontFamily(configured)).toEqual(drawn);
  expect(updateFontFamily('red')).toBe('red');
});

it('a slide leads to its page, and tells which it was', async () => {
  const app = await startApp();
  const events = await noteEvents();
  const { SliderSectionComponent } = await import('./Sections/SliderSectionComponent');
  const slide = { status: 'ENABLED', linkType: 'internal', imageUrl: 'https://a.test/a.png' };
  // The first slide is off and drops out, so the others have positions 0, 1 and 2. Only the last
  // has both an internal link and a known route, hence the single event, the one for position 2.
  const imageList = [
    { ...slide, status: 'DISABLED' },
    { ...slide, linkRoute: 'NOWHERE' },
    { ...slide, linkRoute: 'OFFERS', linkType: 'external' },
    { ...slide, linkRoute: 'PROMOTION_DEALS', linkingUrl: '#bodySection3' },
  ];
  const page = await drawInApp(
    app,
    <SliderSectionComponent screenName="home" imageList={imageList} />,
  );
  // The tree is searched anew at each call, since a layout can add frames that were not there
  // before.
  const layOut = (index: number) => {
    const frame = page.UNSAFE_root.findAll(({ props }) => typeof props.onLayout === 'function')[
      index
    ];
    if (frame)
      page.fireEvent(frame, 'layout', { nativeEvent: { layout: { width: 375, height: 203 } } });
  };
  // The outer frame has to come first: until it has a width the slider draws no carousel to lay
  // out.
  layOut(0);
  layOut(2);
  for (const picture of page.getAllByRole('button'))
    page.fireEvent.press(picture, { preventDefault() {} });
  await app.pass(1000);
  expect(app.opened()).toBe('promotions_deals');
  expect(app.moves[0]?.payload?.params).toEqual({ linkingUrl: '#bodySection3' });
  expect(events).toEqual({ app_banner: {} });
});
