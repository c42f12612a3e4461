/*
 * Shows the programs of the current pathway as a column of pressable cards. The list takes its
 * programs from the pathway context and gives each card a callback bound to its program, so a
 * press anywhere on the card hands the whole program object to the caller. The cards hold no
 * state, and what opens after a press is left to the caller. Optional parts of a program, such as
 * its picture or place, simply drop out of the card when they are absent.
 */
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariImageCloudinary } from '@/design/images/NovariImageCloudinary';
import { BadgeV2 } from '@/design/surfaces/BadgeV2';
import { shadowStyle } from '@/design/surfaces/shadowStyle';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import type { EmergingPathwayProgram } from '@/services/entities/EmergingPathwayPayload';
import { useEmergingPathwayData } from '../EmergingPathwayContext';

/**
 * Read once when the module loads, so this purple comes from the light theme whatever theme the
 * stylesheet below resolves.
 */
const { boldPurple } = lightTheme.colors.brand;
const { Stars, Clock, Marker, ArrowRight } = IconIndex.v2;

type Props = {
  /** Room on either side. */
  px?: number;
  onLearnMore: (program: EmergingPathwayProgram) => void;
};

export function EmergingPathwayPrograms({ px = 0, onLearnMore }: Props) {
  const { programs } = useEmergingPathwayData().emergingPathway;
  return (
    <View style={[styles.list, { paddingHorizontal: px }]}>
      {programs.map((program) => (
        <ProgramCard key={program.id} program={program} onPress={() => onLearnMore(program)} />
      ))}
    </View>
  );
}

/**
 * The whole card is one button; "Learn more" and its arrow are plain content inside it. The place
 * badge needs both city and state, so a program with only one of them shows no place.
 */
function ProgramCard({ program, onPress }: { program: EmergingPathwayProgram; onPress: () => void }) {
  const { name, images, location, types, duration, terms } = program;
  // Only the first image counts: its thumbnail if there is one, otherwise its full-size address.
  // If the first image has neither, the card has no picture, even when a second image exists.
  const picture = images?.[0]?.formats?.thumbnail?.url ?? images?.[0]?.url;
  // Duration comes before the terms, and null or empty entries are dropped here so that no blank
  // badge is drawn.
  const times = [duration, ...(terms ?? [])].filter((text) => !!text) as string[];
  // Types come first with a star, then times with a clock. Types ['Online'], duration '2 years'
  // and terms ['Fall', '2 years'] give Online, 2 years, Fall, 2 years. Repeats stay, which is why
  // the keys below include the index.
  const badges = [
    ...(types ?? []).map((text) => ({ Icon: Stars, text })),
    ...times.map((text) => ({ Icon: Clock, text })),
  ];

  return (
    <Pressable
      role="button"
      aria-label={`${name}, learn more`}
      onPress={onPress}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <NovariText type="body" size="md" weight="medium">
        {name}
      </NovariText>
      <View style={styles.row}>
        {picture ? <NovariImageCloudinary uri={picture} contentFit="cover" style={styles.picture} /> : null}
        <View style={styles.column}>
          {location?.city && location.state ? (
            <BadgeV2 label={`${location.city} ${location.state}`} color="gray" size="smmd" IconLeading={Marker} />
          ) : null}
          <View style={styles.more}>
            <NovariText type="body" size="sm" weight="bold" color={boldPurple}>
              Learn more
            </NovariText>
            <ArrowRight color={boldPurple} width={16} height={16} />
          </View>
          <View style={styles.badges}>
            {badges.map(({ Icon, text }, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: a program may say the same twice
              <BadgeV2 key={`${text}-${index}`} label={text} color="gray" size="smmd" IconLeading={Icon} />
            ))}
          </View>
        </View>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create(({ colors, radius, spacing, opacity }) => ({
  list: { width: '100%', gap: 1.5 * spacing.xs },
  card: {
    ...shadowStyle,
    gap: spacing.xs,
    padding: spacing.sm,
    borderRadius: radius.mdlg,
    backgroundColor: colors.brand.white,
  },
  pressed: { opacity: opacity[70] },
  row: { flexDirection: 'row', gap: 1.5 * spacing.xs },
  picture: { width: 50, height: 50, borderRadius: radius.md, backgroundColor: colors.neutrals[50] },
  column: { flex: 1, gap: spacing.xs },
  more: { flexDirection: 'row', alignItems: 'center', gap: spacing.xxs },
  badges: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.xxs },
}));
