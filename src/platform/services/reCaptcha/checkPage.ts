/** A page that begins a check as soon as it is there, and posts what comes of it. */
export const checkPage = (siteKey: string, script: string) => `<!doctype html>
<html lang="en">
<meta name="viewport" content="width=device-width">
<style>
  html, body { height: 100%; margin: 0; background: transparent }
  .grecaptcha-badge { visibility: hidden }
</style>
<div id="check"></div>
<script>
  const tell = (event) => (token) =>
    ReactNativeWebView.postMessage(JSON.stringify({ event, token }));
  const start = () => grecaptcha.ready(() => {
    const id = grecaptcha.render('check', {
      sitekey: ${JSON.stringify(siteKey)},
      size: 'invisible',
      theme: 'light',
      callback: tell('verify'),
      'expired-callback': tell('expire'),
      'error-callback': tell('error'),
      'close-callback': tell('close'),
    });
    grecaptcha.execute(id);
  });
  document.addEventListener('click', ({ target }) =>
    target.closest('body *') || tell('pressBeside')());
</script>
<script src="${script}" onload="start()" onerror="tell('error')()"></script>
</html>`;
