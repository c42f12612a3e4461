/*
 * Gathers what all programs of a provider say about one subject and shows it as a card of badges.
 * The table `facts` holds a title, an icon and a reader for each card; `AggregateCard` runs the
 * reader over the programs from the context. `hasFastFacts` uses the same readers, so its answer
 * agrees with whether at least one card has something to show.
 */
import { useMemo } from 'react';
import { type Icon, IconIndex } from '@/design/assets/IconIndex';
import type { EmergingPathwayProgram } from '@/services/entities/EmergingPathwayPayload';
import { useEmergingPathwayData } from '../EmergingPathwayContext';
import { EmergingPathwayBadgesCard } from './BadgesCard';
import { collectTexts } from './providerTexts';

/**
 * The reader's type is taken from `collectTexts`, so the two can't drift apart.
 */
type Fact = { title: string; Icon: Icon; read: Parameters<typeof collectTexts>[1] };

const { Stars, Clock, Wallet04, Home02 } = IconIndex.v2;

/**
 * `satisfies` checks each entry but keeps the exact keys, so a misspelt `facts.housng` fails to
 * compile. A new entry counts in `hasFastFacts` at once, and needs a card of its own below.
 */
const facts = {
  focuses: { title: 'Focuses', Icon: Stars, read: ({ program_focus }) => program_focus ?? [] },
  programsOffered: {
    title: 'Programs offered',
    Icon: Clock,
    // One text and a list become a single list, the duration first; missing terms add nothing.
    read: ({ duration, terms }) => [duration, ...(terms ?? [])],
  },
  costAndFinancing: {
    title: 'Cost and financing',
    Icon: Wallet04,
    read: ({ payment_options, finance_options }) => [...(payment_options ?? []), ...(finance_options ?? [])],
  },
  housing: { title: 'Housing', Icon: Home02, read: ({ housing_offered }) => housing_offered ?? [] },
} satisfies Record<string, Fact>;

/** Whether the programs say anything that one of these cards shows. */
export const hasFastFacts = (programs: readonly EmergingPathwayProgram[]): boolean =>
  Object.values(facts).some(({ read }) => collectTexts(programs, read).length > 0);

export const EmergingPathwayFocuses = () => <AggregateCard {...facts.focuses} />;
export const EmergingPathwayProgramsOffered = () => <AggregateCard {...facts.programsOffered} />;
export const EmergingPathwayCostAndFinancing = () => <AggregateCard {...facts.costAndFinancing} />;
export const EmergingPathwayHousing = () => <AggregateCard {...facts.housing} />;

/** What all programs together say about one thing. */
function AggregateCard({ title, Icon, read }: Fact) {
  const { programs } = useEmergingPathwayData().emergingPathway;
  // `Icon` and `read` come from the table above and stay the same objects between renders, so the
  // texts are gathered again only for other programs.
  const data = useMemo(() => collectTexts(programs, read).map((text) => ({ Icon, text })), [programs, Icon, read]);
  return <EmergingPathwayBadgesCard title={title} data={data} />;
}
