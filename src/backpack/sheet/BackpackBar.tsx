/*
 * Draws the strip at the top of the backpack: a text about the tasks on the left, the handle in
 * the middle and a badge with the number of schools on the right. The counts come from the data
 * hooks, and whether the backpack is open from the shared store. The bend and the press can be
 * handed in; BackpackSheet does both, as it has to tell a press from the end of a drag.
 */
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { BadgeV2, type BadgeV2Props } from '@/design/surfaces/BadgeV2';
import { ACROSS } from '@/design/surfaces/deg';
import { GradientView } from '@/design/surfaces/GradientView';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { BACKPACK_GRADIENT } from '../backpackConstants';
import { useBackpackSchools, useBackpackTaskSummary, useOnceCounted } from '../useBackpackDataStore';
import { useBackpackStore } from '../useBackpackStore';
import { ElasticHandle } from './ElasticHandle';

/**
 * Used for the press area and for the drawn handle, so that both are equally wide.
 */
const HANDLE_WIDTH = 128;

type Props = {
  /**
   * Handed on to ElasticHandle, which limits it; 0 leaves the handle straight.
   */
  handleBend?: number;
  /** A press on the handle; without it the backpack opens or closes. */
  onPress?: () => void;
};

/** What shows of the closed backpack: the most urgent tasks, the handle, the number of saved schools. */
export function BackpackBar({ handleBend = 0, onPress }: Props) {
  const { displayValue } = useBackpackTaskSummary();
  // Compared with undefined below and not just tested for truth, so that a count of 0 still gets
  // its badge.
  const schools = useOnceCounted(useBackpackSchools());
  // Here it only sets what a screen reader hears of the handle; the sheet itself is moved by
  // BackpackSheet.
  const isExpanded = useBackpackStore((store) => store.isExpanded);
  const toggleExpanded = useBackpackStore((store) => store.toggleExpanded);

  return (
    <GradientView colors={BACKPACK_GRADIENT} {...ACROSS} style={styles.bar}>
      <View style={styles.side}>
        {displayValue ? (
          <NovariText
            type="body"
            size="sm"
            weight="bold"
            numberOfLines={1}
            maxFontSizeMultiplier={1.3}
            color={lightTheme.colors.brand.orange}
          >
            {displayValue}
          </NovariText>
        ) : null}
      </View>
      <Pressable
        role="button"
        aria-label={isExpanded ? 'Close backpack' : 'Open backpack'}
        aria-expanded={isExpanded}
        onPress={onPress ?? toggleExpanded}
        style={styles.handle}
      >
        <ElasticHandle width={HANDLE_WIDTH} bendAmount={handleBend} />
      </Pressable>
      <View style={[styles.side, styles.right]}>{schools !== undefined && <BackpackBadge count={schools} />}</View>
    </GradientView>
  );
}

/**
 * The outer view gives the badge a label such as "12 saved schools", since a bare number beside an
 * icon would tell a screen reader little.
 */
export function BackpackBadge({ count, color = 'purple' }: { count: number; color?: BadgeV2Props['color'] }) {
  return (
    <View role="img" aria-label={`${count} saved schools`}>
      <BadgeV2
        size="md"
        color={color}
        label={String(count)}
        IconLeading={IconIndex.v2.Building}
        containerStyle={badge}
      />
    </View>
  );
}

const badge = {
  borderWidth: 1,
  borderColor: lightTheme.colors.brand.white,
  borderRadius: 20,
  backgroundColor: lightTheme.colors.brand.lightPurple,
};

/**
 * Both sides have flex 1 and are there even when empty, so the handle stays in the middle whether
 * or not there is a text or a badge. They are 33 high like the handle, and all three stand at the
 * top of the 64 of the bar.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  bar: {
    flexDirection: 'row',
    height: 64,
    paddingHorizontal: spacing.sm,
    borderTopLeftRadius: radius.lg,
    borderTopRightRadius: radius.lg,
    boxShadow: `0px -2px 8px ${colors.brand.cloud}66`,
  },
  side: { flex: 1, height: 33, justifyContent: 'center' },
  right: { alignItems: 'flex-end' },
  // in line with label and badge
  handle: { height: 33, width: HANDLE_WIDTH, justifyContent: 'center' },
}));
