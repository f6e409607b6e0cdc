/*
 * Lets callers name a refresh control by `screenName` and `id`; all other props pass through after
 * the test id and win where both set the same one.
 */
import type { RefreshControlProps } from 'react-native';
import type { TestIdProps } from '#/K3VBaseModule/UI/Theme/KitProps';
import { setTestId } from '#/K3VBaseModule/UI/Theme/setTestId';
import { RefreshControl } from '#/platform/ui/refreshControl';

type K3VRefreshControlProps = Omit<RefreshControlProps, 'id'> & Omit<TestIdProps, 'webID'>;

/** Pull to refresh, with a test id. */
export const K3VRefreshControl = ({ screenName, id, ...rest }: K3VRefreshControlProps) => (
  <RefreshControl {...setTestId(screenName, id)} {...rest} />
);
