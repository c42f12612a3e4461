/*
 * Gives the gallery one page for the typewriter: a button opens the real screen with sample
 * messages, and the loader runs below it by itself. The loader's box has a fixed height, so its
 * size here doesn't depend on the page around it.
 */
import { View } from 'react-native';
import { NovariButton } from '@/design/buttons/NovariButton';
import { useSerializedNavigation } from '@/shell/navigation/useSerializedNavigation';
import type { TypewriterParams } from './TypeWriterScreen';
import { WriterLoader } from './WriterLoader';

const params: TypewriterParams = {
  messages: [
    'You finished your first quiz, and got 80% (4 of 5) right!',
    'That takes you one step closer to a college that fits you.',
    'Ready for the next one?',
  ],
  messageTitle: 'Way to go!',
  hasToGoBack: true,
};

function Gallery() {
  const { pushWithSerializedParams } = useSerializedNavigation();
  return (
    <>
      <NovariButton size="lg" title="Typewriter" onPress={() => pushWithSerializedParams('/typewriter', params)} />
      <View style={{ height: 640 }}>
        <WriterLoader />
      </View>
    </>
  );
}

export default { title: 'Typewriter', Gallery };
