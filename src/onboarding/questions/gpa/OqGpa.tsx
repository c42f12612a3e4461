/*
 * Asks for the GPA and the optional scores on one page and hands them over as onboarding answers.
 * The profile is copied once and turned into a form; inputs change that form through change or
 * toggleField, and each render works out the errors and the answers from it anew. An error
 * disables the button, so a press hands over only what findGpaErrors accepts. The weighted GPA has
 * no scale of its own and shows the one picked for the unweighted GPA.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariText } from '@/design/text/NovariText';
import { NovariBottomSheetPicker } from '@/inputs/picker/NovariBottomSheetPicker';
import { useOnboardingAnswer } from '@/onboarding/useOnboardingAnswer';
import type { OnboardingQuestionProps } from '../OnboardingQuestionProps';
import { QuestionButton } from '../parts/QuestionButton';
import { ScrollingQuestion } from '../parts/QuestionPage';
import { useHandOver } from '../parts/useHandOver';
import { AdditionalInfoSection } from './AdditionalInfoSection';
import { ApClassesPicker } from './ApClassesPicker';
import { GpaInput } from './GpaInput';
import {
  findGpaErrors,
  type GpaForm,
  getGpaAnswers,
  getUnweightedGpa,
  OPTIONAL_FIELDS,
  type OptionalFieldId,
  readGpaForm,
  toggleField,
  UNWEIGHTED_SCALE_OPTIONS,
} from './gpaForm';
import { ActScoreInput, DualCreditInput, IbProgramInput, SatScoreInput } from './scoreInputs';

const hasLeftSchool = (userType: unknown) => userType === 'college_student' || userType === 'non_student';

export function OqGpa({ handleNext, setHeader, isEditing }: OnboardingQuestionProps) {
  const { getProfile } = useOnboardingAnswer();
  // Copied on the first render and kept, so that edits are compared with the same answers
  // throughout: getGpaAnswers needs it to tell a field that was emptied from one that was never
  // filled.
  const [stored] = useState(() => ({ ...getProfile() }));
  const [form, setForm] = useState(() => readGpaForm(stored));
  // An empty GPA is an error from the start and disables the button, but 'Required' appears only
  // after typing. A stored value that is out of range shows its error at once, since its text
  // isn't empty.
  const [hasTyped, setHasTyped] = useState(false);
  const handOver = useHandOver(
    'OqGpa',
    { handleNext },
    { questionKey: 'unweighted_gpa', answer: getUnweightedGpa(form) },
    getGpaAnswers(form, stored),
  );

  const subtitle = hasLeftSchool(stored.user_type_selection)
    ? 'Enter your H.S. grades and scores'
    : 'Students who fill out more of their academic progress get better matches.';
  // Depends on the text rather than on the header object, which is new each time and would make
  // the effect run after each render.
  useEffect(() => {
    setHeader({ mode: 'tiko-with-match', bubble: { title: 'How are you doing so far?', subtitle } });
  }, [setHeader, subtitle]);

  const errors = findGpaErrors(form);
  const scale = UNWEIGHTED_SCALE_OPTIONS.find(({ value }) => value === form.unweightedGpaScale);
  // Merges into the latest form, not the one of this render, so two changes in a row don't undo
  // each other.
  const change = (part: Partial<GpaForm>) => setForm((before) => ({ ...before, ...part }));

  // The section calls this for ticked options only. Dual credit gets no error because
  // findGpaErrors has no rule for it.
  const renderField = (id: OptionalFieldId) => {
    switch (id) {
      case 'sat':
        return <SatScoreInput value={form.sat} onChange={(sat) => change({ sat })} error={errors.sat} />;
      case 'act':
        return <ActScoreInput value={form.act} onChange={(act) => change({ act })} error={errors.act} />;
      case 'ap':
        return <ApClassesPicker value={form.ap} onChange={(ap) => change({ ap })} error={errors.ap} />;
      case 'ib':
        return <IbProgramInput value={form.ib} onChange={(ib) => change({ ib })} error={errors.ib} />;
      case 'dualCredit':
        return <DualCreditInput value={form.dualCredit} onChange={(dualCredit) => change({ dualCredit })} />;
    }
  };

  return (
    <ScrollingQuestion
      footer={
        <QuestionButton
          isEditing={isEditing}
          disabled={Object.keys(errors).length > 0}
          onPress={() => void handOver()}
        />
      }
    >
      <GpaInput
        label="Unweighted GPA"
        value={form.unweightedGpa}
        onChange={(unweightedGpa) => {
          setHasTyped(true);
          change({ unweightedGpa });
        }}
        // nobody has done anything wrong in a field that they haven't touched
        error={hasTyped || form.unweightedGpa ? errors.unweightedGpa : undefined}
        scalePickerSlot={
          <View style={styles.scale}>
            <NovariBottomSheetPicker
              title="Out of"
              placeholder="Out of"
              options={UNWEIGHTED_SCALE_OPTIONS}
              selected={scale}
              onSelect={({ value }) => change({ unweightedGpaScale: value })}
              keyExtractor={({ value }) => String(value)}
              getLabel={({ label }) => label}
            />
          </View>
        }
      />
      <GpaInput
        label="Weighted GPA (optional)"
        value={form.weightedGpa}
        onChange={(weightedGpa) => change({ weightedGpa })}
        error={errors.weightedGpa}
        scalePickerSlot={
          <View style={[styles.scale, styles.fixedScale]}>
            <NovariText type="body" size="md" weight="bold">
              {scale?.label}
            </NovariText>
          </View>
        }
      />
      <AdditionalInfoSection
        options={OPTIONAL_FIELDS}
        selectedIds={form.addedFields}
        onToggle={(id) => setForm((before) => toggleField(before, id))}
        renderField={renderField}
        defaultExpanded={form.addedFields.length > 0}
      />
    </ScrollingQuestion>
  );
}

/**
 * The scale box grows with large text but doesn't shrink below 110: a fontScale of 1.5 gives 165,
 * and 0.85 still gives 110.
 */
const styles = StyleSheet.create(({ colors, radius, spacing }, { fontScale }) => ({
  scale: { width: 110 * Math.max(1, fontScale) },
  fixedScale: {
    minHeight: 55,
    justifyContent: 'center',
    paddingHorizontal: spacing.sm,
    borderWidth: 1.5,
    borderColor: colors.neutrals[200],
    borderRadius: radius.lg,
    opacity: 0.4,
  },
}));
