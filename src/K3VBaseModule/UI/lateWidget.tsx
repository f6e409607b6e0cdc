import { type FunctionComponent, useEffect, useState } from 'react';
import { download } from '#/K3VBaseModule/Store/download';
import { reportFailure } from '#/platform/services/reportFailure';

/**
 * A widget whose code is fetched once it has a place on the page. Where that fails the page does
 * without, until the widget is told something new. It is fetched no sooner than `start` has resolved.
 */
export function lateWidget<Props extends object>(
  load: () => Promise<FunctionComponent<Props>>,
  start?: () => Promise<void>,
) {
  async function fetchIt() {
    await start?.();
    return download(load);
  }
  let loaded: FunctionComponent<Props> | undefined;
  return function LateWidget(props: Props) {
    const [Widget, setWidget] = useState(() => loaded);
    useEffect(() => {
      if (Widget) return;
      let isGone = false;
      fetchIt().then((code) => {
        loaded = code;
        if (!isGone) setWidget(() => code);
      }, reportFailure);
      return () => {
        isGone = true;
      };
    }, [Widget, props]);
    return Widget ? <Widget {...props} key="loaded" /> : null;
  };
}
