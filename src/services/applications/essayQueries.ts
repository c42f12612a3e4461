import { ESSAY_QUERY_KEYS } from './ESSAY_QUERY_KEYS';
import { fetchEssaysByPortal, fetchEssaysBySchool } from './essayApi';

const MINUTE = 60 * 1000;

/** Essay prompts change once a year. */
export const essayLifetime = { staleTime: 5 * MINUTE, gcTime: 10 * MINUTE };

/** The essays that each application portal asks for, and those of the student's schools. */
export const portalEssaysQuery = { queryKey: ESSAY_QUERY_KEYS.portalEssays, queryFn: () => fetchEssaysByPortal() };

/** The essays that one school asks for. */
export const schoolEssaysQuery = (inunId: number) => ({
  queryKey: ESSAY_QUERY_KEYS.schoolEssays(inunId),
  queryFn: () => fetchEssaysBySchool(inunId),
});
