import { readHtml } from './readHtml';

const textsOf = (html: string) =>
  readHtml(html).map(({ runs }) => runs.map(({ text }) => text).join(''));

it('reads blocks, their tags and the runs inside', () => {
  const html = `<div>Open<p>We deliver <b>within <i>3 miles</i></b>.</p><ul><li>One</li><li>Two</li></ul></div>`;
  expect(readHtml(html).map(({ tags }) => tags.join(' '))).toEqual([
    'div',
    'div p',
    'div ul li',
    'div ul li',
  ]);
  expect(readHtml(html)[1]?.runs.map(({ text, tags }) => [text, ...tags])).toEqual([
    ['We deliver '],
    ['within ', 'b'],
    ['3 miles', 'b', 'i'],
    ['.'],
  ]);
});

it.each([
  ['Fish &amp; chips &pound;5 &#8364;6 &#x20ac;7 &unknown;', ['Fish & chips £5 €6 €7 &unknown;']],
  ['one<br/>two', ['one\ntwo']],
  ['a &lt;b&gt; c', ['a <b> c']],
  ['3 < 5 and <b>open', ['3 < 5 and open']],
  ['<p>seen</p><script>alert("<p>unseen</p>")</script><!-- <p>nor this</p> -->', ['seen']],
  ['<p title="a > b">text</p>', ['text']],
  ['</p></div>', []],
])('reads %s', (html, texts) => {
  expect(textsOf(html)).toEqual(texts);
});

it('follows only links that open a page, a mail or a call', () => {
  const hrefOf = (address: string) => readHtml(`<a href="${address}">x</a>`)[0]?.runs[0]?.href;
  expect(hrefOf('https://example.test/?a=1&amp;b=2')).toBe('https://example.test/?a=1&b=2');
  expect(hrefOf('tel:+441234')).toBe('tel:+441234');
  expect(hrefOf('javascript:alert(1)')).toBeUndefined();
  expect(hrefOf('&#106;avascript:alert(1)')).toBeUndefined();
});
