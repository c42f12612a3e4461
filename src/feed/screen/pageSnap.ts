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
        /**
         * A browser tells of a new place only with the next frame. Until then a list whose pages have another height would
         * take the old place for that of another card, and draw and report that one.
         */
        reportPlace: (list?: Element) => list?.dispatchEvent(new Event('scroll')),
      }
    : undefined;
