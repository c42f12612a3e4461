/*
 * Lays out a choice as a card with a picture, two lines of text and a box that shows a check or a
 * lock. Press, border and accessibility state are left to ChoiceCard; this component colours what
 * is inside from selected and locked. It holds no state, so a press shows as chosen only after the
 * owner has changed selected.
 */
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { cssTransition } from '@/design/motion/cssTransition';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { ChoiceCard } from './ChoiceCard';

type Props = {
  title: string;
  subtitle: string;
  icon: keyof typeof ThiingsIndex;
  selected: boolean;
  onPress: () => void;
  /** Shows a lock. What a press does is still up to the owner. */
  locked?: boolean;
};

const { brand, neutrals } = lightTheme.colors;
/** The border answers the finger; what is inside follows. */
const afterPress = { duration: 300, delay: 200, easing: 'ease-in-out' } as const;

/** A card for one of several choices. */
export function OnboardingCheckBox({ title, subtitle, icon, selected, onPress, locked = false }: Props) {
  // The lock wins over the choice in the box only. A card that is both locked and selected has a
  // grey box with a lock, but still the light blue tile and the purple border.
  const boxColors = locked
    ? { backgroundColor: neutrals[200], borderColor: neutrals[300] }
    : { backgroundColor: brand.white, borderColor: selected ? brand.boldPurple : neutrals[400] };

  // The changes run one after another: the border takes the first 150 ms, tile and box go from 200
  // to 500 ms, and the check from 250 to 550 ms. The check stays mounted at opacity 0, so that it
  // can fade both in and out; a lock replaces it at once.
  return (
    <ChoiceCard role="checkbox" label={`${title}, ${subtitle}`} selected={selected} locked={locked} onPress={onPress}>
      <Animated.View
        style={[
          tile,
          cssTransition('backgroundColor', { backgroundColor: selected ? brand.lightBlue : brand.white }, afterPress),
        ]}
      >
        <NovariImage source={ThiingsIndex[icon]} contentFit="contain" style={styles.picture} />
      </Animated.View>
      <View style={styles.texts}>
        <NovariText type="body" size="md" weight="medium">
          {title}
        </NovariText>
        <NovariText type="body" size="sm" weight="regular" color={neutrals[500]}>
          {subtitle}
        </NovariText>
      </View>
      <Animated.View style={[box, cssTransition(['backgroundColor', 'borderColor'], boxColors, afterPress)]}>
        {locked ? (
          <IconIndex.v2.Lock width={14} height={14} color={neutrals[400]} />
        ) : (
          <Animated.View
            style={cssTransition(
              'opacity',
              { opacity: selected ? 1 : 0 },
              { duration: 300, delay: 250, easing: 'ease-in-out' },
            )}
          >
            <IconIndex.v2.Check width={18} height={18} color={brand.boldPurple} />
          </Animated.View>
        )}
      </Animated.View>
    </ChoiceCard>
  );
}

/**
 * Has to stand above tile and box, which read it while the module loads. The component further up
 * may use them all because it reads them only when it renders.
 */
const { radius } = lightTheme;

const tile = {
  width: 48,
  height: 48,
  alignItems: 'center',
  justifyContent: 'center',
  borderRadius: radius.mdlg,
} as const;

const box = {
  width: 24,
  height: 24,
  alignItems: 'center',
  justifyContent: 'center',
  borderWidth: 1.5,
  borderRadius: radius.smmd,
} as const;

/**
 * The texts take the width between tile and box, so a long subtitle wraps instead of pushing the
 * box out.
 */
const styles = StyleSheet.create({
  picture: { width: 30, height: 30 },
  texts: { flex: 1 },
});
