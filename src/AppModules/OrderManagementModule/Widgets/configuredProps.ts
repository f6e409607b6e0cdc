/*
 * Describes the settings that the server may give a widget and reads them from a value of unknown
 * shape. The interface serves the compiler, while a table of kinds beside it serves the reading at
 * run time, so a new setting has to be entered in both.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import type { PromotionImageSettings } from '#/K3VBaseModule/AppState/HeaderConfigModels';
import type { IconName } from '#/K3VBaseModule/UI/CustomUI/Icons/IconNames';
import { type FieldKinds, fieldsOfKind } from '#/K3VBaseModule/Utils/fieldsOfKind';

/** What the server's list may tell a widget. */
export interface ConfiguredProps extends PromotionImageSettings {
  readonly imageUrl?: string;
  readonly text?: string;
  /** The name of a face, as "bold". */
  readonly fontFamily?: string;
  readonly icon?: IconName;
  readonly iconColor?: string;
  /**
   * TextView falls back to 20 when this is absent.
   */
  readonly iconSize?: number;
  readonly customViewStyle?: ViewStyle;
  readonly customTextStyle?: TextStyle;
  readonly businessType?: string;
  readonly showOrderBrief?: boolean;
}

/**
 * The kinds name plain JavaScript types, so icon and resizeMode are listed as strings although
 * their declared types may be narrower. The entries not declared above belong to
 * PromotionImageSettings.
 */
const KINDS: FieldKinds<ConfiguredProps> = {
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

/**
 * Takes unknown, so callers can pass a server's props as they came and get a typed object back.
 */
export const readConfiguredProps = (props: unknown): ConfiguredProps => fieldsOfKind(KINDS, props);
