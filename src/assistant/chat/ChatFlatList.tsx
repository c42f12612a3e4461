/*
 * Lays out a chat as a column: the list of messages, then the caller's input, then a spacer that
 * follows the keyboard. The caller owns the messages and draws them, while this code adds the
 * header, the typing bubble and the scrolling. A change in the size of the list's content or of
 * its frame schedules the same scroll to the end and then calls the caller's handler.
 */
import { type ReactElement, useRef } from 'react';
import { FlatList, type ListRenderItem } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CloudGradient } from '@/design/surfaces/CloudGradient';
import { useKeyboardAnimation } from '@/platform/keyboard';
import { ChatListHeader } from './ChatListHeader';
import type { ChatMessage } from './ChatMessage';
import { TypingIndicator } from './TypingIndicator';

type Props = {
  messages: ChatMessage[];
  isTyping?: boolean;
  renderMessage: ListRenderItem<ChatMessage>;
  headerMessages?: string[];
  onHeaderMessagesCompleted?: () => void;
  /** Stands under the list, and stays above the keyboard. */
  InputComponent?: ReactElement;
  onContentSizeChange?: () => void;
  onLayout?: () => void;
};

/** A chat that grows from the bottom of the screen. */
export function ChatFlatList({
  messages,
  isTyping = false,
  renderMessage,
  headerMessages,
  onHeaderMessagesCompleted,
  InputComponent,
  onContentSizeChange,
  onLayout,
}: Props) {
  const list = useRef<FlatList<ChatMessage>>(null);
  // a moment later the new bubble has its place
  const scrollToEnd = () => setTimeout(() => list.current?.scrollToEnd({ animated: true }), 100);

  return (
    <CloudGradient style={{ flex: 1 }}>
      <FlatList
        ref={list}
        data={messages}
        renderItem={renderMessage}
        keyExtractor={({ id }) => id}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ flexGrow: 1, justifyContent: 'flex-end', padding: 10 }}
        ListHeaderComponent={
          <ChatListHeader messages={headerMessages} onMessagesCompleted={onHeaderMessagesCompleted} />
        }
        ListFooterComponent={isTyping ? <TypingIndicator /> : undefined}
        onContentSizeChange={() => {
          // The typing bubble and the messages of the header change the content's height as a new
          // message does, so this event follows them all without watching `messages`.
          scrollToEnd();
          onContentSizeChange?.();
        }}
        onLayout={() => {
          // When the spacer grows with the keyboard, the list gets shorter while its content stays
          // the same, so the content event alone would leave the last message out of view.
          scrollToEnd();
          onLayout?.();
        }}
      />
      {InputComponent}
      <KeyboardSpacer />
    </CloudGradient>
  );
}

function KeyboardSpacer() {
  const { height } = useKeyboardAnimation();
  const closed = Math.max(20, useSafeAreaInsets().bottom);
  // The larger of the two, not their sum. With a bottom inset of 34, a keyboard height of 0 gives
  // 34 and one of 300 gives 300; without an inset the gap is 20.
  const style = useAnimatedStyle(() => ({ height: Math.max(height.value, closed) }));
  return <Animated.View style={style} />;
}
