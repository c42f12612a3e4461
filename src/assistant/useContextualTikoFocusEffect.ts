import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';
import type { CTikoMessageInput } from './CTikoMessage';
import { useSendScreenMessage } from './useSendScreenMessage';

/** Tiko gives the hint each time the student comes to the calling screen. */
export function useContextualTikoFocusEffect({
  hint,
  priority = 'low',
}: {
  hint: string;
  priority?: CTikoMessageInput['priority'];
}) {
  const send = useSendScreenMessage();
  useFocusEffect(useCallback(() => send({ text: hint, priority }), [send, hint, priority]));
}
