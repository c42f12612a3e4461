import { useMemo } from 'react';
import { type Icon, IconIndex } from '@/design/assets/IconIndex';
import type { EmergingPathwayProgram } from '@/services/entities/EmergingPathwayPayload';
import { useEmergingPathwayData } from '../EmergingPathwayContext';
import { EmergingPathwayBadgesCard } from './BadgesCard';
import { collectTexts } from './providerTexts';

type Read = Parameters<typeof collectTexts>[1];

const readers: Read[] = [];

/** Whether the programs say anything that one of these cards shows. */
export const hasFastFacts = (programs: readonly EmergingPathwayProgram[]): boolean =>
  readers.some((read) => collectTexts(programs, read).length > 0);

/** What all programs together say about one thing. */
function aggregateCard(title: string, Icon: Icon, read: Read) {
  readers.push(read);
  return function AggregateCard() {
    const { programs } = useEmergingPathwayData().emergingPathway;
    const data = useMemo(() => collectTexts(programs, read).map((text) => ({ Icon, text })), [programs]);
    return <EmergingPathwayBadgesCard title={title} data={data} />;
  };
}

const { Stars, Clock, Wallet04, Home02 } = IconIndex.v2;

export const EmergingPathwayFocuses = aggregateCard('Focuses', Stars, ({ program_focus }) => program_focus ?? []);
export const EmergingPathwayProgramsOffered = aggregateCard('Programs offered', Clock, ({ duration, terms }) => [
  duration,
  ...(terms ?? []),
]);
export const EmergingPathwayCostAndFinancing = aggregateCard(
  'Cost and financing',
  Wallet04,
  ({ payment_options, finance_options }) => [...(payment_options ?? []), ...(finance_options ?? [])],
);
export const EmergingPathwayHousing = aggregateCard('Housing', Home02, ({ housing_offered }) => housing_offered ?? []);
