import { reachable } from '../../network/reachable';

const LAYER = `position: fixed; inset: 0; width: 100%; height: 100%; max-width: none; max-height: none;
  margin: 0; padding: 0; border: 0; background: none; color-scheme: normal;`;

/**
 * Lays a page of the local back end over the whole app, as a phone's system would, until it posts
 * its answer. Nothing is the answer of whoever closes it, and of a workflow test, which has no page.
 */
export async function askInFrame(address: string, title: string): Promise<unknown> {
  if (typeof document === 'undefined') return undefined;
  const layer = document.createElement('dialog');
  const frame = document.createElement('iframe');
  layer.style.cssText = LAYER;
  frame.style.cssText = LAYER;
  frame.title = title;
  frame.src = reachable(address);
  layer.append(frame);
  document.body.append(layer);
  layer.showModal();
  const closing = new AbortController();
  try {
    return await new Promise((resolve, reject) => {
      const listen = ({ source, data }: MessageEvent<unknown>) =>
        source !== null && source === frame.contentWindow && resolve(data);
      window.addEventListener('message', listen, closing);
      layer.addEventListener('close', () => resolve(undefined));
      // Without the back end there is no page that could answer.
      frame.addEventListener(
        'load',
        () => frame.contentDocument ?? reject(new Error(`No page at ${address}`)),
      );
    });
  } finally {
    closing.abort();
    layer.remove();
  }
}
