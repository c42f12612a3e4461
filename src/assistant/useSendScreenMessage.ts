import { usePathname } from 'expo-router';
import { useCallback } from 'react';
import type { CTikoMessageInput } from './CTikoMessage';
import { useCTikoService } from './useCTikoService';

/** Sends a message for the calling screen alone, shown for as long as it takes to read. */
export function useSendScreenMessage() {
  const path = usePathname();
  const { sendMessage } = useCTikoService();
  return useCallback(
    (message: Omit<CTikoMessageInput, 'showOnScreens'>) =>
      sendMessage({ ...message, timeout: message.timeout ?? getReadingTime(message.text), showOnScreens: [path] }),
    [path, sendMessage],
  );
}

/** How long a message stands that brings no time of its own (ms). */
export function getReadingTime(text: string): number {
  const words = text.split(/\s+/).filter(Boolean).length;
  return Math.min(1000 + 300 * words, 5000);
}
