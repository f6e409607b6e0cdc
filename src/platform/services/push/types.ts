import type { OrUnavailable } from '../recorder';

/** Android's channel for all that the app shows; `app.config.ts` names it too, and the icons. */
export const ORDERS_CHANNEL = 'orders_id';

/** Every value of a push's data is a text. */
export type PushData = Readonly<Record<string, string>>;

/** A push as the messaging service delivers it. */
export interface PushMessage {
  readonly id?: string;
  readonly notification?: { readonly title?: string; readonly body?: string };
  readonly data?: PushData;
}

/** What the app itself asks the device to show. */
export interface LocalNotification {
  /** The id of the push that it shows. */
  readonly id?: string;
  readonly title: string;
  readonly message: string;
  /** Comes back with the tap. */
  readonly data?: PushData;
  readonly color: string;
}

type Listener<Value> = (value: Value) => void;

/** What the messaging service tells; a listener stays for the life of the app. */
export interface PushListeners {
  readonly onMessage: Listener<PushMessage>;
  /** The app is not in front. */
  readonly onBackgroundMessage: Listener<PushMessage>;
  /** A tap on a push brought the app to the front. */
  readonly onOpened: Listener<PushMessage>;
  /** A tap on what `show` showed. */
  readonly onLocalTap: Listener<PushData>;
  /** The device has another address than `token` told. */
  readonly onNewToken: Listener<string>;
}

export interface PushService {
  /** Asks the person, where he wasn't asked yet. Android lists the channel by its name. */
  requestPermission(channelName: string): Promise<OrUnavailable<boolean>>;
  hasPermission(): Promise<OrUnavailable<boolean>>;
  /** The address of this device, once the service has given it one. */
  token(): Promise<OrUnavailable<string | null>>;
  /** The push whose tap started the app. */
  opening(): Promise<PushMessage | null>;
  listen(listeners: PushListeners): void;
  show(notification: LocalNotification): void;
  clearDelivered(): void;
}
