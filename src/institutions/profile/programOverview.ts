/*
 * Turns a program's details into one flat list of badges, an icon and a text each, in a fixed
 * order.
 */
import { IconIndex } from '@/design/assets/IconIndex';
import type { EmergingPathwayProgram } from '@/services/entities/EmergingPathwayPayload';
import type { BadgeItem } from '../cards/BadgesCard';

const { Marker, Clock, Home02, Rocket } = IconIndex.v2;

/** Where, how long, when, and what about. */
export function programOverview(program: EmergingPathwayProgram): BadgeItem[] {
  const { location, duration, terms, housing_offered, program_focus } = program;
  // City and state are shown together or not at all; a city alone gives no badge.
  const place = location?.city && location.state ? [`${location.city}, ${location.state}`] : [];
  // A missing list adds no badges.
  const withIcon = (Icon: BadgeItem['Icon'], texts: readonly string[] | null | undefined) =>
    (texts ?? []).map((text) => ({ Icon, text }));
  return [
    ...withIcon(Marker, place),
    ...withIcon(Clock, duration ? [duration] : []),
    ...withIcon(Clock, terms),
    ...withIcon(Home02, housing_offered),
    ...withIcon(Rocket, program_focus),
  ];
}
