/*
 * Lets a slider drive a transition between two photos by hand. The slider writes its position into
 * a shared value, and the transition receives that same object along with the indexes and the
 * direction. No React state is involved, so dragging doesn't render the screen again.
 */
import Slider from '@react-native-community/slider';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { stockPhotoUrl } from '@/core/settings/config';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { ShaderSlideTransition } from '@/media/story/ShaderSlideTransition';

const { white } = lightTheme.colors.brand;
/**
 * Given to both the clipping view and the transition, which have to agree on it.
 */
const HEIGHT = 500;
/**
 * Built once when the module loads, so the transition gets the same array on every render.
 */
const photos = ['6583_1.jpeg', '6584_1.jpeg', '6599_1.jpeg'].map((name) => `${stockPhotoUrl}/${name}`);

/** A trial: a slider turns the page from one picture to the next. */
export function ShaderPOCScreen() {
  // Leaves 16 points on either side, as the content is centred: a window of 390 gives 358. Picture
  // and slider share this width and so line up.
  const width = useWindowDimensions().width - 32;
  const { top, bottom } = useSafeAreaInsets();
  // Starts at 0 like the slider's thumb; the slider's limits keep it between 0 and 1.
  const progress = useSharedValue(0);
  // Nothing on this screen changes the indexes or the direction, so the slider moves between
  // entries 0 and 1 of `photos`.
  const fromIndex = useSharedValue(0);
  const toIndex = useSharedValue(1);
  const direction = useSharedValue(1);

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content(top, bottom)} alwaysBounceVertical={false}>
      <View style={styles.texts}>
        <NovariText type="display" size="sm" weight="bold" color={white} role="heading">
          Shader Transition POC
        </NovariText>
        <NovariText type="body" size="md" weight="regular" color="#999">
          Drag slider to see page curl
        </NovariText>
      </View>
      <View style={[styles.picture, { width, height: HEIGHT }]}>
        <ShaderSlideTransition
          imageUrls={photos}
          progress={progress}
          fromIndex={fromIndex}
          toIndex={toIndex}
          direction={direction}
          width={width}
          height={HEIGHT}
        />
      </View>
      <Slider
        aria-label="Progress of the page"
        style={{ width, height: 40 }}
        minimumValue={0}
        maximumValue={1}
        minimumTrackTintColor={white}
        maximumTrackTintColor="#555"
        thumbTintColor={white}
        onValueChange={(value) => {
          progress.value = value;
        }}
      />
      <NovariText type="body" size="sm" weight="regular" color="#666" style={styles.next}>
        Next: Integrate with gesture-based navigation
      </NovariText>
    </ScrollView>
  );
}

const styles = StyleSheet.create(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.black },
  // A function, because the insets are known only while rendering. `flexGrow` lets short content
  // fill the window and be centred, yet still scroll where the window is lower than the content.
  content: (topInset: number, bottomInset: number) => ({
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.md,
    paddingTop: topInset + spacing.md,
    paddingBottom: bottomInset + spacing.md,
  }),
  texts: { alignItems: 'center', gap: spacing.xxs },
  picture: { borderRadius: 22, overflow: 'hidden' },
  next: { textAlign: 'center' },
}));
