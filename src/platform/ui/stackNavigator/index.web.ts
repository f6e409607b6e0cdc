import { createNavigatorFactory } from '@react-navigation/native';
import type { StackScreenOptions } from './types';
import { WebStack } from './WebStack';

export const RootNavigator = createNavigatorFactory(WebStack)();

export const stackOptions = (options: StackScreenOptions): StackScreenOptions => options;
