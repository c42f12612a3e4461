/*
 * Hands one provider's recommendation and its display flags from the card to its parts.
 */
import { createContext } from 'react';
import type { RecsEntity } from '@/services/entities/RecsEntity';
import { useCardContext } from '../parts/useCardContext';

/**
 * Narrowing by entityType also fixes the type of entityPayload.
 */
export type InstitutionRec = Extract<RecsEntity, { entityType: 'institution' }>;

type InstitutionRecsCard = { rec: InstitutionRec; fullScreen: boolean; isLoading: boolean };

/**
 * Null marks that no card lies above.
 */
const InstitutionRecsCardContext = createContext<InstitutionRecsCard | null>(null);

export const InstitutionRecsCardProvider = InstitutionRecsCardContext.Provider;
export const useRecsCardContext = () => useCardContext(InstitutionRecsCardContext);
