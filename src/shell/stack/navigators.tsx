/*
 * Turns on native screens and the freezing of covered ones, then passes on the libraries'
 * navigators.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { enableFreeze, enableScreens } from 'react-native-screens';

enableScreens();
enableFreeze();

export { createBottomTabNavigator, createNativeStackNavigator };
