/*
 * Lays out a full page with centred words above a button at the bottom. It keeps no state: texts,
 * colours and the action come from the caller, and a press on the button goes straight to
 * onContinue.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariButton } from '@/design/buttons/NovariButton';
import { NovariText } from '@/design/text/NovariText';

type Props = {
  title: string;
  body: string;
  buttonTitle: string;
  onContinue: () => void;
  backgroundColor: string;
  /**
   * Used for both texts and the button's border. Left out, the border keeps the button's own
   * style.
   */
  color?: string;
};

/** A page with a few words and one button. */
export function IntroModal({ title, body, buttonTitle, onContinue, backgroundColor, color }: Props) {
  return (
    <View style={[styles.page, { backgroundColor }]}>
      <View style={styles.texts}>
        <NovariText type="display" size="md" weight="bold" color={color} role="heading" style={styles.text}>
          {title}
        </NovariText>
        <NovariText type="body" size="md" weight="regular" color={color} style={styles.text}>
          {body}
        </NovariText>
      </View>
      <NovariButton
        type="primary"
        size="xl"
        title={buttonTitle}
        // on the button's own purple only a line shows where it is
        containerStyle={color ? { borderColor: color } : undefined}
        onPress={onContinue}
      />
    </View>
  );
}

/**
 * At the bottom the larger of inset and spacing counts, not their sum, so the button keeps its
 * distance on phones without an inset too.
 */
const styles = StyleSheet.create(({ spacing }, { insets }) => ({
  page: {
    flex: 1,
    paddingTop: insets.top,
    paddingHorizontal: spacing.md,
    paddingBottom: Math.max(insets.bottom, spacing.md),
  },
  texts: { flex: 1, justifyContent: 'center', gap: spacing.sm },
  text: { textAlign: 'center' },
}));
