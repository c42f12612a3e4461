/*
 * Takes a written answer, or shows one to read. The text lives in the field's own state, and each
 * new value goes to `useReportedAnswer` together with `onChange`.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariInputV2 } from '@/design/fields/NovariInputV2';
import { NovariText } from '@/design/text/NovariText';
import { type AnswerInputProps, useReportedAnswer } from './answerInput';

type Props = AnswerInputProps & { hint?: string | null };

export function CheckInFreeText({ label, hint, onChange, readOnly = false, initialValue }: Props) {
  // Anything but a string, such as the null of a skipped question, starts as empty text. Later
  // changes of `initialValue` are ignored, so another question needs a new mount.
  const [text, setText] = useState(typeof initialValue === 'string' ? initialValue : '');
  useReportedAnswer(text, onChange);

  // Read-only drops both the placeholder and the hint, so an empty answer doesn't invite typing.
  return (
    <View style={styles.field}>
      <NovariInputV2
        aria-label={label}
        placeholder={readOnly ? undefined : 'Type here'}
        value={text}
        setValue={setText}
        readOnly={readOnly}
        returnKeyType="done"
        inputContainerStyle={styles.box}
      />
      {!readOnly && hint ? (
        <NovariText type="body" size="sm" weight="regular" style={styles.hint}>
          {hint}
        </NovariText>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create(({ colors, spacing }) => ({
  field: { width: '100%', gap: spacing.xs },
  box: { borderColor: colors.brand.solidBlack },
  hint: { color: colors.neutrals[600] },
}));
