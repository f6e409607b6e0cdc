import type { TextStyle, ViewStyle } from 'react-native';
import type { PromotionImageSettings } from '#/K3VBaseModule/AppState/HeaderConfigModels';
import type { IconName } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { isRecord } from '#/K3VBaseModule/Utils/records';

/** What the server's list may tell a widget. */
export interface ConfiguredProps extends PromotionImageSettings {
  readonly imageUrl?: string;
  readonly text?: string;
  /** The name of a face, as "bold". */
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

const KIND_OF = new Map<string, string>(Object.entries(KINDS));

const isUsable = ([field, value]: readonly [string, unknown]) =>
  typeof value === (KIND_OF.get(field) ?? typeof value);

const isConfiguredProps = (props: object): props is ConfiguredProps =>
  Object.entries(props).every(isUsable);

/** Without the fields of a wrong kind: one of them could take the whole page down. */
export function readConfiguredProps(props: unknown): ConfiguredProps {
  const usable = Object.fromEntries(Object.entries(isRecord(props) ? props : {}).filter(isUsable));
  return isConfiguredProps(usable) ? usable : {};
}
