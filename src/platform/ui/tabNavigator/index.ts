import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';

export const TabNavigator = createBottomTabNavigator();
