import type { EmergingPathwayPayload, EmergingPathwayProgram } from '@/services/entities/EmergingPathwayPayload';

type Program = EmergingPathwayProgram;
type Value = string | null | undefined;

/** What the programs say about one thing, each text once, in their order. */
export function collectTexts(
  programs: readonly Program[] | null | undefined,
  read: (program: Program) => readonly Value[],
): string[] {
  return [...new Set((programs ?? []).flatMap(read))].filter((text) => !!text) as string[];
}

export function countPrograms(programs: readonly Program[] | null | undefined): string {
  const count = programs?.length ?? 0;
  if (count === 0) return 'No programs';
  return count === 1 ? '1 Program' : `${count} Programs`;
}

/** Where the provider is, or how it teaches. */
export function placeOf({ location }: Pick<EmergingPathwayPayload, 'location'>): string {
  const place = location?.physical_location;
  return place ? [place.city, place.state].filter(Boolean).join(', ') : (location?.type ?? '');
}

/** For the map; empty without a physical location. */
export function addressOf({ location }: Pick<EmergingPathwayPayload, 'location'>): string {
  const place = location?.physical_location;
  return place ? [place.address, place.city, place.state].filter(Boolean).join(', ') : '';
}

/** "PAID" is an apprenticeship that pays its students, or a price that nobody knows. */
export function costOf({ program_cost }: Pick<Program, 'program_cost'>): string {
  if (!program_cost?.paid) return 'FREE';
  return program_cost.tuition ? `$${program_cost.tuition}` : 'PAID';
}
