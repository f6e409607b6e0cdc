/*
 * Runs the widget through a table of hygiene records and compares the texts drawn and whether
 * there's a badge. The widget is drawn once and gets each record through the store, as the app
 * would give it. The cases therefore also show that nothing of one record lingers when the next
 * arrives.
 */
import { drawInApp } from '#/testing/drawInApp';
import { startApp } from '#/testing/startApp';
import { textsOf } from '#/testing/textsOf';
import { hygieneRatingSuccessAction } from '../../TakeawayDetailsActions';
import type { HygieneRating } from '../../TakeawayDetailsModels';

const IMAGE = 'https://pictures.yumvia.test/hygiene/5.svg';
const URL = 'https://food-ratings.test/business/5';
const HEAD = 'Food hygiene rating';
const SCALE = [HEAD, '0', '1', '2', '3', '4', '5'];
const VISIT = [HEAD, 'To see what the hygiene ratings mean, visit ', URL];

/**
 * The given values are spread last, so an explicit undefined wipes out a default. That's how the
 * case without a status is made.
 */
const rating = (values: HygieneRating): HygieneRating => ({
  scheme_type: 'FHRS',
  status: 'Completed',
  rating_value: '4',
  ...values,
});

it('shows the badge, else the scale, else the way to the authority', async () => {
  const app = await startApp();
  const { HygienicRatingWidget } = await import('./HygienicRatingWidget');
  const page = await drawInApp(app, <HygienicRatingWidget />);
  // Each case holds the record, the texts in the order drawn and, where a badge is due, a part of
  // its test id. Leaving out the third entry means that no badge may appear.
  const cases: [HygieneRating, string[], badge?: string][] = [
    [{}, []],
    [rating({ status: undefined }), []],
    [rating({ image_url: IMAGE, url: URL }), [HEAD], '4Good'],
    [rating({ image_url: 'none', url: URL }), [...SCALE, 'Good']],
    [rating({ rating_value: 1 }), [...SCALE, 'Major improvement necessary']],
    [rating({ rating_value: 6 }), SCALE],
    [rating({ rating_value: '0', image_url: IMAGE, url: URL }), VISIT],
    [rating({ rating_value: 'AwaitingInspection', url: URL }), VISIT],
    [rating({ rating_value: '0' }), [HEAD]],
    [rating({ scheme_type: 'FHIS', rating_value: 'Pass', image_url: IMAGE }), [HEAD], '0'],
    [rating({ scheme_type: 'FHIS', url: URL }), VISIT],
    [rating({ scheme_type: 'other', image_url: IMAGE }), [HEAD]],
    [
      rating({ scheme_type: 'other', rating_date: '2026-03-12' }),
      [HEAD, 'Last inspection', '12 Mar 2026'],
    ],
  ];
  for (const [record, texts, badge] of cases) {
    page.act(() => void app.store.dispatch(hygieneRatingSuccessAction(record)));
    const badges = page.queryAllByTestId(/hygenic_rating_image_/);
    // The record stands on both sides only so that a failure shows which case it was.
    expect({ record, texts: textsOf(page.toJSON()), hasBadge: badges.length > 0 }).toEqual({
      record,
      texts,
      hasBadge: badge !== undefined,
    });
    if (badge) expect(badges[0]?.props.testID).toMatch(`image_${badge}`);
  }
});
