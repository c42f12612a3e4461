/*
 * Shows the header by itself, with buttons that bring about its states. Two of them send messages,
 * while the third sets the store's flag for the way back directly.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariButton } from '@/design/buttons/NovariButton';
import { CloudGradient } from '@/design/surfaces/CloudGradient';
import { CONTEXTUAL_TIKO_HEADER_HEIGHT } from './CONTEXTUAL_TIKO_HEADER_HEIGHT';
import { ContextualTikoHeader } from './ContextualTikoHeader';
import { CTikoServiceProvider } from './CTikoServiceProvider';
import { useCTikoStore } from './useCTikoStore';
import { useSendScreenMessage } from './useSendScreenMessage';

/**
 * One text is short and one long, to show the bubble at different sizes.
 */
const TEXTS = [
  'View essay notes below!',
  'Swipe right on what sounds like you, and left on what you would rather skip 🐶',
];

function Gallery() {
  return (
    <CTikoServiceProvider>
      <CloudGradient style={styles.screen}>
        <ContextualTikoHeader />
      </CloudGradient>
      <Buttons />
    </CTikoServiceProvider>
  );
}

/**
 * The blank text is sent with high priority because it has to win over the low one. The way back
 * needs more than its flag: the arrow appears only if the router can go back too, though the flag
 * alone already disables the avatar.
 */
function Buttons() {
  const send = useSendScreenMessage();
  const { goBackEnabled, updateGoBack } = useCTikoStore();
  const [next, setNext] = useState(0);
  const speak = () => {
    // The counter keeps growing and the remainder picks the text: 0, 1, then 0 again.
    send({ text: TEXTS[next % TEXTS.length] ?? '', priority: 'low' });
    setNext(next + 1);
  };
  return (
    <View style={styles.buttons}>
      <NovariButton size="lg" title="Say something" onPress={speak} />
      <NovariButton size="lg" title="Say nothing" onPress={() => send({ text: ' ', priority: 'high' })} />
      <NovariButton size="lg" type="secondary" title="Way back" onPress={() => updateGoBack(!goBackEnabled)} />
    </View>
  );
}

/**
 * The header's parts are positioned absolutely and take up no height, so the box needs one of its
 * own: 110 + 40 = 150.
 */
const styles = StyleSheet.create(({ spacing }) => ({
  screen: { height: CONTEXTUAL_TIKO_HEADER_HEIGHT + 40, marginHorizontal: -spacing.sm, overflow: 'hidden' },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.xs },
}));

export default { title: "Tiko's header", Gallery };
