/*
 * Starts the phone's vibrations and returns at once, without waiting for them. Each promise is
 * dropped by void, and its refusal goes to ignore, as it would otherwise surface as an unhandled
 * rejection.
 */
import {
  ImpactFeedbackStyle,
  impactAsync,
  NotificationFeedbackType,
  notificationAsync,
  selectionAsync,
} from 'expo-haptics';
import type { Haptics } from './haptics.types';

/**
 * The keys are the strengths that impact accepts, so it can look its style up directly.
 */
const impacts = {
  soft: ImpactFeedbackStyle.Soft,
  light: ImpactFeedbackStyle.Light,
  medium: ImpactFeedbackStyle.Medium,
  heavy: ImpactFeedbackStyle.Heavy,
};

/** A phone without a vibrator, or one set to silent, refuses: nobody waits for the answer. */
const ignore = () => undefined;

export const haptics: Haptics = {
  selection: () => void selectionAsync().catch(ignore),
  impact: (strength) => void impactAsync(impacts[strength]).catch(ignore),
  success: () => void notificationAsync(NotificationFeedbackType.Success).catch(ignore),
  warning: () => void notificationAsync(NotificationFeedbackType.Warning).catch(ignore),
  error: () => void notificationAsync(NotificationFeedbackType.Error).catch(ignore),
};
