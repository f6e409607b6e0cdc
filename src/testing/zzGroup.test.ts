import { loginAction } from '#/AppModules/AuthModule/AuthRequestActions';
import { redirectRouteAction, updateCurrentRouteURL } from '#/K3VBaseModule/AppState/StartupActions';
import { act, atCheckout } from '#/testing/checkout';
import { V3_STORE_ID } from '../../service/data/storesAllNight';
import { DEMO_EMAIL, DEMO_PASSWORD } from '../../service/data/people';
import { onLogoutAction } from '#/AppModules/AuthModule/AuthActions';
beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation());
it.each([DEMO_EMAIL, 'phoneless@yumvia.test'])('group of %s', async (owner) => {
  const app = await atCheckout({ email: null }, { flavour: 'market' });
  const start = app.store.getState().userSessionState;
  await app.signIn(owner);
  const answer = await app.send<{ resourceId: string }>({
    method: 'POST', url: `/cart/group?storeId=${V3_STORE_ID}`,
    data: { name: 'Lunch', longUrl: 'https://yumvia.test/york/ouse-bridge/ordernow', service_type: 'delivery', platform: 'ANDROID' },
  });
  const groupId = String(answer?.resourceId);
  app.store.dispatch({ type: 'reset_all', } as never);
  const { setUserProfileAction } = await import('#/K3VBaseModule/Session/SessionActions');
  const { getProfileSuccessAction } = await import('#/AppModules/ProfileModule/ProfileActions');
  app.store.dispatch(getProfileSuccessAction(null as never));
  app.store.dispatch(redirectRouteAction('menu_screen', { groupId, isFromGroupOrderRedirect: true, town: 'York', slug_name: 'x' }));
  const n = app.actions.length;
  const { recordedCalls } = await import('#/platform/services/recorder');
  const k = recordedCalls().length;
  const { fetch } = app.service;
  const log: string[] = [];
  const push = app.actions.push.bind(app.actions);
  app.actions.push = (...a) => { log.push(...a.map((x) => `  ${JSON.stringify(x).slice(0, 330)}`)); return push(...a); };
  app.service.fetch = async (r: Request) => { const b = await r.clone().text(); const x = await fetch(r); if (/cart|menu|store/.test(r.url)) log.push(`${r.method} ${r.url.slice(22)} ${b.slice(0, 1400)} => ${x.status} ${(await x.clone().text()).slice(0, 500)}`); return x; };
  await act(app, loginAction(DEMO_EMAIL, DEMO_PASSWORD));
  await app.pass(5000);
  const { groupOrdering, groupParticipant, groupOrderData, createBasketResponse, groupName, cartItems } = app.store.getState().basketState;
  console.log(owner, log.slice(log.findIndex((l) => l.includes('update_basket'))).join('\n'));
});
