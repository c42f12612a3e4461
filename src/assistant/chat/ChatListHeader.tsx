/*
 * Puts a picture over the chat and Tiko's first bubbles under it. The user query gates both ways
 * of opening: given messages are revealed at a steady pace once the user is known, and without
 * messages a greeting needs the first name. When the last given message is out, the caller is
 * told.
 */
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { ImageIndex } from '@/design/assets/ImageIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { CloudGradient } from '@/design/surfaces/CloudGradient';
import { useGetUserQuery } from '@/services/user/useGetUserQuery';
import { usePacedReveal } from '../usePacedReveal';
import { MESSAGE_TIMING } from './MESSAGE_TIMING';
import { MessageBubble } from './MessageBubble';

type Props = { messages?: string[]; onMessagesCompleted?: () => void };

/** Tiko's picture over a chat, with what he says first: the given messages one by one, or a greeting. */
export function ChatListHeader({ messages = [], onMessagesCompleted }: Props) {
  const { data: user } = useGetUserQuery();
  const total = messages.length;
  // A total of 0 holds the reveal back until the user has loaded, so the pace starts from the
  // first message then.
  const shown = usePacedReveal(user ? total : 0, MESSAGE_TIMING.SET_QUESTION);

  // Calls the newest callback without being a dependency, so a caller may pass a new function with
  // each render and not be called again.
  const complete = useEffectEvent(() => onMessagesCompleted?.());
  // Without `total > 0` an empty list would count as complete at once, since 0 equals 0.
  const isComplete = total > 0 && shown === total;
  useEffect(() => {
    if (isComplete) complete();
  }, [isComplete]);

  // Without messages and without a first name, `texts` is the empty slice and the picture stands
  // alone.
  const greeting = total === 0 && user?.first_name;
  const texts = greeting ? [`Welcome to Novari, ${greeting}! Let's get you setup :)`] : messages.slice(0, shown);
  return (
    <View style={styles.header}>
      <CloudGradient style={styles.picture}>
        <NovariImage source={ImageIndex.BrandAvatarDogTransparent} style={{ width: 80, height: 80 }} />
      </CloudGradient>
      {texts.map((text, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a message keeps its place
        <MessageBubble key={index} text={text} isUser={false} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create(({ radius, spacing }) => ({
  header: { marginTop: { xs: 80, iPhoneSE: 50, iPhone: 80 } },
  picture: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: 82,
    aspectRatio: 1,
    margin: spacing['2xl'],
    borderRadius: radius.full,
  },
}));
