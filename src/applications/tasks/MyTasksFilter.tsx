/*
 * Shows one chip per school and lets at most one be chosen. The parent owns the choice: a chip
 * only reports what the next one should be, and the look follows from the chosen prop that comes
 * back. The other chips fade out rather than unmount, so they can fade in again when the choice is
 * dropped.
 */
import { Pressable, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { IconIndex } from '@/design/assets/IconIndex';
import { cssTransition } from '@/design/motion/cssTransition';
import { ChipRow } from '@/design/surfaces/ChipRow';
import { NovariAnimatedText } from '@/design/text/NovariAnimatedText';
import { lightTheme } from '@/design/theme/lightTheme';

const { brand, neutrals } = lightTheme.colors;
const QUICK = { duration: 150 };

type Props = { schools: string[]; chosen?: string; onChange: (school?: string) => void };

/** The schools that tasks are for. The chosen one is left alone, with a cross to let it go. */
export function MyTasksFilter({ schools, chosen, onChange }: Props) {
  // Without schools there is no row at all, not even an empty one that would take up a gap in the
  // parent's layout.
  if (schools.length === 0) return null;
  return (
    <ChipRow
      aria-label="Schools"
      items={schools}
      chosen={chosen}
      getKey={(school) => school}
      renderItem={(school) => {
        // With A chosen out of A and B, A gets the cross and a press on it reports undefined,
        // while B is hidden. With nothing chosen, neither is hidden and a press reports that
        // chip's school.
        const isChosen = school === chosen;
        return (
          <SchoolChip
            name={school}
            isChosen={isChosen}
            isHidden={chosen !== undefined && !isChosen}
            onPress={() => onChange(isChosen ? undefined : school)}
          />
        );
      }}
    />
  );
}

type ChipProps = { name: string; isChosen: boolean; isHidden: boolean; onPress: () => void };

/**
 * A hidden chip is also disabled and taken from the accessibility tree, since opacity 0 alone
 * would leave it pressable and read aloud.
 */
function SchoolChip({ name, isChosen, isHidden, onPress }: ChipProps) {
  // The two zeros are the alpha digits: the same blue, fully transparent, so the fade changes only
  // its strength. This needs lightBlue to be a hex colour of six digits.
  const look = { opacity: isHidden ? 0 : 1, backgroundColor: isChosen ? brand.lightBlue : `${brand.lightBlue}00` };
  // The cross stays mounted and grows from no width to 12, its icon's full size, which pushes the
  // name aside smoothly.
  const cross = { width: isChosen ? 12 : 0, opacity: isChosen ? 1 : 0 };
  return (
    <Pressable role="checkbox" aria-checked={isChosen} aria-hidden={isHidden} disabled={isHidden} onPress={onPress}>
      <Animated.View style={[chip, cssTransition(['opacity', 'backgroundColor'], look, QUICK)]}>
        <Animated.View style={[clip, cssTransition(['width', 'opacity'], cross, QUICK)]}>
          <IconIndex.v2.Close width={12} height={12} color={brand.boldPurple} />
        </Animated.View>
        <NovariAnimatedText
          type="body"
          size="sm"
          weight="medium"
          style={cssTransition('color', { color: isChosen ? brand.boldPurple : neutrals[300] }, QUICK)}
        >
          {name}
        </NovariAnimatedText>
        <View />
      </Animated.View>
    </Pressable>
  );
}

const { radius, spacing } = lightTheme;
/**
 * The gap also stands beside a cross of width 0. The empty View after the name adds the same gap
 * on the right, which keeps the name centred.
 */
const chip = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: spacing.xxs,
  minHeight: 32,
  paddingHorizontal: spacing.xs,
  borderRadius: radius.full,
} as const;
/**
 * Cuts the icon to the animated width. Otherwise it would stick out over the name while the cross
 * is narrower than 12.
 */
const clip = { overflow: 'hidden' } as const;
