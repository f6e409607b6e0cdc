/** A script that a page loads from here; it finds its own pages beside itself. */
export const scriptAnswer = (script: string) =>
  new Response(`(() => {\n${script}\n})();`, {
    headers: { 'content-type': 'text/javascript; charset=utf-8', 'cache-control': 'no-store' },
  });

/** The provider's client for sites: a card in the page's corner, which holds the provider's sheet. */
export const ONE_TAP_CLIENT = `
  const sheet = new URL('../social/sheet/google', document.currentScript.src);
  let options = {};
  let frame;

  function cancel() {
    frame?.remove();
    frame = undefined;
  }

  addEventListener('message', ({ source, data }) => {
    if (!frame || source !== frame.contentWindow) return;
    cancel();
    if (data.token) options.callback?.({ credential: data.token, select_by: 'user' });
  });

  function prompt(onNotification) {
    cancel();
    frame = document.createElement('iframe');
    frame.src = sheet;
    frame.title = 'Sign in with Google';
    frame.style = 'position: fixed; inset: 16px 16px auto auto; z-index: 2147483647; border: 0;' +
      'width: min(360px, calc(100vw - 32px)); height: 380px; border-radius: 14px;' +
      'box-shadow: 0 8px 40px rgb(0 0 0 / 35%)';
    document.body.append(frame);
    onNotification?.({ isDisplayMoment: () => true, isDisplayed: () => true });
  }

  globalThis.google = {
    ...globalThis.google,
    accounts: {
      id: {
        initialize(given) { options = given; },
        prompt,
        cancel,
      },
    },
  };`;

/** The captcha's client. Its frame shows only when there is a challenge, above everything else. */
export const CAPTCHA_CLIENT = `
  const challenge = new URL('challenge', document.currentScript.src);
  const widgets = [];

  function reset(id = 0) {
    widgets[id]?.dialog?.remove();
    widgets[id]?.tick?.(false);
    if (widgets[id]) widgets[id].dialog = undefined;
  }

  // A box to tick, in its place on the page. As with the real one, a tick holds for two minutes.
  function drawBox(widget, id, place) {
    const box = Object.assign(document.createElement('input'), { type: 'checkbox' });
    const label = document.createElement('label');
    const isDark = widget.options.theme === 'dark';
    box.style = 'width: 24px; height: 24px; margin: 0';
    label.style = 'display: flex; align-items: center; gap: 12px; box-sizing: border-box;' +
      'width: 304px; height: 78px; padding: 0 16px; border: 1px solid #8884; border-radius: 3px;' +
      'font: 14px system-ui, sans-serif; color-scheme: ' +
      (isDark ? 'dark; background: #222; color: #fff' : 'light; background: #f9f9f9; color: #000');
    label.append(box, 'I’m not a robot');
    place.append(label);

    let expiry;
    widget.tick = (isTicked) => {
      clearTimeout(expiry);
      box.checked = isTicked;
      if (!isTicked) return;
      expiry = setTimeout(() => {
        box.checked = false;
        widget.options['expired-callback']?.();
      }, 120_000);
    };
    box.addEventListener('change', () => {
      const isTicked = !box.checked;
      box.checked = isTicked;
      if (!isTicked) execute(id);
    });
  }

  function render(place, options) {
    const widget = { options };
    const id = widgets.push(widget) - 1;
    if (options.size === 'normal') drawBox(widget, id, place);
    return id;
  }

  function execute(id = 0) {
    reset(id);
    const { options } = widgets[id];
    const dialog = document.createElement('dialog');
    const frame = document.createElement('iframe');
    dialog.style = 'padding: 0; border: 0; border-radius: 14px; overflow: hidden';
    frame.style = 'display: block; width: min(340px, 86vw); height: 330px; border: 0';
    frame.src = challenge;
    frame.title = 'Are you a person?';
    dialog.append(frame);
    document.body.append(dialog);
    widgets[id].dialog = dialog;

    const end = (event, detail) => {
      if (!dialog.isConnected) return;
      reset(id);
      if (event === 'callback') widgets[id].tick?.(true);
      options[event]?.(detail);
    };
    dialog.addEventListener('cancel', () => end('close-callback'));
    dialog.addEventListener('click', ({ target }) => {
      if (target === dialog) end('close-callback');
    });

    let hasSpoken = false;
    const take = ({ source, data }) => {
      if (!dialog.isConnected) removeEventListener('message', take);
      else if (source === frame.contentWindow) {
        hasSpoken = true;
        if (data.event === 'challenge') dialog.showModal();
        else end(data.event, data.token);
      }
    };
    addEventListener('message', take);
    // A frame that could not be fetched loads all the same, and says nothing.
    frame.addEventListener('load', () =>
      setTimeout(() => hasSpoken || end('error-callback'), 1000),
    );
  }

  globalThis.grecaptcha = {
    ready: (then) => setTimeout(then),
    render,
    execute,
    reset,
  };`;
