/*
 * Runs the service in the same process and calls it through its request method, with no network in
 * between. One closure holds the clock and the headers: wait moves the first, carry replaces the
 * second, and each later call sees the change.
 */
import { DEMO_EMAIL, DEMO_PASSWORD } from './data/people.ts';
import { md5 } from './data/sites.ts';
import { createService } from './service.ts';

export const API = 'http://local/api.yumvia.test';
export const APP = { 'api-token': 'yumviaLocalToken0123456789abcdef' };
const LUNCHTIME = Date.parse('2026-06-10T12:30:00Z');
export const HOUR = 60 * 60 * 1000;

/** A service with a clock that the test moves, and a device that talks to it. */
export function startService() {
  let now = LUNCHTIME;
  const service = createService({ now: () => now });
  let headers: Record<string, string> = APP;

  const call = async (method: string, path: string, body?: unknown) => {
    // A full address is used as it is; a bare path gets the API's address in front.
    const address = path.startsWith('http') ? path : API + path;
    // Without a body, JSON.stringify gives undefined, so a GET is sent with none.
    const answer = await service.request(address, { method, headers, body: JSON.stringify(body) });
    return { status: answer.status, body: await answer.json() };
  };
  const carry = (token: string) => {
    // Built from APP anew, so the former token is dropped.
    headers = { ...APP, authorization: `Bearer ${token}` };
  };
  const register = async () => {
    const device = {
      name: 'Phone',
      platform_id: 3,
      product_id: 1,
      auth_type: 'CONSUMER',
      uuid: 'a1',
    };
    const { body } = await call('POST', '/oauth/client', device);
    carry(body.data.access_token);
    return body.data;
  };
  return {
    service,
    call,
    carry,
    register,
    now: () => now,
    wait: (milliseconds: number) => {
      now += milliseconds;
    },
    async signIn() {
      // The login call itself goes out with the token of the registered device; the customer's
      // token then takes its place.
      await register();
      const person = { email: DEMO_EMAIL, password: md5(DEMO_PASSWORD) };
      const { body } = await call('POST', '/consumer/login', person);
      carry(body.access_token);
      return body;
    },
  };
}
