import type { ComponentRef } from 'react';
import type { View } from 'react-native';

type Target = ComponentRef<typeof View> | null;

/** Keyboard and screen reader go on at the view. */
export type MoveFocus = (view: Target) => void;

/**
 * For a view that has just appeared over the page: keyboard and screen reader go into it. What it returns leads them
 * back to where they were, once the view is gone.
 */
export type HoldFocus = (view: Target) => (() => void) | undefined;
