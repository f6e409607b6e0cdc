/*
 * Registers `Gallery` as the app's root component as soon as it loads.
 */
import registerRootComponent from 'expo/src/launch/registerRootComponent';
import { Gallery } from './Gallery';

registerRootComponent(Gallery);
