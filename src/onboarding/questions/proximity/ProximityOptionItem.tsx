/*
 * Draws one radio row in a card, with its details below. It keeps no state: the parent says
 * whether it is selected and hears of each press. Selection sets the border, the ring, the dot and
 * the label's weight, and decides whether the children are mounted at all, so details lose any
 * state of their own when another option is chosen. The layout transition then carries the cards
 * to their new places.
 */
import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';
import Animated, { FadeIn, LinearTransition } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { cssTransition } from '@/design/motion/cssTransition';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';

type Props = {
  label: string;
  /**
   * A key of the picture table, so a name without a picture fails the type check.
   */
  icon: keyof typeof ThiingsIndex;
  selected: boolean;
  onPress: () => void;
  /** What the choice asks for; shown while it is chosen. */
  children?: ReactNode;
};

const { brand, neutrals } = lightTheme.colors;
/**
 * Lasts 300 ms, like the transition around the checkbox below the options: both move together when
 * details open or close.
 */
const move = LinearTransition.duration(300);

/** One of a few choices, each with room for its details. */
export function ProximityOptionItem({ label, icon, selected, onPress, children }: Props) {
  // For the ring only; the card's border takes another grey, `neutrals[200]`, while the option
  // isn't chosen.
  const accent = selected ? brand.boldPurple : neutrals[300];
  return (
    <Animated.View layout={move}>
      <Animated.View
        style={[
          card,
          cssTransition('borderColor', { borderColor: selected ? brand.boldPurple : neutrals[200] }, { duration: 200 }),
        ]}
      >
        <Pressable role="radio" aria-checked={selected} aria-label={label} onPress={onPress} style={styles.row}>
          <View style={styles.tile}>
            <NovariImage source={ThiingsIndex[icon]} contentFit="contain" style={styles.picture} />
          </View>
          <NovariText type="body" size="md" weight={selected ? 'medium' : 'regular'} style={styles.label}>
            {label}
          </NovariText>
          <View style={[styles.ring, { borderColor: accent }]}>{selected && <View style={styles.dot} />}</View>
        </Pressable>
        {selected && children ? (
          <Animated.View entering={FadeIn.duration(200)}>
            <View style={styles.details}>{children}</View>
          </Animated.View>
        ) : null}
      </Animated.View>
    </Animated.View>
  );
}

/**
 * Has no `borderColor`, because `cssTransition` supplies it for each item from `selected`.
 */
const card = { borderWidth: 1.5, borderRadius: lightTheme.radius.lg, backgroundColor: brand.white };

/**
 * The radius of the ring is half of its 22 points and that of the dot half of its 11, which makes
 * them round: size and radius have to change together.
 */
const styles = StyleSheet.create(({ radius, spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm, padding: spacing.sm },
  tile: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.mdlg,
    backgroundColor: brand.lightBlue,
  },
  picture: { width: 28, height: 28 },
  label: { flex: 1 },
  ring: { width: 22, height: 22, alignItems: 'center', justifyContent: 'center', borderWidth: 2, borderRadius: 11 },
  dot: { width: 11, height: 11, borderRadius: 5.5, backgroundColor: brand.boldPurple },
  details: { paddingHorizontal: spacing.sm, paddingBottom: spacing.sm },
}));
