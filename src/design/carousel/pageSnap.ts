import { Platform, type ViewStyle } from 'react-native';
import { debounce } from '@/core/utils/debounce';

/** In this time (ms) the list draws the page to which it was led. */
const DRAWING = 300;
const snapAgain = debounce((list: HTMLElement) => list.style.removeProperty('scroll-snap-type'), DRAWING);

/**
 * How a list comes to rest page by page in a browser, one for each swipe. Its own paging there passes over pages when the
 * swipe is quick, and also stops at the empty space that stands for pages not drawn yet.
 */
export const pageSnap =
  Platform.OS === 'web'
    ? {
        list: { scrollSnapType: 'y mandatory', overscrollBehaviorY: 'contain' } as ViewStyle,
        page: { scrollSnapAlign: 'start', scrollSnapStop: 'always' } as ViewStyle,
        /**
         * Lets `turn` lead to a page at once, also when all pages have just got another height. The list then takes the old
         * place for that of another card, and has drawn only the pages around that one: a browser that snaps would stop
         * there. It also tells of the new place only with the next frame, and the wrong card would be reported until then.
         */
        turnAtOnce: (list: HTMLElement, turn: () => void) => {
          list.style.scrollSnapType = 'none';
          turn();
          list.dispatchEvent(new Event('scroll'));
          snapAgain(list);
        },
      }
    : undefined;
