import { type FunctionComponent, memo, type ReactNode } from 'react';
import { isDeepEqual } from '#/K3VBaseModule/Utils/records';
import type { OrderWidgetConfig } from '../OrderStatusWidgets';
import {
  getDynamicOrderScreenProps,
  type OrderScreen,
  type WidgetName,
  type WidgetProps,
} from '../Utils/orderScreenProps';
import { type ConfiguredProps, readConfiguredProps } from './configuredProps';

/** Draws one entry of the page's list, or nothing while it has no place there. */
export type DrawWidget = (
  screen: OrderScreen,
  entry: OrderWidgetConfig,
  position: number,
) => ReactNode;

/**
 * A widget with what the server configures for it, and over that what the page gives. Polls bring
 * the same things in new records, so it is drawn again only when one of them tells something new.
 */
export function widget<Name extends WidgetName>(
  name: Name,
  Widget: FunctionComponent<ConfiguredProps & WidgetProps[Name]>,
): [WidgetName, DrawWidget] {
  const Drawn = memo(Widget, isDeepEqual);
  const draw: DrawWidget = (screen, { props, type }, position) => {
    const configured = readConfiguredProps(props);
    const given = getDynamicOrderScreenProps(screen, name, type);
    return given.showComponent ? <Drawn {...configured} {...given} key={position} /> : null;
  };
  return [name, draw];
}
