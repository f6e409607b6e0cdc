import { setHttpTransport } from '../http';
import { connectivity } from '.';
import { network } from './network';

jest.mock('./network', () => ({ network: { isConnected: jest.fn(), follow: jest.fn() } }));

const PROBE = { address: 'https://connectivity.test/generate_204', timeout: 1000 };
const answers = (status: number) => () => new Response(status === 204 ? null : '', { status });
function silence(): never {
  throw new TypeError('fetch failed');
}

let change = () => {};
beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(network.follow).mockImplementation((listener) => {
    change = listener;
    return () => {};
  });
});
afterEach(() => jest.useRealTimers());

it('takes the system’s word until the probe has answered, and from then on the probe’s', async () => {
  const cases: [() => Response, boolean | Error, boolean][] = [
    [silence, new Error('It doesn’t say'), true],
    [silence, true, true],
    [silence, false, false],
    [answers(204), false, true],
    // A hotel's sign-in page answers in place of everybody.
    [answers(200), true, false],
    [silence, true, false],
  ];
  connectivity.configure(PROBE);
  for (const [transport, word, isConnected] of cases) {
    setHttpTransport(transport);
    jest.mocked(network.isConnected).mockImplementation(async () => {
      if (word instanceof Error) throw word;
      return word;
    });
    expect(await connectivity.isConnected()).toBe(isConnected);
  }
});

it('asks again by itself while there is no connection, until nobody listens', async () => {
  connectivity.configure(PROBE);
  setHttpTransport(answers(204));
  const told: boolean[] = [];
  const stop = connectivity.follow((isConnected) => told.push(isConnected));
  await jest.advanceTimersByTimeAsync(100);
  setHttpTransport(silence);
  change();
  await jest.advanceTimersByTimeAsync(100);
  expect(told).toEqual([true, false]);

  setHttpTransport(answers(204));
  await jest.advanceTimersByTimeAsync(5000);
  expect(told).toEqual([true, false, true]);

  setHttpTransport(silence);
  change();
  stop();
  await jest.advanceTimersByTimeAsync(10_000);
  expect(told).toHaveLength(3);
});
