import type { Href } from 'expo-router';
import { type Icon, IconIndex } from '@/design/assets/IconIndex';

export type MenuEntry = { key: string; name: string; icon: Icon; route: Extract<Href, string> };

/** A tab: it leads to a page, or opens a menu of pages. */
export type MenuGroup = { key: string; name: string; icon: Icon } & (
  | {
      route: string;
      /** The page of `route`, named so that no other page of the same address can answer */
      page: Extract<Href, string>;
      /** What a press opens while that page is in front */
      hub?: Extract<Href, string>;
      items?: undefined;
    }
  | { items: MenuEntry[]; route?: undefined }
);

const { v2 } = IconIndex;

export const menuGroups: MenuGroup[] = [
  {
    key: 'home',
    name: 'Bulletin',
    icon: v2.Bulletin,
    route: '/home',
    page: '/(authenticated)/(tabs)/home/bulletin',
  },
  {
    key: 'explore',
    name: 'Explore',
    icon: IconIndex.Explore,
    items: [
      { key: 'swipes', name: 'Discover', icon: v2.Hand, route: '/explore/swipes' },
      { key: 'highlights', name: 'Highlights', icon: v2.MessageHeartSquare, route: '/explore/highlights' },
      { key: 'quizzes', name: 'Games', icon: v2.MagicWand, route: '/explore/games' },
      { key: 'scholarships', name: 'Scholarships', icon: v2.Dollar, route: '/explore/scholarships' },
    ],
  },
  {
    key: 'schools',
    name: 'Schools',
    icon: v2.Schools,
    route: '/schools/list',
    page: '/(authenticated)/(tabs)/schools/list',
    hub: '/(authenticated)/(tabs)/schools',
  },
];

/** The addresses that belong to a tab: on each of them, and below, it shows as active. */
export function getRoutes(group: MenuGroup): string[] {
  return group.items ? group.items.map(({ route }) => route) : [group.route];
}
