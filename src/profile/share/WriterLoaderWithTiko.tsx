/*
 * Covers the app with a chat of loading phrases while a document is being made. The outer
 * component decides whether the cover is there; the inner one feeds the phrases to the message
 * handler once, when it mounts.
 */
import { Portal } from '@gorhom/portal';
import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { ChatFlatList } from '@/assistant/chat/ChatFlatList';
import { MessageBubble } from '@/assistant/chat/MessageBubble';
import { useMessageHandler } from '@/assistant/chat/useMessageHandler';
import { loadingPhrases } from '@/assistant/typewriter/loadingPhrases';
import { useBackPress } from '@/platform/useBackPress';

const HEADER = ['Wait a few seconds while we generate your shareable PDF..'];

/** Over everything, for as long as `isShown`: Tiko chats while the student waits. Back ends the waiting. */
export function WriterLoaderWithTiko({ isShown, onBack }: { isShown: boolean; onBack: () => void }) {
  useBackPress(isShown, onBack);
  // a link may open another page, and that one must not be covered
  const isInFront = useIsFocused();
  // The portal draws the cover outside the page's own tree, so the page's bounds don't clip it.
  return (
    <Portal>
      {isShown && isInFront && (
        <Animated.View entering={FadeIn.duration(750)} exiting={FadeOut.duration(750)} style={over}>
          <WriterLoaderWithTikoChat />
        </Animated.View>
      )}
    </Portal>
  );
}

/**
 * A component of its own, so that its messages go when the cover does and the next wait starts
 * from the first phrase.
 */
function WriterLoaderWithTikoChat() {
  const { messages, isTyping, addMessages } = useMessageHandler({ typingDelay: 1000 });
  // An effect event, so the effect can run once per mount and still call the current
  // `addMessages`.
  const chat = useEffectEvent(() =>
    addMessages(
      loadingPhrases.map(({ subtitle }, index) => ({ id: `type-writer-${index}`, text: subtitle, isUser: false })),
    ),
  );
  useEffect(() => {
    void chat();
  }, []);
  return (
    <ChatFlatList
      messages={messages}
      isTyping={isTyping}
      headerMessages={HEADER}
      renderMessage={({ item }) => <MessageBubble text={item.text} isUser={false} />}
    />
  );
}

const over = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, zIndex: 100 } as const;
