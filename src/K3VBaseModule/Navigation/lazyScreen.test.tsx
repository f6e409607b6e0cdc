import type { ComponentType } from 'react';
import { drawInApp } from '#/testing/drawInApp';
import { startApp } from '#/testing/startApp';

it('what waits for the first screen waits for the one in the tabs, not for the tabs', async () => {
  const app = await startApp();
  const { lazyFrame, lazyScreen } = await import('./lazyScreen');
  const { afterFirstScreen } = await import('./afterFirstScreen');
  let arrive: (file: { default: ComponentType }) => void = () => {};
  const Home = lazyScreen(() => new Promise<{ default: ComponentType }>((done) => (arrive = done)));
  const Tabs = lazyFrame(async () => ({ default: () => <Home /> }));
  const work = jest.fn();
  afterFirstScreen(work);

  const page = await drawInApp(app, <Tabs />);
  await page.act(() => app.pass(1000));
  await app.pass(1000);
  expect(work).not.toHaveBeenCalled();
  arrive({ default: () => null });
  await page.act(() => app.pass(1000));
  await app.pass(1000);
  expect(work).toHaveBeenCalledTimes(1);
});

it('a screen waits for the texts of its language, but all together not for long', async () => {
  const app = await startApp();
  const { lazyScreen } = await import('./lazyScreen');
  const { LOCALIZATION_STRINGS } = await import('../Localization/LocalizationStrings');
  const { Text } = await import('react-native');
  jest.spyOn(LOCALIZATION_STRINGS, 'loadLanguage').mockReturnValue(new Promise(() => {}));
  const open = async (name: string) => {
    const Page = lazyScreen(async () => ({ default: () => <Text>{name}</Text> }));
    const page = await drawInApp(app, <Page />);
    return async (milliseconds: number) => {
      await page.act(() => app.pass(milliseconds));
      return page.queryByText(name) !== null;
    };
  };

  const isFirstThere = await open('first');
  expect(await isFirstThere(2000)).toBe(false);
  expect(await isFirstThere(1500)).toBe(true);
  const isSecondThere = await open('second');
  expect(await isSecondThere(100)).toBe(true);
});

it('a tab in the background, whose timers are slow, waits no longer than one in front', async () => {
  const app = await startApp();
  const { whenAtRest } = await import('./whenAtRest');
  const { setInterval: slowed } = globalThis;
  jest.spyOn(globalThis, 'setInterval').mockImplementationOnce((look) => slowed(look, 1000));
  const work = jest.fn();
  whenAtRest(() => true, 400, work);
  await app.pass(5000);
  expect(work).toHaveBeenCalledTimes(1);
});
