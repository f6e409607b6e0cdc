import type { App } from './startApp';

const deviceStorage = async () => (await import('#/platform/storage/records')).storage;

/** Every text that the running app's device holds in clear, by key. */
export async function storedTexts({ store }: App) {
  const { recordsOf } = await import('#/K3VBaseModule/Store/Persistence/records');
  const records = Object.keys(store.getState()).flatMap(recordsOf);
  return (await deviceStorage()).read(records.map(({ key }) => key));
}

/** The next launch, on a device that holds these records as well; a text is stored as it is. */
export async function restartWith(app: App, records: Readonly<Record<string, unknown>>) {
  await app.pass(2000);
  const { ROOT_VERSION } = await import('#/K3VBaseModule/Store/Persistence/PersistedSlices');
  const texts = Object.entries({ root: { version: ROOT_VERSION }, ...records }).map(
    ([key, record]) => [key, typeof record === 'string' ? record : JSON.stringify(record)],
  );
  await (await deviceStorage()).update([], () => Object.fromEntries(texts));
  return app.restart({ afterMs: 0 });
}
