import type { Icon } from '@/design/assets/IconIndex';

/** Icons of the badges on summary cards, by the badge's code. No badge has one yet. */
export const BadgeIconIndex: Partial<Record<string, Icon>> = {};

export const getBadgeByCode = (code: string): Icon | undefined => BadgeIconIndex[code];
