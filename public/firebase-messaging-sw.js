// Shows the pushes that arrive while no page of the site is open.

self.addEventListener('push', (event) => {
  const { notification, data } = event.data?.json() ?? {};
  if (!notification) return;
  const { title = '', body } = notification;
  event.waitUntil(self.registration.showNotification(title, { body, data }));
});

self.addEventListener('notificationclick', (event) => {
  event.notification.close();
  event.waitUntil(
    self.clients.matchAll({ type: 'window' }).then(([page]) => {
      return page ? page.focus() : self.clients.openWindow('/');
    }),
  );
});
