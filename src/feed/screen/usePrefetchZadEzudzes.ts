/*
 * Fills the query cache with the games behind quiz previews among the prompts, so that a later
 * read under the same key can find them there. An effect runs again when the prompts, the client
 * or the game service change. It takes the school's id from a preview, turns it into query
 * parameters and starts the request without waiting for the answer.
 */
import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { useGetGameQuery } from '@/services/games/useGetGameQuery';
import type { UserPrompt } from '@/services/prompts/UserPrompt';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import { getQuizParams, readQuizSchool } from '../prompts/quiz/quizParams';

/** Has the quiz behind each preview ready before its card comes. */
export function usePrefetchZadEzudzes(prompts: readonly UserPrompt[]): void {
  const queryClient = useQueryClient();
  const { gameService } = useNovariPowerSync();

  useEffect(() => {
    if (!gameService.getGame) return;
    for (const prompt of prompts) {
      if (prompt.prompt_type !== 'preview-wq') continue;
      const inunId = readQuizSchool(prompt)?.inun_id;
      if (!inunId) {
        console.warn(`The prompt ${prompt.prompt_id} doesn't have school info`);
        return;
      }
      const params = getQuizParams(inunId);
      // Key and request share the same params, so the result lands where useGetGameQuery's key
      // points. A failure ends in a warning, not in an unhandled rejection.
      queryClient
        .query({
          queryKey: useGetGameQuery.getKey(params),
          queryFn: () => useGetGameQuery.queryFn(gameService, params),
          staleTime: 'static',
        })
        .catch((error) => console.warn('[usePrefetchZadEzudzes] prefetch failed', error));
    }
  }, [prompts, queryClient, gameService]);
}
