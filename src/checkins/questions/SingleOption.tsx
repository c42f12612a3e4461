import { useState } from 'react';
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import '@/inputs/spaceBar';
import { type AnswerInputProps, type Option, toLabels, useReportedAnswer } from './answerInput';
import { OptionSearch } from './OptionSearch';

const { brand, neutrals } = lightTheme.colors;

type Props = AnswerInputProps & { options: readonly Option[]; withSearch?: boolean };

/** Rows, of which one can be chosen. */
export function SingleOption({ options, withSearch = false, label, onChange, readOnly = false, initialValue }: Props) {
  const [picked, setPicked] = useState<string>();
  const [saved] = toLabels(initialValue);
  const chosen = readOnly ? options.find((option) => option.label === saved)?.value : picked;
  useReportedAnswer(options.find(({ value }) => value === picked)?.label || null, onChange);

  return (
    <OptionSearch options={options} withSearch={withSearch && !readOnly} chosen={chosen ? [chosen] : []}>
      {(shown) => (
        <View role="radiogroup" aria-label={label} style={styles.rows}>
          {shown.map((option) => {
            const isChosen = option.value === chosen;
            const RadioMark = isChosen ? IconIndex.v2.RadioActive : IconIndex.v2.RadioInactive;
            return (
              <Pressable
                key={option.value}
                role="radio"
                aria-checked={isChosen}
                aria-label={option.label}
                disabled={readOnly}
                onPress={() => setPicked(option.value)}
                style={({ pressed }) => [styles.row, isChosen && styles.chosenRow, pressed && styles.pressedRow]}
              >
                <NovariText
                  type="body"
                  size="md"
                  weight={isChosen ? 'bold' : 'regular'}
                  style={[styles.text, isChosen && styles.chosenText]}
                >
                  {option.label}
                </NovariText>
                <RadioMark color={isChosen ? brand.boldPurple : neutrals[500]} />
              </Pressable>
            );
          })}
        </View>
      )}
    </OptionSearch>
  );
}

const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  rows: { width: '100%', gap: spacing.xxs },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    minHeight: 48,
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.sm,
    borderWidth: 1,
    borderColor: colors.neutrals[50],
    borderRadius: radius.mdlg,
    backgroundColor: colors.neutrals[50],
  },
  chosenRow: { borderColor: colors.brand.lightPurple, backgroundColor: colors.brand.lightBlue },
  pressedRow: { borderColor: colors.brand.lightPurple },
  text: { flex: 1, color: colors.neutrals[500] },
  chosenText: { color: colors.black },
}));
