/*
 * Turns a pattern's name into a vibration through expo-haptics. Notifications are looked up first,
 * then `selection`, and whatever remains is taken for an impact, so an unknown name gives a light
 * tap, not an error.
 */
import {
  ImpactFeedbackStyle,
  impactAsync,
  NotificationFeedbackType,
  notificationAsync,
  selectionAsync,
} from 'expo-haptics';
import type { TriggerHaptic } from './types';

const impacts: Readonly<Record<string, ImpactFeedbackStyle>> = {
  impactLight: ImpactFeedbackStyle.Light,
  impactMedium: ImpactFeedbackStyle.Medium,
  impactHeavy: ImpactFeedbackStyle.Heavy,
  rigid: ImpactFeedbackStyle.Rigid,
  soft: ImpactFeedbackStyle.Soft,
};

/**
 * The keys are plain strings: a name missing here, say `notificationFailure`, falls through to the
 * light impact.
 */
const notifications: Readonly<Record<string, NotificationFeedbackType>> = {
  notificationSuccess: NotificationFeedbackType.Success,
  notificationWarning: NotificationFeedbackType.Warning,
  notificationError: NotificationFeedbackType.Error,
};

export const triggerHaptic: TriggerHaptic = async (pattern) => {
  const notification = notifications[pattern];
  if (notification) return notificationAsync(notification);
  if (pattern === 'selection') return selectionAsync();
  return impactAsync(impacts[pattern] ?? ImpactFeedbackStyle.Light);
};
