/*
 * Lets a student choose several options as chips and reports the labels of the chosen ones.
 * Presses change a list of option values, which is then turned into labels for `onChange` and into
 * checked marks for the buttons.
 */
import { useMemo, useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { type AnswerInputProps, type Option, toLabels, useReportedAnswer } from './answerInput';
import { OptionButton } from './OptionButton';
import { OptionSearch } from './OptionSearch';

type Props = AnswerInputProps & { options: readonly Option[]; withSearch?: boolean };

/** Chips, of which several can be chosen. The answer keeps the order in which they were. */
export function MultiOption({ options, withSearch = false, label, onChange, readOnly = false, initialValue }: Props) {
  const [picked, setPicked] = useState<string[]>([]);
  const saved = toLabels(initialValue);
  // A saved answer holds labels while the buttons compare values, so it is mapped back here. A
  // saved label that no option has marks nothing.
  const chosen = readOnly ? options.filter((option) => saved.includes(option.label)).map(({ value }) => value) : picked;

  // Memoized because `useReportedAnswer` runs again whenever the array is a new one: without this,
  // each render would report the answer.
  const answer = useMemo(
    () => picked.flatMap((value) => options.find((option) => option.value === value)?.label ?? []),
    [picked, options],
  );
  useReportedAnswer(answer, onChange);

  // Pressing A, B and A again leaves [B]; one more A gives [B, A].
  const toggle = (value: string) =>
    setPicked(picked.includes(value) ? picked.filter((other) => other !== value) : [...picked, value]);

  return (
    <OptionSearch options={options} withSearch={withSearch && !readOnly} chosen={chosen}>
      {(shown) => (
        <View role="group" aria-label={label} style={styles.chips}>
          {shown.map((option) => (
            <OptionButton
              key={option.value}
              role="checkbox"
              label={option.label}
              isChosen={chosen.includes(option.value)}
              disabled={readOnly}
              onPress={() => toggle(option.value)}
            />
          ))}
        </View>
      )}
    </OptionSearch>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({
  chips: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: spacing.xs },
}));
