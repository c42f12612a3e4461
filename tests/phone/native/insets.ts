/** What the status bar and the line for gestures take of the window. */
export const insets = { top: 24, right: 0, bottom: 24, left: 0 };
