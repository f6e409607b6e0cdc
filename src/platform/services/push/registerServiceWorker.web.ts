/** Where the messaging SDK looks for it. */
const SCRIPT = '/firebase-messaging-sw.js';

const describe = ({ scope, active }: ServiceWorkerRegistration) => ({
  scope,
  active: active !== null,
});

/** Lets a site receive pushes while none of its pages is open. */
export async function register(): Promise<ServiceWorkerRegistration | undefined> {
  if (!('serviceWorker' in navigator)) return undefined;
  try {
    const held = (await navigator.serviceWorker.getRegistrations()).find(({ active }) =>
      active?.scriptURL.endsWith(SCRIPT),
    );
    if (held) {
      console.info('Service Worker already registered:', describe(held));
      return held;
    }
    const registration = await navigator.serviceWorker.register(SCRIPT);
    console.info('Service Worker successfully registered:', describe(registration));
    return registration;
  } catch (failure) {
    console.error('Failed to register Service Worker:', failure);
    return undefined;
  }
}
