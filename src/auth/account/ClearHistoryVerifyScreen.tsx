/*
 * Reads the chosen parts from the route parameters, names them in the question and clears them on
 * "Proceed". There is no step for success, since `clearHistory` itself leads to the next page.
 */
import { useLocalSearchParams } from 'expo-router';
import { useState } from 'react';
import Toast from 'react-native-toast-message';
import { attempt } from '@/core/queryCache/attempt';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { AreYouSurePage } from './AreYouSurePage';
import { type HistoryPart, historyParts } from './historyParts';
import { useClearHistory } from './useClearHistory';

export function ClearHistoryVerifyScreen() {
  const params = useLocalSearchParams<Partial<Record<HistoryPart, string>>>();
  const clearHistory = useClearHistory();
  const [isBusy, setIsBusy] = useState(false);

  // A missing parameter, or one with other text, counts as not chosen.
  const parts = {
    resetProfile: params.resetProfile === 'true',
    resetInterests: params.resetInterests === 'true',
    resetRecsAndSaved: params.resetRecsAndSaved === 'true',
  };
  const removed = historyParts.filter(({ part }) => parts[part]).map(({ removes }) => removes);
  // Follows the fork in `useClearHistory`: the profile decides, whatever else was chosen along
  // with it.
  const destination = parts.resetProfile ? 'to set up your profile' : 'to explore mode';

  async function proceed() {
    setIsBusy(true);
    try {
      await attempt(() => clearHistory(parts));
    } catch (error) {
      console.error('[ClearHistoryVerify] Error during account reset:', error);
      Toast.show({ type: 'error', text1: 'Your history could not be cleared', text2: 'Please try again in a moment.' });
      // Only a failure frees the buttons. After success the page stays busy while it is being
      // left, so the clearing can't be started twice.
      setIsBusy(false);
    }
  }

  return (
    <AreYouSurePage
      picture={ThiingsIndex.eraser}
      text={`Pressing continue will remove ${removed.join(', ')}.\n\nWhen you press continue, you will be redirected ${destination}.`}
      isBusy={isBusy}
      onProceed={() => void proceed()}
    />
  );
}
