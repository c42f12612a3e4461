import { initialWindowMetrics } from 'react-native-safe-area-context';

/** What lies over a detail page and hides its sections: the header above, the system's bar below. */
export const VIEWPORT_BOUNDARY = { top: 150, bottom: initialWindowMetrics?.insets.bottom ?? 0 };
