/*
 * Lets the student gather schools and majors in a search sheet and shows them as removable cards
 * under tabs. Both lists live here in one state, read from the profile once, and the sheet and the
 * cards change them through the same toggles. The header's text, the counts and the button's
 * visibility follow from the lists. Two ways lead on: the button hands over what is selected, the
 * row above it hands over null for both lists. Either way the answers are saved first, and the
 * student goes on even if that fails.
 */
import { useEffect, useRef, useState } from 'react';
import { Pressable, ScrollView, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import type { SheetHandle } from '@/design/sheets/Sheet';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { useOnboardingAnswer } from '@/onboarding/useOnboardingAnswer';
import type { OnboardingQuestionProps } from '../OnboardingQuestionProps';
import { QuestionButton } from '../parts/QuestionButton';
import { useHandOver } from '../parts/useHandOver';
import { CountTabs, type SelectionTab } from './CountTabs';
import { SchoolMajorSearchSheet } from './SchoolMajorSearchSheet';
import { SelectedMajorCard, SelectedSchoolCard } from './SelectedCard';
import {
  readSelections,
  type SelectedMajor,
  type SelectedSchool,
  toggleById,
  toStoredMajors,
  toStoredSchools,
} from './selections';

const { neutrals } = lightTheme.colors;

const QUESTION = {
  title: 'Are you interested in any particular school or major?',
  subtitle: 'You can search for your preferred schools and programs to make sure they get added to your list.',
};
/**
 * Takes the question's place with the first selection, and gives way to it again when the last one
 * is removed.
 */
const PRAISE = { title: 'Great choice!', subtitle: 'Add more schools or majors to improve your match score.' };

export function OqSelectSchools({ handleNext, setHeader, isEditing }: OnboardingQuestionProps) {
  const { getProfile } = useOnboardingAnswer();
  // The function runs for the first render alone, so a later change of the profile doesn't
  // overwrite what the student is editing.
  const [{ schools, majors }, setSelections] = useState(() => readSelections(getProfile()));
  // Keeps its value while the tabs are hidden: who removes the last major and then adds a school
  // is still on Majors, and sees the hint for an empty list.
  const [tab, setTab] = useState<SelectionTab>('schools');
  const search = useRef<SheetHandle>(null);
  const main = { questionKey: 'know_if_colleges_applying_to', answer: toStoredSchools(schools) };
  // `main` stands among the further answers too, so schools and majors are saved in one call
  // before `handleNext` gets the schools. With `goesOn`, a failed save doesn't hold the student
  // back.
  const handOver = useHandOver('OqSelectSchools', { handleNext, goesOn: true }, main, [
    main,
    { questionKey: 'onboarding_majors', answer: toStoredMajors(majors) },
  ]);

  // Counts both lists: with no schools and one major left, the tabs and the button stay.
  const hasSelection = schools.length + majors.length > 0;
  // Depends on the yes or no and not on the lists, so a second school doesn't set the header
  // again.
  useEffect(() => {
    setHeader({ mode: 'tiko-with-match', bubble: hasSelection ? PRAISE : QUESTION });
  }, [setHeader, hasSelection]);

  // Both arguments are needed. With the first alone, `handOver` would fall back on the further
  // answers of this render and save the selected schools and majors after all.
  const chooseNone = () => {
    const noSchools = { ...main, answer: null, isChosen: true };
    return handOver(noSchools, [noSchools, { questionKey: 'onboarding_majors', answer: null, isChosen: true }]);
  };
  // Works from the state before and not from this render's lists, so quick toggles in a row build
  // on each other and the majors are carried along. The sheet uses it to add or take out a school,
  // a card to remove its own.
  const toggleSchool = (school: SelectedSchool) =>
    setSelections((before) => ({ ...before, schools: toggleById(before.schools, school) }));
  const toggleMajor = (major: SelectedMajor) =>
    setSelections((before) => ({ ...before, majors: toggleById(before.majors, major) }));
  // For the hint in an empty tab: two majors and no schools give "No schools added yet" on
  // Schools. With nothing selected at all, `hasSelection` holds the hint back.
  const count = tab === 'schools' ? schools.length : majors.length;

  return (
    <View style={styles.page}>
      <Pressable
        role="button"
        aria-haspopup="dialog"
        onPress={() => search.current?.present()}
        style={({ pressed }) => [styles.trigger, pressed && styles.pressed]}
      >
        <IconIndex.v2.Search color={neutrals[400]} />
        <NovariText type="body" size="md" weight="regular" color={neutrals[500]} style={styles.triggerText}>
          Search for a school or major...
        </NovariText>
      </Pressable>
      {hasSelection && (
        <CountTabs active={tab} onChange={setTab} counts={{ schools: schools.length, majors: majors.length }} />
      )}
      <ScrollView style={{ flex: 1 }} contentContainerStyle={styles.list} showsVerticalScrollIndicator={false}>
        {tab === 'schools'
          ? schools.map((school) => (
              <SelectedSchoolCard key={school.id} school={school} onRemove={() => toggleSchool(school)} />
            ))
          : majors.map((major) => (
              <SelectedMajorCard key={major.id} major={major} onRemove={() => toggleMajor(major)} />
            ))}
        {hasSelection && count === 0 && (
          <NovariText type="body" size="md" weight="regular" color={neutrals[500]} style={styles.empty}>
            {`No ${tab} added yet. Tap search to add ${tab}.`}
          </NovariText>
        )}
      </ScrollView>
      <Pressable
        role="button"
        hitSlop={8}
        onPress={() => void chooseNone()}
        style={({ pressed }) => [styles.exploring, pressed && styles.pressed]}
      >
        <NovariText type="body" size="md" weight="medium" color={neutrals[500]}>
          I'm exploring all options
        </NovariText>
      </Pressable>
      {/* keeps its place, so that nothing moves with the first choice */}
      <View aria-hidden={!hasSelection} style={!hasSelection && styles.away}>
        <QuestionButton isEditing={isEditing} disabled={!hasSelection} onPress={() => void handOver()} />
      </View>
      <SchoolMajorSearchSheet
        ref={search}
        selectedSchools={schools}
        selectedMajors={majors}
        onToggleSchool={toggleSchool}
        onToggleMajor={toggleMajor}
      />
    </View>
  );
}

/**
 * The bottom padding is the larger of the inset and `spacing.md`, not their sum, so a screen
 * without an inset still gets a margin. `away` makes the button invisible and deaf to touches but
 * leaves its room in the layout; `aria-hidden` goes with it for screen readers.
 */
const styles = StyleSheet.create(({ colors, opacity, radius, spacing }, { insets }) => ({
  page: {
    flex: 1,
    gap: spacing.xs,
    paddingTop: spacing.md,
    paddingHorizontal: spacing.md,
    paddingBottom: Math.max(insets.bottom, spacing.md),
  },
  trigger: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    minHeight: 56,
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.sm,
    borderRadius: radius.lg,
    backgroundColor: colors.neutrals[50],
  },
  triggerText: { flex: 1 },
  pressed: { opacity: opacity[50] },
  list: { gap: spacing.xs, paddingVertical: spacing.xxs },
  empty: { padding: spacing.md, textAlign: 'center' },
  exploring: { alignSelf: 'center', minHeight: 36, justifyContent: 'center' },
  away: { opacity: 0, pointerEvents: 'none' },
}));
