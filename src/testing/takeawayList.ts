import type { AppAction } from '#/App/allActions';
import { appInitialSetupAction } from '#/K3VBaseModule/AppState/StartupActions';
import { enGb } from '#/K3VBaseModule/Localization/Tables/en-gb';
import type { TakeawayListItem } from '#/YumviaApp/TakeawayListModule/TakeawayListModels';
import { getTakeawayListAction } from '#/YumviaApp/TakeawayListModule/TakeawaySearchActions';
import type { drawInApp } from './drawInApp';
import { type App, type Launch, startApp } from './startApp';

type Page = Awaited<ReturnType<typeof drawInApp>>;

/** Longer than the start, and than any request without a fault. */
const START_MS = 5000;
const PRESS_MS = 500;

/** An app that has started and, given a postcode, shows its takeaways. Requests and moves count from there. */
export async function launchList(postCode?: string, options?: Launch) {
  const app = await startApp(options);
  const { dispatch, getState } = app.store;
  const list = () => getState().takeawayListReducer;
  dispatch(appInitialSetupAction());
  await app.pass(START_MS);
  if (postCode) {
    dispatch(getTakeawayListAction({ postCode }));
    await app.pass(START_MS);
  }
  app.service.local.forgetRequests();
  app.moves.length = 0;
  return {
    ...app,
    list,
    address: () => getState().addressState,
    asked: (path: string) => app.service.local.requests(path),
    /** Dispatches the actions in one go, and lets their workers end. */
    async press(...actions: AppAction[]) {
      for (const action of actions) dispatch(action);
      await app.pass(PRESS_MS);
    },
    find(fits: (takeaway: TakeawayListItem) => unknown) {
      const found = list().takeawayList?.find(fits);
      if (!found) throw new Error(`No takeaway of the list fits ${fits}`);
      return found;
    },
  };
}

/** Types a name into the search of the list that a page shows. */
export async function typeName(app: App, page: Page, name: string) {
  page.fireEvent.changeText(page.getByPlaceholderText(enGb.SEARCH_FOR_TAKEAWAY), name);
  await page.act(() => app.pass(100));
}
