/*
 * Adds test ids and the props of `roleKeys` to a pressable that shows no press. No role is
 * assumed, and callers can override the `roleKeys` props.
 */
import { Pressable, type PressableProps } from 'react-native';
import type { TestIdProps } from '#/K3VBaseModule/UI/Theme/KitProps';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { roleKeys } from '#/platform/ui/roleKeys';

type K3VTouchableWithoutFeedbackProps = Omit<PressableProps, 'id'> & Omit<TestIdProps, 'webID'>;

export const K3VTouchableWithoutFeedback = ({
  screenName,
  id,
  ...rest
}: K3VTouchableWithoutFeedbackProps) => (
  <Pressable {...roleKeys(rest.role)} {...rest} {...setTestId(screenName, id)} />
);
