/*
 * Passes calls for the marketing service to the shared recorder, each under its own method name,
 * and returns what the recorder answers. Campaign presses go the other way: listeners gather in a
 * set that the module holds, and campaignClicked hands a press to them.
 */
import { record } from './recorder';

const SERVICE = 'marketing';

export interface MarketingProperties {
  readonly attributes: Readonly<Record<string, unknown>>;
  /** ISO 8601 texts. */
  readonly dateAttributes: Readonly<Record<string, string>>;
  readonly isNonInteractive: boolean;
}

export interface GeoLocation {
  readonly latitude: number;
  readonly longitude: number;
}

/** A press on a campaign that the service showed inside the app. */
export interface CampaignClick {
  readonly action?: {
    readonly navigationType?: string | null;
    readonly navigationUrl?: string | null;
  } | null;
}

type ClickListener = (click: CampaignClick) => void;
/**
 * Lives as long as the module does, and onCampaignClick offers no way to leave it. A set holds the
 * same function once, so registering it twice still brings one call for each press.
 */
const clickListeners = new Set<ClickListener>();

/** The marketing service's SDK is attached here. */
export const marketing = {
  start: (appId: string) => record(SERVICE, 'start', appId),
  startInbox: (appId: string) => record(SERVICE, 'startInbox', appId),
  enableLogs: () => record(SERVICE, 'enableLogs'),
  enableAdIdTracking: () => record(SERVICE, 'enableAdIdTracking'),
  disable: () => record(SERVICE, 'disable'),

  // The void keeps the set itself from being handed to the caller.
  onCampaignClick: (listener: ClickListener) => void clickListeners.add(listener),
  /** What the SDK calls when a person presses a campaign. */
  campaignClicked(click: CampaignClick) {
    // Listeners run at once, in the order they were added. A press isn't stored, so a listener
    // added later doesn't hear of it.
    for (const listener of clickListeners) listener(click);
  },
  showInApp: () => record(SERVICE, 'showInApp'),

  setAppStatus: (status: 'install' | 'update') => record(SERVICE, 'setAppStatus', status),
  setUniqueId: (id: string) => record(SERVICE, 'setUniqueId', id),
  setAlias: (id: string) => record(SERVICE, 'setAlias', id),
  logout: () => record(SERVICE, 'logout'),
  setFirstName: (name: string) => record(SERVICE, 'setFirstName', name),
  setLastName: (name: string) => record(SERVICE, 'setLastName', name),
  setEmail: (email: string) => record(SERVICE, 'setEmail', email),
  setContactNumber: (phone: string) => record(SERVICE, 'setContactNumber', phone),
  setAttribute: (name: string, value: string | boolean) =>
    record(SERVICE, 'setAttribute', name, value),
  setDateAttribute: (name: string, isoDate: string) =>
    record(SERVICE, 'setDateAttribute', name, isoDate),
  setLocationAttribute: (name: string, location: GeoLocation) =>
    record(SERVICE, 'setLocationAttribute', name, location),

  /** The token is left out: whoever holds it can send to this device. */
  passPushToken: (_token: string) => record(SERVICE, 'passPushToken'),
  registerForPush: () => record(SERVICE, 'registerForPush'),

  // The properties may be undefined, and are then passed on as such, not replaced by an empty
  // object.
  trackEvent: (name: string, properties: MarketingProperties | undefined) =>
    record(SERVICE, 'trackEvent', name, properties),
};
