/*
 * Shows the scripted chat in the gallery and lets it be played again. Its own button and the one
 * in the chat both raise `run`, which is the chat's `key`, so React mounts a new chat with empty
 * state.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { NovariButton } from '@/design/buttons/NovariButton';
import { MessageBubble } from './MessageBubble';
import { TypeWriterWithTikoChat } from './TypeWriterWithTikoChat';

/**
 * Samples of a line break, bold text, a student's bubble and a component; the chat fills in the
 * ids.
 */
const messages = [
  { text: "Confirm a few things\nto see if you're eligible" },
  { text: '**Be honest** as you fill things out' },
  { text: 'Got it!', isUser: true },
  { type: 'component', component: () => <MessageBubble text={'1. A list\n2. in a bubble'} isUser={false} /> },
];

function Gallery() {
  const [run, setRun] = useState(0);
  return (
    <>
      <NovariButton size="lg" title="Start again" onPress={() => setRun(run + 1)} />
      <View style={{ height: 640 }}>
        <TypeWriterWithTikoChat
          key={run}
          messages={messages}
          headerMessage="Read this first!"
          buttonTitle="Next"
          buttonDisabledWhileWriting
          onPress={() => setRun(run + 1)}
        />
      </View>
    </>
  );
}

export default { title: 'Chat', Gallery };
