/*
 * Hands a school's recommendation and its display state to the parts of its card. The context
 * starts as null, so `useRecsCardContext` throws outside a `RecsCardProvider`.
 */
import { createContext } from 'react';
import type { RecsEntity } from '@/services/entities/RecsEntity';
import { useCardContext } from '../parts/useCardContext';

export type SchoolRec = Extract<RecsEntity, { entityType: 'school' }>;

type RecsCard = {
  rec: SchoolRec;
  fullScreen: boolean;
  isLoading: boolean;
  onApplyPress?: (rec: RecsEntity) => void;
};

const RecsCardContext = createContext<RecsCard | null>(null);

export const RecsCardProvider = RecsCardContext.Provider;
export const useRecsCardContext = () => useCardContext(RecsCardContext);
