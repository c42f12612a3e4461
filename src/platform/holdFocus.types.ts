import type { ComponentRef } from 'react';
import type { View } from 'react-native';

/**
 * For a view that has just appeared over the page: keyboard and screen reader go into it. What it returns leads them
 * back to where they were, once the view is gone.
 */
export type HoldFocus = (view: ComponentRef<typeof View> | null) => (() => void) | undefined;
