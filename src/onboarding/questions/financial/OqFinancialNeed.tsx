/*
 * Lets the student rate the need for financial aid and, if wanted, add a Student Aid Index and a
 * range of parental income. One FinancialForm holds all three, and its first state is kept beside
 * it so that a removed field can be told from one that never existed. Errors are worked out again
 * on each render and disable the button at once, while `touched` decides when a message appears at
 * its field. Adding a field has two steps: it is rendered first, and focused or opened a moment
 * later.
 */
import { useEffect, useRef, useState } from 'react';
import { Pressable, type TextInputInstance, View } from 'react-native';
import Animated, { LinearTransition } from 'react-native-reanimated';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { ThiingsIndex } from '@/design/assets/ThiingsIndex';
import { NovariImage } from '@/design/images/NovariImage';
import type { SheetHandle } from '@/design/sheets/Sheet';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { NovariSlider } from '@/inputs/slider/NovariSlider';
import { useOnboardingAnswer } from '@/onboarding/useOnboardingAnswer';
import { financialDefinitions } from '@/services/onboarding/financialDefinitions';
import type { OnboardingQuestionProps } from '../OnboardingQuestionProps';
import { QuestionButton } from '../parts/QuestionButton';
import { ScrollingQuestion } from '../parts/QuestionPage';
import { useHandOver } from '../parts/useHandOver';
import { ParentalIncomePickerField, SAI_LABEL, SaiInput } from './financialFields';
import {
  type FinancialForm,
  findFinancialErrors,
  getFinancialAnswers,
  getFinancialNeed,
  readFinancialForm,
} from './financialForm';
import { OnboardingAddableField } from './OnboardingAddableField';

const TITLE = 'How important is financial aid for your college search?';
const INCOME = 'Parental Income';
/** Until a new field can take the focus. */
const FIELD_DELAY = 100;

const { boldPurple } = lightTheme.colors.brand;
const { neutrals } = lightTheme.colors;

export function OqFinancialNeed({ handleNext, setHeader, isEditing }: OnboardingQuestionProps) {
  const { getProfile } = useOnboardingAnswer();
  // State without a setter serves as a snapshot: the profile is read on the first render, and
  // `before` stays the same while the form changes. Reading it again later could make a field that
  // was there at first look as if it had never been stored.
  const [before] = useState(() => readFinancialForm(getProfile()));
  const [form, setForm] = useState(before);
  // Merging into the latest form rather than the rendered one keeps both changes when two arrive
  // before the next render.
  const change = (part: Partial<FinancialForm>) => setForm((latest) => ({ ...latest, ...part }));
  // an empty field that was just added is no mistake yet
  const [touched, setTouched] = useState({ sai: false, income: false });
  // The default marks a field as touched; removal passes false, so a field that is added again
  // starts without a message.
  const touch = (field: keyof typeof touched, isTouched = true) =>
    setTouched((latest) => ({ ...latest, [field]: isTouched }));
  // Both refs are empty until their field is on the page, and again after it is removed.
  const saiInput = useRef<TextInputInstance>(null);
  const incomePicker = useRef<SheetHandle>(null);
  // The main answer is the need alone. The last argument is the whole list, which begins with that
  // same need and adds the optional details; both are built from the form of this render.
  const handOver = useHandOver(
    'OqFinancialNeed',
    { handleNext },
    { questionKey: 'onboarding_financial_need', answer: getFinancialNeed(form) },
    getFinancialAnswers(form, before),
  );

  useEffect(() => {
    setHeader({ mode: 'tiko-with-match', bubble: { title: TITLE } });
  }, [setHeader]);

  // The input does not exist until the changed form has been rendered, so focusing it right here
  // would reach an empty ref. If the field is removed or the page left within the delay, the
  // optional call does nothing.
  const addSai = () => {
    change({ addedSai: true });
    setTimeout(() => saiInput.current?.focus(), FIELD_DELAY);
  };
  // Works like addSai, but opens the sheet with the ranges instead of focusing a text input. Its
  // onClose marks the field as touched, so leaving without a choice brings up 'Required'.
  const addIncome = () => {
    change({ addedParentalIncome: true });
    setTimeout(() => incomePicker.current?.present(), FIELD_DELAY);
  };

  // Right after adding the index, errors.sai is 'Required': the button is disabled already, but
  // the message waits until the student types or leaves the field.
  const errors = findFinancialErrors(form);
  return (
    <ScrollingQuestion
      isTapKept
      contentStyle={styles.content}
      footer={
        <QuestionButton
          isEditing={isEditing}
          disabled={Object.keys(errors).length > 0}
          onPress={() => void handOver()}
        />
      }
    >
      <NeedSlider value={form.financialNeed} onChange={(financialNeed) => change({ financialNeed })} />
      {form.addedSai && (
        <OnboardingAddableField
          label={SAI_LABEL}
          onRemove={() => {
            // The flag and the text are reset together. The flag takes the field out of the checks
            // and turns a stored index into null when handed over; the empty text makes a field
            // that is added again start blank.
            change({ addedSai: false, sai: '' });
            touch('sai', false);
          }}
        >
          <SaiInput
            ref={saiInput}
            value={form.sai}
            onChange={(sai) => {
              // Typing counts as touching, so a wrong number is reported at once and not only on
              // blur.
              touch('sai');
              change({ sai });
            }}
            onBlur={() => touch('sai')}
            error={touched.sai ? errors.sai : undefined}
          />
        </OnboardingAddableField>
      )}
      {form.addedParentalIncome && (
        <OnboardingAddableField
          label={INCOME}
          onRemove={() => {
            // An empty list stands for no choice, so adding the field again requires picking a
            // range again.
            change({ addedParentalIncome: false, parentalIncome: [] });
            touch('income', false);
          }}
        >
          <ParentalIncomePickerField
            ref={incomePicker}
            value={form.parentalIncome}
            onChange={(parentalIncome) => change({ parentalIncome })}
            onClose={() => touch('income')}
            error={touched.income ? errors.parentalIncome : undefined}
          />
        </OnboardingAddableField>
      )}
      <Animated.View layout={LinearTransition}>
        {!form.addedSai && <AddRow label={SAI_LABEL} onPress={addSai} />}
        {!form.addedParentalIncome && <AddRow label={INCOME} onPress={addIncome} />}
      </Animated.View>
    </ScrollingQuestion>
  );
}

/**
 * The slider works on positions in financialDefinitions, from 0 to the last index, and the label
 * and text below follow the position. The label also serves as the slider's spoken value, since a
 * bare number would say little. A position without a definition leaves the texts empty.
 */
function NeedSlider({ value, onChange }: { value: number; onChange: (value: number) => void }) {
  const need = financialDefinitions[value];
  return (
    <>
      <NovariImage source={ThiingsIndex.moneyCounter} contentFit="contain" style={styles.picture} />
      <View>
        <View style={styles.slider}>
          <NovariSlider
            aria-label={TITLE}
            valueText={need?.label}
            max={financialDefinitions.length - 1}
            value={value}
            onValueChange={onChange}
          />
        </View>
        <View style={styles.ends}>
          <NovariText type="label" size="sm" weight="medium" color={neutrals[500]}>
            I don't need FA
          </NovariText>
          <NovariText type="label" size="sm" weight="medium" color={neutrals[500]}>
            I need strong FA
          </NovariText>
        </View>
      </View>
      <Animated.View layout={LinearTransition}>
        <NovariText type="body" size="md" weight="medium" style={styles.need}>
          {need?.label}
        </NovariText>
        <NovariText type="body" size="sm" weight="regular" color={neutrals[500]} style={styles.need}>
          {need?.text}
        </NovariText>
      </Animated.View>
    </>
  );
}

/**
 * Rendered only while its field is absent, so a field cannot be added twice. The label is the same
 * constant as the field's heading, which keeps the two in step.
 */
function AddRow({ label, onPress }: { label: string; onPress: () => void }) {
  return (
    <Pressable role="button" onPress={onPress} style={({ pressed }) => [styles.add, pressed && styles.pressed]}>
      <IconIndex.v2.Plus width={20} height={20} color={boldPurple} />
      <NovariText type="body" size="md" weight="medium" color={boldPurple} style={styles.addText}>
        {`Add ${label}`}
      </NovariText>
    </Pressable>
  );
}

/**
 * The add row is at least 44 high around an icon of 20, which gives the finger a larger target.
 * addText may shrink, so a long label wraps instead of running out of the row.
 */
const styles = StyleSheet.create(({ opacity, spacing }) => ({
  content: { paddingTop: spacing.md },
  picture: { width: 80, height: 80, alignSelf: 'center' },
  slider: { height: 40, justifyContent: 'center', paddingHorizontal: 12 },
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
  need: { textAlign: 'center' },
  add: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs, minHeight: 44 },
  addText: { flexShrink: 1 },
  pressed: { opacity: opacity[50] },
}));
