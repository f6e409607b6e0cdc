/*
 * Passes each banner to the host given with the call, or else to the one registered in module
 * state, which outlives the screens that use it.
 */
import type { ComponentProps } from 'react';
import type { Text, View } from 'react-native';
import type { MessageIcon } from '#/K3VBaseModule/Constants/Constants';

export interface Banner {
  readonly message: string;
  readonly description?: string;
  readonly backgroundColor: string;
  readonly borderColor: string;
  readonly color: string;
  readonly textColor?: string;
  readonly icon: { readonly icon: MessageIcon; readonly style: { readonly color: string } };
  /** Milliseconds. */
  readonly duration: number;
  readonly position: 'top';
  readonly titleStyle: ComponentProps<typeof Text>['style'];
  readonly containerStyle: ComponentProps<typeof View>['style'];
  readonly style: ComponentProps<typeof View>['style'];
}

/** What shows banners: a `FlashMessageHost`, or a test's list of them. */
export interface BannerHost {
  showMessage(banner: Banner): void;
}

let globalHost: BannerHost | null = null;

export function setGlobalBannerHost(host: BannerHost | null) {
  globalHost = host;
}

/**
 * With neither host present the banner is dropped silently and not queued, so messages raised
 * before a host registers, or after null was set, are lost.
 */
export const showBanner = (banner: Banner, localHost?: BannerHost | null) =>
  (localHost ?? globalHost)?.showMessage(banner);
