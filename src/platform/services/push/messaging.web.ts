import { buildKeys } from '../../build/buildKeys';
import { localService } from './localService';
import { messaging as withoutSdk } from './withoutSdk';

const { LOCAL_SERVICE } = buildKeys;

/** The messaging service's SDK for browsers is attached here. */
export const messaging = LOCAL_SERVICE === undefined ? withoutSdk : localService(LOCAL_SERVICE);
