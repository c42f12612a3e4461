/*
 * The cards of the application screen, each drawn from the few fields it needs of what
 * readApplication returns. They keep no state and load nothing. Where there is a choice of fixed
 * answers, the value is turned into a text key and PolicySegments gets it along with the list of
 * segments. ApplicationMethod and TestingPolicy draw nothing when their value is undefined; the
 * other cards leave it to the caller whether they appear.
 */
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { ImageIndex } from '@/design/assets/ImageIndex';
import { NovariImage } from '@/design/images/NovariImage';
import { BadgeV2 } from '@/design/surfaces/BadgeV2';
import { CloudGradient } from '@/design/surfaces/CloudGradient';
import { NumberBadge } from '@/design/surfaces/NumberBadge';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { PolicySegments } from '@/school/profile/blocks/PolicySegments';
import { RequirementCard } from './RequirementCard';
import type { Application } from './readApplication';

const { brand, neutrals } = lightTheme.colors;

/** In place of all others: an empty card would say that the school asks for nothing. */
export function UnknownRequirements() {
  return (
    <RequirementCard title="Requirements not known yet">
      <NovariText type="body" size="sm" weight="regular" color={neutrals[600]}>
        Deadlines, essays, fees and recommendations will stand here once we know them. Until then, the school's own
        website tells them.
      </NovariText>
    </RequirementCard>
  );
}

export function ApplicationMethod({ portals }: Pick<Application, 'portals'>) {
  // readApplication leaves portals undefined both without a row and when the row has no portal
  // list.
  if (!portals) return null;
  return (
    <RequirementCard title={portals.length > 1 ? 'Application methods' : 'Application method'}>
      {portals.map(({ id, portal }) => (
        <BadgeV2 key={id} size="md" color="gray" label={portal} />
      ))}
    </RequirementCard>
  );
}

/**
 * The gradient brings its own padding and rounded corners, which is why the card's inset is off:
 * with it, a white rim would stand around the gradient. Without onPress the card looks the same
 * but can't be pressed. The label puts count and purpose into one phrase for screen readers, as on
 * screen they are separate texts.
 */
export function EssayPrompts({ count, onPress }: { count: number; onPress?: () => void }) {
  return (
    <RequirementCard hasInset={false}>
      <Pressable
        role="button"
        aria-label={`View all ${count} essay prompts`}
        disabled={!onPress}
        onPress={onPress}
        style={({ pressed }) => pressed && styles.pressed}
      >
        <CloudGradient style={[styles.gradient, styles.row]}>
          <NumberBadge>{count}</NumberBadge>
          <View style={styles.texts}>
            <NovariText type="body" size="md" weight="bold" color={brand.boldPurple}>
              Essay prompts
            </NovariText>
            <View style={styles.row}>
              <NovariText type="body" size="sm" weight="regular">
                View all prompts
              </NovariText>
              <IconIndex.v2.ArrowRight width={18} height={18} />
            </View>
          </View>
        </CloudGradient>
      </Pressable>
    </RequirementCard>
  );
}

/**
 * The keys must match the strings that readApplication gives as testingPolicy, letter for letter.
 * A new policy there needs a segment here.
 */
const policies = [
  { key: 'free', label: 'Free' },
  { key: 'required', label: 'Required' },
  { key: 'optional', label: 'Optional' },
];

export function TestingPolicy({ testingPolicy }: Pick<Application, 'testingPolicy'>) {
  // Undefined means that there is no row. Without this check, a school of which nothing is known
  // would get a card with no policy to select.
  if (!testingPolicy) return null;
  return (
    <RequirementCard title="Testing Policy">
      <PolicySegments segments={policies} selected={testingPolicy} look="green" />
    </RequirementCard>
  );
}

/**
 * Has no condition of its own, so the caller must decide when it applies. The text says that
 * scores aren't required and that the school is highly selective, which is what areScoresAdvised
 * stands for: a rate of 0.39 with optional scores qualifies, 0.4 doesn't.
 */
export function TestScores() {
  return (
    <RequirementCard hasInset={false}>
      <CloudGradient style={styles.gradient}>
        <View style={styles.spread}>
          <NovariText type="body" size="md" weight="bold" role="heading" style={styles.texts}>
            Test scores recommended
          </NovariText>
          <View style={styles.bulb}>
            <NovariImage source={ImageIndex.lightBulbTransparentBG} contentFit="contain" style={styles.bulbPicture} />
          </View>
        </View>
        <NovariText type="body" size="sm" weight="regular" color={neutrals[800]}>
          This is a highly selective school so we recommend submitting test scores even though they aren’t required.
        </NovariText>
      </CloudGradient>
    </RequirementCard>
  );
}

export function ApplicationFees({
  domesticFee,
  internationalFee,
}: Pick<Application, 'domesticFee' | 'internationalFee'>) {
  return (
    <RequirementCard title="Application fees">
      <View style={styles.fees}>
        <Fee label="Domestic students" fee={domesticFee} />
        <Fee label="International students" fee={internationalFee} />
      </View>
    </RequirementCard>
  );
}

/**
 * Only null reads as N/A. A fee of 0 is a known fee and shows as $0, so the check must not become
 * a plain truthiness test. readApplication turns a missing fee into null, which keeps "$undefined"
 * off the screen.
 */
const Fee = ({ label, fee }: { label: string; fee: number | null }) => (
  <View style={styles.fee}>
    <NovariText type="label" size="md" weight="medium" color={brand.lightPurple}>
      {label}
    </NovariText>
    <NovariText type="display" size="sm" weight="bold" color={brand.darkPurple}>
      {fee === null ? 'N/A' : `$${fee}`}
    </NovariText>
  </View>
);

/**
 * Keys are the text forms of a boolean, as the card selects with String(isCounselorRequired): true
 * becomes 'true' and picks Required.
 */
const counselorRules = [
  { key: 'true', label: 'Required' },
  { key: 'false', label: 'Not required' },
];

/**
 * readApplication gives true only for an explicit true, so a school that left the field empty
 * shows as Not required.
 */
export function CounselorRecommendation({ isCounselorRequired }: Pick<Application, 'isCounselorRequired'>) {
  return (
    <RequirementCard title="Counselor recommendation">
      <PolicySegments segments={counselorRules} selected={String(isCounselorRequired)} look="purple" />
    </RequirementCard>
  );
}

/**
 * Keys are counts written as text: a teacherCount of 2 becomes '2' and selects "2 required". A
 * missing count arrives as 0 and so selects Optional.
 */
const teacherRules = [
  { key: '2', label: '2 required' },
  { key: '1', label: '1 required' },
  { key: '0', label: 'Optional' },
];

export function TeacherRecommendation({ teacherCount }: Pick<Application, 'teacherCount'>) {
  return (
    <RequirementCard title="Teacher recommendation">
      <PolicySegments segments={teacherRules} selected={String(teacherCount)} look="purple" />
    </RequirementCard>
  );
}

const styles = StyleSheet.create(({ colors, opacity, radius, spacing }) => ({
  gradient: { gap: spacing.xs, padding: spacing.sm, borderRadius: radius.mdlg },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  spread: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing.xs },
  texts: { flexShrink: 1 },
  pressed: { opacity: opacity[70] },
  bulb: {
    width: 42,
    height: 42,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.md,
    backgroundColor: colors.brand.white,
  },
  bulbPicture: { width: 32, height: 32 },
  fees: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 50, rowGap: spacing.xs },
  fee: { gap: spacing.xxs },
}));
