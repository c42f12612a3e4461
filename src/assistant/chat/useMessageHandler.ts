/*
 * Holds a chat's messages and typing state, and hands out the operations that change them. The
 * promise of `addMessage` resolves once the message has been handed to the list, and `addMessages`
 * relies on that to keep order and pace.
 */
import { useMemo, useState } from 'react';
import { Utils } from '@/core/utils/Utils';
import type { ChatMessage } from './ChatMessage';
import { MESSAGE_TIMING } from './MESSAGE_TIMING';

type Options = { typingDelay?: number; messageDelay?: number };

/** The messages of a chat. Tiko's come at the pace of someone who thinks and types. */
export function useMessageHandler({
  typingDelay = MESSAGE_TIMING.QUESTION_LATENCY,
  messageDelay = MESSAGE_TIMING.MIMIC_TYPING,
}: Options = {}) {
  const [messages, setMessages] = useState<ChatMessage[]>([]);
  const [isTyping, setIsTyping] = useState(false);

  const operations = useMemo(() => {
    const addMessage = async (message: Omit<ChatMessage, 'timestamp'>) => {
      // With the default delays Tiko's message comes after 250 ms of silence and 800 ms of typing,
      // 1050 in all; the student's comes at once.
      if (!message.isUser) {
        await Utils.wait(messageDelay);
        setIsTyping(true);
        await Utils.wait(typingDelay);
        setIsTyping(false);
      }
      // Builds on the newest list, since one read before the waits could lack messages added
      // meanwhile.
      setMessages((earlier) => [...earlier, { ...message, timestamp: new Date() }]);
    };
    return {
      addMessage,
      addMessages: async (list: Omit<ChatMessage, 'timestamp'>[]) => {
        for (const message of list) await addMessage(message);
      },
      clearMessages: () => setMessages([]),
      replaceMessages: (list: ChatMessage[]) => setMessages(list),
    };
  }, [typingDelay, messageDelay]);

  return { messages, isTyping, ...operations };
}
