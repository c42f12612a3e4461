/*
 * Lets a student choose one option from rows and reports its label, or null before there is a
 * choice. A press stores the option's value, which marks the row and is looked up again for the
 * label.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { type AnswerInputProps, type Option, toLabels, useReportedAnswer } from './answerInput';
import { OptionButton } from './OptionButton';
import { OptionSearch } from './OptionSearch';

type Props = AnswerInputProps & { options: readonly Option[]; withSearch?: boolean };

/** Rows, of which one can be chosen. */
export function SingleOption({ options, withSearch = false, label, onChange, readOnly = false, initialValue }: Props) {
  // Pressing the chosen row sets the same value again, so a choice can be changed but not taken
  // back.
  const [picked, setPicked] = useState<string>();
  // Of several saved labels the first counts; with none, no row is marked.
  const [saved] = toLabels(initialValue);
  const chosen = readOnly ? options.find((option) => option.label === saved)?.value : picked;
  // A string compares by value in the reporting effect, so no memo is needed.
  useReportedAnswer(options.find(({ value }) => value === picked)?.label || null, onChange);

  return (
    <OptionSearch options={options} withSearch={withSearch && !readOnly} chosen={chosen ? [chosen] : []}>
      {(shown) => (
        <View role="radiogroup" aria-label={label} style={styles.rows}>
          {shown.map((option) => (
            <OptionButton
              key={option.value}
              role="radio"
              label={option.label}
              isChosen={option.value === chosen}
              disabled={readOnly}
              onPress={() => setPicked(option.value)}
            />
          ))}
        </View>
      )}
    </OptionSearch>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({ rows: { width: '100%', gap: spacing.xxs } }));
