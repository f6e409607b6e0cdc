import { APP, apiUrl, NAME_ONLY } from './apiUrl';

it.each([
  [
    apiUrl('/cart/{id}/item', { id: '7/../8?x', basket: true, ...APP }),
    '/cart/7%2F..%2F8%3Fx/item?basket=true&app_name=FRANCHISE',
  ],
  [
    apiUrl('find', { text: 'fish & chips #1', email: 'a+b@c.test' }),
    'find?text=fish%20%26%20chips%20%231&email=a%2Bb%40c.test',
  ],
  [apiUrl('log', { host: undefined, token: null, page: 0, name: '' }), 'log?page=0&name='],
  [
    apiUrl('https://a.test:81/{code}.json', { code: 'es', host: null }),
    'https://a.test:81/es.json',
  ],
  [
    apiUrl('list?town=York', { includes: 'store,driver', poc1: NAME_ONLY }),
    'list?town=York&includes=store,driver&poc1',
  ],
  // @ts-expect-error A name in the path needs its value.
  [apiUrl('/cart/{id}', { cartId: 7 }), '/cart/undefined?cartId=7'],
])('makes the address %s', (made, expected) => {
  expect(made).toBe(expected);
});
