import { createNavigatorFactory } from '@react-navigation/native';
import { WebTabs } from './WebTabs';

export const TabNavigator = createNavigatorFactory(WebTabs)();
