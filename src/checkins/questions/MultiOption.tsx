import { useMemo, useState } from 'react';
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariText } from '@/design/text/NovariText';
import '@/inputs/spaceBar';
import { type AnswerInputProps, type Option, toLabels, useReportedAnswer } from './answerInput';
import { OptionSearch } from './OptionSearch';

type Props = AnswerInputProps & { options: readonly Option[]; withSearch?: boolean };

/** Chips, of which several can be chosen. The answer keeps the order in which they were. */
export function MultiOption({ options, withSearch = false, label, onChange, readOnly = false, initialValue }: Props) {
  const [picked, setPicked] = useState<string[]>([]);
  const saved = toLabels(initialValue);
  const chosen = readOnly ? options.filter((option) => saved.includes(option.label)).map(({ value }) => value) : picked;

  const answer = useMemo(
    () => picked.flatMap((value) => options.find((option) => option.value === value)?.label ?? []),
    [picked, options],
  );
  useReportedAnswer(answer, onChange);

  const toggle = (value: string) =>
    setPicked(picked.includes(value) ? picked.filter((other) => other !== value) : [...picked, value]);

  return (
    <OptionSearch options={options} withSearch={withSearch && !readOnly} chosen={chosen}>
      {(shown) => (
        <View role="group" aria-label={label} style={styles.chips}>
          {shown.map((option) => {
            const isChosen = chosen.includes(option.value);
            return (
              <Pressable
                key={option.value}
                role="checkbox"
                aria-checked={isChosen}
                aria-label={option.label}
                disabled={readOnly}
                onPress={() => toggle(option.value)}
                style={({ pressed }) => [styles.chip, isChosen && styles.chosenChip, pressed && styles.pressedChip]}
              >
                <NovariText
                  type="body"
                  size="md"
                  weight={isChosen ? 'bold' : 'regular'}
                  style={isChosen ? styles.chosenText : styles.text}
                >
                  {option.label}
                </NovariText>
              </Pressable>
            );
          })}
        </View>
      )}
    </OptionSearch>
  );
}

const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  chips: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: spacing.xs },
  chip: {
    minHeight: 44,
    justifyContent: 'center',
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.sm,
    borderWidth: 1,
    borderColor: colors.neutrals[50],
    borderRadius: radius.xl,
    backgroundColor: colors.neutrals[50],
  },
  chosenChip: { borderColor: colors.brand.lightPurple, backgroundColor: colors.brand.lightBlue },
  pressedChip: { borderColor: colors.brand.lightPurple },
  text: { color: colors.neutrals[500] },
  chosenText: { color: colors.black },
}));
