/*
 * Draws a title row with an optional button above content that can be shown or hidden. The section
 * holds the visibility itself; a press flips it, unless the parent passes its own handler, which
 * then gets the setter and decides what happens. The button's label can follow the current
 * visibility.
 */
import { type ReactNode, useState } from 'react';
import { Pressable, View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';

/**
 * Takes a value or an updater, like the setter of useState, so a custom handler can flip the
 * content without knowing its present state.
 */
type SetVisible = (update: boolean | ((isVisible: boolean) => boolean)) => void;

type Props = {
  title: string;
  children: ReactNode;
  initialVisible?: boolean;
  /** The button beside the title, or what it says while the content shows and while it doesn't. */
  headerButtonText?: string | ((isVisible: boolean) => string);
  /**
   * Removes the whole button, not just its words; the content then stays as initialVisible set it.
   */
  hideHeaderButtonText?: boolean;
  /** In place of hiding and showing the content. */
  customPressBehavior?: (setVisible: SetVisible) => void;
};

/** A titled part of the home page. */
export function Section({
  title,
  children,
  initialVisible = true,
  headerButtonText = (isVisible) => (isVisible ? 'Hide' : 'View all'),
  hideHeaderButtonText = false,
  customPressBehavior,
}: Props) {
  // initialVisible counts on the first render only; a later change of the prop doesn't open or
  // close the section.
  const [isVisible, setVisible] = useState(initialVisible);
  const press = () => {
    if (customPressBehavior) customPressBehavior(setVisible);
    else setVisible((old) => !old);
  };
  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <NovariText type="body" size="lg" weight="bold" role="heading" style={styles.title}>
          {title}
        </NovariText>
        {!hideHeaderButtonText && (
          <Pressable role="button" hitSlop={12} onPress={press} style={({ pressed }) => pressed && styles.pressed}>
            <NovariText type="body" size="sm" weight="medium" color={lightTheme.colors.brand.boldPurple}>
              {typeof headerButtonText === 'function' ? headerButtonText(isVisible) : headerButtonText}
            </NovariText>
          </Pressable>
        )}
      </View>
      {isVisible && children}
    </View>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({
  section: { gap: 1.5 * spacing.xs },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.sm,
    paddingHorizontal: spacing.sm,
  },
  title: { flexShrink: 1 },
  pressed: { opacity: 0.6 },
}));
