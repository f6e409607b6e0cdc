import { sendHttp, setHttpTransport } from './http';

it('a change that is on its way keeps the page from being loaded anew', async () => {
  const release = jest.fn();
  const holdPage = jest.fn(() => release);
  Object.assign(jest.requireActual('../page/renewPage'), { holdPage });
  const answer = Promise.withResolvers<Response>();
  setHttpTransport(() => answer.promise);
  const ends = ['GET', 'POST'].map((method) => sendHttp({ method, url: 'https://api.test/cart' }));
  const held = () => [holdPage, release].map(({ mock }) => mock.calls.length);
  expect(held()).toEqual([1, 0]);
  answer.reject(new TypeError('fetch failed'));
  await Promise.allSettled(ends);
  expect(held()).toEqual([1, 1]);
});
