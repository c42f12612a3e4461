/**
 * While `isActive` and its page is in front, the system's back action (a browser's Back, or Escape) goes to `onBack` and to
 * nobody else. Of several listeners the one that became active last gets it.
 */
export type UseBackPress = (isActive: boolean, onBack: () => void) => void;
