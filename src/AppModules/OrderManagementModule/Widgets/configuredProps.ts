import type { TextStyle, ViewStyle } from 'react-native';
import type { PromotionImageSettings } from '#/K3VBaseModule/AppState/HeaderConfigModels';
import type { IconName } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { isRecord } from '#/K3VBaseModule/Utils/records';

/** What the server's list may tell a widget. */
export interface ConfiguredProps extends PromotionImageSettings {
  readonly imageUrl?: string;
  readonly text?: string;
  readonly fontFamily?: string;
  readonly icon?: IconName;
  readonly iconColor?: string;
  readonly iconSize?: number;
  readonly customViewStyle?: ViewStyle;
  readonly customTextStyle?: TextStyle;
  readonly businessType?: string;
  readonly showOrderBrief?: boolean;
}

const KINDS: Readonly<Record<keyof ConfiguredProps, 'string' | 'number' | 'boolean' | 'object'>> = {
  imageUrl: 'string',
  webImageUrl: 'string',
  linkingUrl: 'string',
  deepLinkParams: 'object',
  trackOnClick: 'boolean',
  resizeMode: 'string',
  customImageStyle: 'object',
  customImageViewStyle: 'object',
  text: 'string',
  fontFamily: 'string',
  icon: 'string',
  iconColor: 'string',
  iconSize: 'number',
  customViewStyle: 'object',
  customTextStyle: 'object',
  businessType: 'string',
  showOrderBrief: 'boolean',
};

/** A field of the wrong kind could take the whole page down. */
export const isConfiguredProps = (props: unknown): props is ConfiguredProps =>
  isRecord(props) &&
  Object.entries(KINDS).every(([field, kind]) => [kind, 'undefined'].includes(typeof props[field]));
