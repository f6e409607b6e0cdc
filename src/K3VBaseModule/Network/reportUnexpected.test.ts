import { startApp } from '#/testing/startApp';

const WORKERS = {
  'keeps quiet about failures': async () =>
    (await import('#/AppModules/StartupModule/Workers/country')).makeLocationInitialConfigApiCall,
  'shows failures': async () =>
    (await import('#/AppModules/StartupModule/Workers/makePolicyLookupCall')).makePolicyLookupCall,
};

it.each(Object.entries(WORKERS))(
  'a worker that %s reports a mistake in the code, and no failed request',
  async (_, load) => {
    jest.spyOn(console, 'error').mockImplementation();
    jest.spyOn(console, 'warn').mockImplementation();
    const { run, service, takeFailures } = await startApp();
    const worker = await load();

    service.local.setFault({ mode: 'error' });
    await run<[], unknown>(() => worker({}));
    expect(takeFailures()).toHaveLength(0);

    const { appBase } = await import('#/AppModules/StartupModule/AppNetwork');
    Object.assign(appBase, {
      makeLocationInitialConfig: undefined,
      makePolicyLookupCall: undefined,
    });
    await run<[], unknown>(() => worker({}));
    expect(takeFailures()).toHaveLength(1);
  },
);
