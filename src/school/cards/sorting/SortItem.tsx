/*
 * Draws one row of the sortable list, with a grip, a name and a button. Its look follows shared
 * values from the list's item context, so a drag animates it without rendering it again. It has to
 * be rendered inside a sortable item, where that context exists.
 */
import { View } from 'react-native';
import Animated, { interpolateColor, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useItemContext } from 'react-native-sortables';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { plainStyle } from '@/design/theme/plainStyle';
import { GoButton } from './GoButton';

const { colors, radius, spacing } = lightTheme;

type Props = { title: string; onPress: () => void };

/** A row that can be dragged: it steps out of the list, and the others fade a little. */
export function SortItem({ title, onPress }: Props) {
  const { isActive, activeItemKey, activationAnimationProgress: progress } = useItemContext();
  // Halfway through the lift, at progress 0.5, the row stands 5 to the right and its border is
  // midway between white and purple.
  const look = useAnimatedStyle(() => {
    // The key is null while no row is held. Once one is, the rows that aren't active fade to 0.8,
    // and they return to 1 when the key is null again.
    const isOtherActive = activeItemKey.value !== null && !isActive.value;
    return {
      transform: [{ translateX: 10 * progress.value }],
      borderColor: interpolateColor(progress.value, [0, 1], [colors.brand.white, colors.brand.boldPurple]),
      opacity: withTiming(isOtherActive ? 0.8 : 1, { duration: 200 }),
    };
  });

  return (
    <Animated.View style={[row, look]}>
      <View style={styles.name}>
        <IconIndex.v2.Grip width={20} height={20} color={colors.neutrals[400]} />
        <NovariText type="body" size="md" weight="regular" numberOfLines={1} adjustsFontSizeToFit style={styles.title}>
          {title}
        </NovariText>
      </View>
      <GoButton section={title} onPress={onPress} />
    </Animated.View>
  );
}

/**
 * The border is there at rest too, so lifting a row changes its colour without shifting the
 * content.
 */
const row = plainStyle({
  // the sortable list lets a row's own height go
  minHeight: 60,
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  paddingHorizontal: spacing.sm,
  borderWidth: 2,
  borderRadius: radius.mdlg,
  backgroundColor: 'rgba(255, 255, 255, 0.95)',
});

/**
 * Both the name and its text may shrink, so a long title gets smaller and doesn't push the button
 * out.
 */
const styles = StyleSheet.create((theme) => ({
  name: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 1.3 * theme.spacing.sm },
  title: { flexShrink: 1, color: theme.colors.black },
}));
