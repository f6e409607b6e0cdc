import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '#/App/rootReducer';
import { useTexts } from '#/K3VBaseModule/Localization/useTexts';
import { getScreenTitle } from '#/K3VBaseModule/Navigation/getScreenTitle';
import { navigationRef } from '#/K3VBaseModule/Navigation/NavigationService';
import { browserPage } from '#/platform/browserPage';

const textOf = (value: unknown) => (typeof value === 'string' ? value : '');

/** Keeps the title of the web page in step with the screen in front, inside the tabs too. */
export function PageTitle() {
  const texts = useTexts();
  const appName = useSelector((state: RootState) => state.appState.appName);
  const [routeName, setRouteName] = useState('');
  const [ownTitle, setOwnTitle] = useState('');

  useEffect(() => {
    const read = () => {
      const options: { title?: unknown; headerTitle?: unknown } =
        navigationRef.getCurrentOptions() ?? {};
      setRouteName(navigationRef.getCurrentRoute()?.name ?? '');
      setOwnTitle(textOf(options.title) || textOf(options.headerTitle));
    };
    read();
    const stops = [
      navigationRef.addListener('state', read),
      navigationRef.addListener('options', read),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, []);

  const title = ownTitle || getScreenTitle(routeName, texts);
  useEffect(() => {
    browserPage.setTitle([title, appName].filter(Boolean).join(' | '));
  }, [title, appName]);
  return null;
}
