import { Platform, type ViewStyle } from 'react-native';

/**
 * How the feed comes to rest page by page in a browser. The list's own paging there also stops at the empty space that
 * stands for pages not drawn yet: a quick swipe would end at the top of the feed.
 */
export const pageSnap =
  Platform.OS === 'web'
    ? {
        list: { scrollSnapType: 'y mandatory', overscrollBehaviorY: 'contain' } as ViewStyle,
        page: { scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle,
      }
    : undefined;
