/*
 * Lays out a message: a title row with an optional close icon, then a picture, the texts and
 * whatever the caller adds as children. It keeps no state and leaves opening and closing to its
 * owner, which hands in `onClose`. Title, heading and description may each be missing, and an
 * empty string counts as missing.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { IconIndex } from '@/design/assets/IconIndex';
import { ImageIndex } from '@/design/assets/ImageIndex';
import { PressToScale } from '@/design/buttons/PressToScale';
import { NovariImage } from '@/design/images/NovariImage';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';

type Props = {
  /**
   * Without it the text element stays in the row but loses its heading role, so a screen reader
   * doesn't announce an empty heading.
   */
  title?: string;
  descriptionTitle?: string;
  description?: string;
  /** Without it there is no close icon. */
  onClose?: () => void;
  /**
   * Reaches the close icon only. The children get nothing of it, so a caller who wants its buttons
   * disabled too must do that itself.
   */
  disabled?: boolean;
  /** The buttons below the message */
  children?: ReactNode;
};

/** What Tiko says in a sheet. */
export function SheetMessageContent({ title, descriptionTitle, description, onClose, disabled, children }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.sheet}>
      <View style={styles.titleRow}>
        <NovariText
          type="body"
          size="lg"
          weight="bold"
          role={title ? 'heading' : undefined}
          color={lightTheme.colors.brand.solidBlack}
          style={styles.title}
        >
          {title}
        </NovariText>
        {onClose && (
          <PressToScale aria-label="Close" hitSlop={12} disabled={disabled} onPress={onClose}>
            <IconIndex.v2.Close width={25} height={25} color={lightTheme.colors.neutrals[400]} />
          </PressToScale>
        )}
      </View>
      <View style={styles.message(bottom)}>
        <NovariImage source={ImageIndex.BrandAvatarDog} style={styles.avatar} />
        <View style={styles.texts}>
          {descriptionTitle ? (
            <NovariText type="body" size="lg" weight="bold" style={styles.heading}>
              {descriptionTitle}
            </NovariText>
          ) : null}
          {description ? (
            <NovariText type="body" size="md" weight="regular" style={styles.description}>
              {description}
            </NovariText>
          ) : null}
        </View>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  sheet: { paddingHorizontal: spacing.sm, gap: spacing.md },
  titleRow: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', gap: spacing.sm },
  title: { flexShrink: 1 },
  // A function, because the inset is known only while drawing. The larger of inset and
  // `spacing.md` counts, not their sum: with an inset of 0 the padding is `spacing.md`, and a
  // larger inset replaces it.
  message: (bottomInset: number) => ({
    alignItems: 'center',
    gap: spacing.md,
    paddingBottom: Math.max(bottomInset, spacing.md),
  }),
  avatar: { width: 96, height: 96, borderRadius: radius.full },
  texts: { alignSelf: 'stretch', gap: spacing.xs },
  heading: { textAlign: 'center', color: colors.brand.solidBlack },
  description: { textAlign: 'center', color: colors.neutrals[600] },
}));
