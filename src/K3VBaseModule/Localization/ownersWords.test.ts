import { updateDefaultLanguage } from '#/K3VBaseModule/AppState/StartupActions';
import { startApp } from '#/testing/startApp';

it.each([
  ['en-gb', 'Anything else?', 'Available daily from 09:00 AM to 05:30 PM'],
  ['es', '¿Algo más?', 'Disponible todos los días de 09:00 AM a 05:30 PM'],
])('%s takes an owner’s words, and loses no time for them', async (code, taken, daily) => {
  const app = await startApp();
  app.store.dispatch(updateDefaultLanguage({ name: code, code }, false));
  await app.until(({ appState }) => appState.language);
  const { getTexts } = await import('./LocalizationStrings');
  const { getApplicableDays } = await import('#/AppModules/MenuModule/Utils/menuTexts');
  expect([
    getTexts().READY_TO_CHECKOUT,
    getApplicableDays('1,2,3,4,5,6,7', '09:00', '17:30'),
  ]).toEqual([taken, daily]);
});
