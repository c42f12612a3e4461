/*
 * Draws the four possible outcomes of a quiz as a grid of two rows, each tile an image with its
 * label on top. The grid has a fixed shape, so the list is checked first and any other length
 * gives an empty filler instead. The upper tiles come in from the left and right, the lower two
 * from the bottom, all with the same timing.
 */
import { View } from 'react-native';
import { withTiming } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { NovariImageCloudinary } from '@/design/images/NovariImageCloudinary';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { grow } from '../../plainStyles';
import { BackgroundBlur, BackgroundGradientImage } from '../base/backgrounds';
import { type Side, SlideIn } from '../SlideIn';

type Result = { id: number; label: string; image: { url: string } | null };

/** Who the student may turn out to be. */
export function QuizResults({ options }: { options: Result[] }) {
  const [one, two, three, four] = options;
  // Exactly four are needed: three leave `four` undefined and five fail the length check. Naming
  // each one also lets TypeScript treat them as defined below.
  if (!one || !two || !three || !four || options.length > 4) {
    console.error('ZadEzud Prompt Card is receiving an inconsistent options array', options);
    // Still grows, so the column keeps its layout without the panel.
    return <View style={grow} />;
  }
  return (
    <BackgroundBlur style={styles.panel}>
      <NovariText type="body" size="sm" weight="bold" color={lightTheme.colors.brand.solidBlack}>
        Are you a...
      </NovariText>
      <View style={styles.row}>
        <ResultTile option={one} from="left" />
        <ResultTile option={two} from="right" />
      </View>
      <View style={styles.row}>
        <ResultTile option={three} from="bottom" />
        <ResultTile option={four} from="bottom" />
      </View>
    </BackgroundBlur>
  );
}

/**
 * Turns a target position into a half-second animation towards it, shared by all four tiles.
 */
const move = (to: number) => withTiming(to, { duration: 500 });

/**
 * The image is optional: without one `uri` is undefined, and the tile keeps its own background
 * colour behind the label.
 */
function ResultTile({ option, from }: { option: Result; from: Side }) {
  return (
    <SlideIn from={from} move={move} style={grow}>
      <NovariImageCloudinary uri={option.image?.url} contentFit="cover" style={styles.tile}>
        <BackgroundGradientImage />
        <NovariText type="label" size="md" weight="bold" color="white" numberOfLines={3} style={styles.label}>
          {option.label}
        </NovariText>
      </NovariImageCloudinary>
    </SlideIn>
  );
}

const styles = StyleSheet.create(({ radius, spacing }) => ({
  // less, and the labels would be cut
  panel: { flex: 1, minHeight: 110 },
  row: { flex: 1, flexDirection: 'row', gap: 1.5 * spacing.xs },
  tile: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: spacing.xxs,
    overflow: 'hidden',
    borderRadius: radius.mdlg,
    backgroundColor: 'blue',
  },
  label: { textAlign: 'center' },
}));
