import { createContext, type ReactNode, useContext, useMemo } from 'react';
import type { EmergingPathwayPayload } from '@/services/entities/EmergingPathwayPayload';

type EmergingPathwayData = { emergingPathway: EmergingPathwayPayload };

/** For readers that may stand outside a provider's pages, such as the media gallery. */
export const EmergingPathwayContext = createContext<EmergingPathwayData | undefined>(undefined);

export function EmergingPathwayProvider({ emergingPathway, children }: EmergingPathwayData & { children?: ReactNode }) {
  const value = useMemo(() => ({ emergingPathway }), [emergingPathway]);
  return <EmergingPathwayContext value={value}>{children}</EmergingPathwayContext>;
}

/** The programme provider whose pages these are. */
export function useEmergingPathwayData(): EmergingPathwayData {
  const data = useContext(EmergingPathwayContext);
  if (!data) throw new Error('useEmergingPathwayData must be used within a EmergingPathwayDataProvider');
  return data;
}
