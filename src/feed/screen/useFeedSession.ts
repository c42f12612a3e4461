import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { AppState } from 'react-native';
import { useCTikoService } from '@/assistant/useCTikoService';
import { getReadingTime, useSendScreenMessage } from '@/assistant/useSendScreenMessage';
import { debounce } from '@/core/utils/debounce';
import { cloudinaryUtils } from '@/design/images/cloudinaryUtils';
import { imageCache } from '@/design/images/imageCache';
import { useExploreTutorialOptional } from '@/explore/tutorial/ExploreTutorialProvider';
import { haptics } from '@/platform/haptics';
import type { UserPrompt } from '@/services/prompts/UserPrompt';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import { usePrefetchSchoolDetails } from '@/services/schools/usePrefetchSchoolDetails';
import { getMediaAddress } from '../prompts/base/mediaPayload';
import { drawNow } from '../prompts/InTurn';
import { FeedSession, type FeedStage } from './FeedSession';

/** So many cards ahead have their picture already. */
const PICTURES_AHEAD = 4;

/** Tiko speaks when the page has rested so long (ms): who leafs through the cards gets no word on each. */
const HINT_PAUSE = 500;

/** No hint stands longer (ms): a silence that is as long keeps older ones from coming back. */
const LONGEST_HINT = 5000;

type Screen = Pick<FeedStage, 'scrollTo' | 'flash' | 'askForReview'> & { celebrate: () => void };

/** The visit to the feed, joined to what the screen and the rest of the app do for it. */
export function useFeedSession(prompts: readonly UserPrompt[], screen: Screen): FeedSession {
  const { promptService, schoolService } = useNovariPowerSync();
  const tutorial = useExploreTutorialOptional();
  const { sendMessage, clearMessage } = useCTikoService();
  const sendScreenMessage = useSendScreenMessage();
  const { prefetchSchoolDetails } = usePrefetchSchoolDetails();

  const hint = useRef<() => void>(undefined);
  const isOpen = useRef(false);
  const [speakAtRest] = useState(() =>
    debounce(() => {
      if (!isOpen.current) return;
      hint.current?.();
      hint.current = undefined;
    }, HINT_PAUSE),
  );
  const hasSpoken = useRef(false);
  const endOfHint = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [prepared] = useState(() => new WeakSet<UserPrompt>());
  const stage: FeedStage = {
    ...screen,
    celebrateSuperLike: () => {
      haptics.success();
      const text = 'You just used a Super Like! Careful - use these wisely!';
      sendMessage({ text, priority: 'immediate', showOnScreens: 'any', timeout: 4000 });
      screen.celebrate();
    },
    move: (coming) => {
      drawNow(coming?.user_prompt_uuid);
      if (hint.current) speakAtRest();
    },
    hint: (getText, { prompt_type }) => {
      // the words on the card before go at once; a film hides them anyway
      if (hasSpoken.current && prompt_type !== 'video') {
        hasSpoken.current = false;
        sendScreenMessage({ text: '', priority: 'low', timeout: LONGEST_HINT });
      }
      clearTimeout(endOfHint.current);
      hint.current = () => {
        const text = getText();
        if (text) {
          hasSpoken.current = true;
          sendScreenMessage({ text, priority: 'low' });
          endOfHint.current = setTimeout(() => session.stopExplaining(), getReadingTime(text));
        } else if (prompt_type !== 'video') clearMessage();
      };
      speakAtRest();
    },
    prepare: (index, all) => {
      const sponsored = all[index]?.sponsored;
      if (sponsored?.entity_type === 'school' && sponsored.entity_id) {
        prefetchSchoolDetails(Number(sponsored.entity_id));
      }
      const next = all.slice(index + 1, index + 1 + PICTURES_AHEAD).filter((prompt) => !prepared.has(prompt));
      for (const prompt of next) prepared.add(prompt);
      void imageCache.prefetch(next.flatMap(getPicture));
    },
    getTutorial: () => tutorial,
  };
  const latest = useRef(stage);
  useLayoutEffect(() => {
    latest.current = stage;
  });

  const [session] = useState(() => new FeedSession({ promptService, schoolService }, () => latest.current));
  // before anything is drawn, or the first page would be an empty one
  useLayoutEffect(() => session.setPrompts(prompts), [session, prompts]);

  useFocusEffect(
    useCallback(() => {
      isOpen.current = true;
      void session.setInSight(true);
      // a word that comes late would wipe out what Tiko says on the next page: it waits until the student is back
      if (hint.current) speakAtRest();
      return () => {
        isOpen.current = false;
        void session.setInSight(false);
      };
    }, [session, speakAtRest]),
  );
  useEffect(() => {
    const subscription = AppState.addEventListener('change', () => promptService.storeLooks?.());
    return () => subscription.remove();
  }, [promptService]);

  return session;
}

function getPicture(prompt: UserPrompt): string[] {
  const address = prompt.prompt_type === 'image' || prompt.prompt_type === 'career' ? getMediaAddress(prompt) : null;
  return address ? [cloudinaryUtils.toImage(address)] : [];
}
