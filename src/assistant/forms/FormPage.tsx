/*
 * Builds a form page as one scroll view with the header, the fields and the footer in it. Props
 * other than the children and the footer go on to `FormHeader`. The content is at least as tall as
 * the view and the fields take the spare room, so the footer sits at the bottom of a short page
 * and follows the last field on a long one.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { CloudGradient } from '@/design/surfaces/CloudGradient';
import { KeyboardAwareScrollView } from '@/platform/keyboard';
import { FormHeader, type FormHeaderProps } from './FormHeader';
import { STEP_BAR_HEIGHT } from './FormStepBar';

type Props = FormHeaderProps & {
  children: ReactNode;
  /** Buttons at the foot of the page. They scroll with the fields, so that the keyboard covers neither. */
  footer: ReactNode;
};

/** A page with fields, of a form that has several. */
export function FormPage({ children, footer, ...header }: Props) {
  const { top, bottom } = useSafeAreaInsets();
  // With "handled", a tap on a button while the keyboard is open reaches the button instead of
  // merely closing the keyboard.
  return (
    <CloudGradient style={styles.page}>
      <KeyboardAwareScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        bottomOffset={120}
        contentContainerStyle={styles.content(top, bottom)}
      >
        <FormHeader {...header} />
        <View style={styles.fields}>{children}</View>
        <View style={styles.buttons}>{footer}</View>
      </KeyboardAwareScrollView>
    </CloudGradient>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({
  page: { flex: 1 },
  // A function, since the insets are known at render. The bottom takes the larger of inset and
  // spacing, then adds the 8 of the step bar that lies over the lower edge: an inset of 34, if
  // larger, gives 42.
  content: (topInset: number, bottomInset: number) => ({
    flexGrow: 1,
    gap: spacing.md,
    paddingHorizontal: spacing.sm,
    paddingTop: topInset + spacing.xs,
    paddingBottom: Math.max(bottomInset, spacing.sm) + STEP_BAR_HEIGHT,
  }),
  fields: { flexGrow: 1, gap: spacing.sm },
  buttons: { gap: spacing.sm },
}));
