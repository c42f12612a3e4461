/*
 * Loads the pairs for a memory card and builds one MemoryGame from them, kept in state while the
 * card is mounted. The prompt's payload picks the source: static options are mapped in place, the
 * other kinds come from promptService. A failed load is reported and becomes an empty list, which
 * then takes the same path as a loaded one. During the wait for the first sync a short list is
 * dropped, and the end of the wait loads again.
 */
import { useEffect, useRef, useState } from 'react';
import { crashReporting } from '@/platform/crashReporting';
import type { UserPrompt } from '@/services/prompts/UserPrompt';
import { useAwaitsFirstSync } from '@/services/provider/useAwaitsFirstSync';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import { usePromptData } from '../PromptContext';
import { MemoryGame, type MemoryGamePair, type MemoryGameResult, PAIRS } from './MemoryGame';

type GameKind = 'mascot' | 'city' | 'static';
type StaticOption = {
  attribute_id: number;
  attribute_to_match: string;
  attribute_value_to_match: string;
  primary_color: string;
};
type MemoryPayload = { type?: string | null; options?: StaticOption[] | null };

const readPayload = ({ prompt_payload }: UserPrompt) => (prompt_payload ?? {}) as MemoryPayload;
/**
 * Falls back to 'mascot' for a missing or unknown type.
 */
const toKind = (type: string | null | undefined): GameKind => (type === 'city' || type === 'static' ? type : 'mascot');

/** The game of the card, once its pairs are known. */
export function useMemoryGame(onEnd: (result: MemoryGameResult) => void): MemoryGame | undefined {
  const { prompt } = usePromptData();
  const { promptService } = useNovariPowerSync();
  const [game, setGame] = useState<MemoryGame>();
  // The game is built once, so it goes through this ref to reach the newest render's callback when
  // it ends.
  const latestOnEnd = useRef(onEnd);
  useEffect(() => {
    latestOnEnd.current = onEnd;
  });

  // on a new phone the feed is there before the schools
  const awaitsSchools = useAwaitsFirstSync(false, 'catalogue');
  // biome-ignore lint/correctness/useExhaustiveDependencies: another drawing of the card isn't another game
  useEffect(() => {
    if (game) return;
    let isGone = false;
    const payload = readPayload(prompt);
    const kind = toKind(payload.type);

    async function loadPairs(): Promise<MemoryGamePair[]> {
      if (kind === 'static') return (payload.options ?? []).map(toPair);
      return promptService.getPromptMemory4x4GameData(kind === 'city' ? 'CITY' : 'MASCOT_NAME');
    }
    loadPairs()
      .catch((originalError) => {
        const error = originalError instanceof Error ? originalError : new Error('useMemoryGame::bootGame Failed');
        console.error(error);
        crashReporting.captureException(error, {
          extra: { originalError, gamePromptType: kind, prompt_payload: payload },
        });
        return [];
      })
      .then((pairs) => {
        // If PAIRS were 8 and 5 came back during the wait, no game would be set until
        // awaitsSchools changes and the effect reruns. Static options don't hang on the sync and
        // pass at any length.
        const isPartial = awaitsSchools && kind !== 'static' && pairs.length < PAIRS;
        if (!isGone && !isPartial) setGame(new MemoryGame(pairs, (result) => latestOnEnd.current(result)));
      });
    // A load that outlasts its effect run must not set a game.
    return () => {
      isGone = true;
    };
  }, [awaitsSchools]);
  useEffect(() => () => game?.stop(), [game]);

  return game;
}

function toPair(option: StaticOption): MemoryGamePair {
  return {
    attributeId: option.attribute_id,
    attributeToMatch: option.attribute_to_match,
    attributeValueToMatch: option.attribute_value_to_match,
    primaryColor: option.primary_color,
  };
}
