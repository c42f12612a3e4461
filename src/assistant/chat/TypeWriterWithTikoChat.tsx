/*
 * Plays a fixed script of messages into a chat, one after another, over a button that can stay
 * disabled until the script is through. Mounting starts the writing; `useMessageHandler` sets the
 * pace and holds the messages, and `ChatFlatList` shows them. An entry is drawn either as a bubble
 * or as a component of its own.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import Animated, { LinearTransition, SlideInDown, SlideOutLeft } from 'react-native-reanimated';
import { NovariButton } from '@/design/buttons/NovariButton';
import { themeScales } from '@/design/theme/lightTheme';
import { ChatFlatList } from './ChatFlatList';
import type { ChatMessage } from './ChatMessage';
import { MessageBubble } from './MessageBubble';
import { useMessageHandler } from './useMessageHandler';

const { spacing } = themeScales;

type Props = {
  messages: Partial<ChatMessage>[];
  headerMessage: string;
  buttonTitle: string;
  onPress: () => void;
  buttonDisabledWhileWriting?: boolean;
};

/** Tiko says what he has to say, then the student goes on with a button. */
export function TypeWriterWithTikoChat({
  messages: script,
  headerMessage,
  buttonTitle,
  onPress,
  buttonDisabledWhileWriting = false,
}: Props) {
  const { messages, isTyping, addMessages } = useMessageHandler();
  const [isDisabled, setIsDisabled] = useState(buttonDisabledWhileWriting);

  // Reads the script as it stands at mount, since the effect below runs with no dependencies. A
  // later change of the `messages` prop is not played; a new `key` starts afresh.
  const write = useEffectEvent(async () => {
    if (messages.length > 0) return;
    // The defaults come before the entry's own fields, so an entry can override them. The third
    // entry, `{ text: 'Got it!', isUser: true }`, gets the id "type-writer-2" and stays the
    // student's.
    await addMessages(
      script.map((entry, index) => ({ id: `type-writer-${index}`, text: '', isUser: false, ...entry })),
    );
    // Reached after the last message is in the list, because `addMessages` awaits each in turn. An
    // empty script gets here without a pause.
    setIsDisabled(false);
  });
  useEffect(() => {
    write();
  }, []);

  return (
    <View style={{ flex: 1 }}>
      <ChatFlatList
        messages={messages}
        isTyping={isTyping}
        headerMessages={[headerMessage]}
        renderMessage={({ item }) => <Message {...item} />}
        InputComponent={
          <View style={{ padding: spacing.xs }}>
            <NovariButton type="primary" size="xl" title={buttonTitle} onPress={onPress} disabled={isDisabled} />
          </View>
        }
      />
    </View>
  );
}

/**
 * Needs both the type and the component; with one of them missing the entry falls back to a bubble
 * with its text. A component moves as Tiko's bubbles do, whatever `isUser` says.
 */
function Message({ type, component: Content, payload, text, isUser }: ChatMessage) {
  if (type !== 'component' || !Content) return <MessageBubble text={text} isUser={isUser} />;
  return (
    <Animated.View
      entering={SlideInDown.duration(700)}
      exiting={SlideOutLeft.duration(300)}
      layout={LinearTransition.springify()}
      style={{ marginVertical: spacing.xxs }}
    >
      <Content payload={payload} />
    </Animated.View>
  );
}
