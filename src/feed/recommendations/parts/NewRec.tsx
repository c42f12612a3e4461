/*
 * Draws the header and footer for a recommendation that has just arrived, shared by the school's
 * and the provider's cards. Neither part reads a context: the cards look up colours and
 * recommendation themselves and pass in plain values and callbacks without arguments.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { NovariButton } from '@/design/buttons/NovariButton';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';
import { grow } from '../../plainStyles';

const { boldPurple, white } = lightTheme.colors.brand;

/**
 * Null and undefined both mean that there is no brand colour. Each colour falls back by itself, so
 * a background without a textColor gets white text.
 */
type HeaderProps = { color?: string | null; textColor?: string | null; onClose: () => void };

/** Announces a recommendation that has just come in. */
export function NewRecHeader({ color, textColor, onClose }: HeaderProps) {
  // The title grows and so pushes the close button to the far edge. That button shows only an
  // icon, so its label is what a screen reader has to go by.
  return (
    <View style={[styles.header, { backgroundColor: color || boldPurple }]}>
      <NovariText type="display" size="sm" weight="bold" color={textColor || white} style={grow}>
        You have a new rec!
      </NovariText>
      <NovariButton
        aria-label="Close"
        type="secondary"
        size="sm"
        color="gray"
        variant="icon"
        IconLeading={IconIndex.v2.Close}
        onPress={onClose}
      />
    </View>
  );
}

export function NewRecFooter({ onSave, onReviewLater }: { onSave: () => void; onReviewLater: () => void }) {
  return (
    <View style={styles.footer}>
      <NovariButton
        type="secondary"
        size="lg"
        color="color"
        title="Review Later"
        IconTrailing={IconIndex.v2.ArrowRight}
        onPress={onReviewLater}
      />
      <NovariButton type="primary" size="lg" title="Save" IconLeading={IconIndex.v2.Bookmark} onPress={onSave} />
    </View>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({
  header: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs, padding: spacing.sm },
  footer: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing.xs, padding: spacing.sm },
}));
