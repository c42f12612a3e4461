import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { CloudGradient } from '@/design/surfaces/CloudGradient';
import { KeyboardAwareScrollView } from '@/platform/keyboard';
import { STEP_BAR_HEIGHT } from '../FastTrackedFormLayout';
import { Header } from './Header';

type Props = {
  title?: string;
  subtitle?: string;
  skipAction?: () => void;
  children: ReactNode;
  /** Buttons at the foot of the page. */
  footer: ReactNode;
};

/** The frame of every page with fields. */
export function FastTrackPage({
  title = "Let's confirm your details",
  subtitle = 'Double-check before you submit!',
  skipAction,
  children,
  footer,
}: Props) {
  const { top, bottom } = useSafeAreaInsets();
  return (
    <CloudGradient style={styles.page}>
      <KeyboardAwareScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        bottomOffset={24}
        contentContainerStyle={styles.content(top, bottom)}
      >
        <Header title={title} subtitle={subtitle} skipAction={skipAction} />
        <View style={styles.fields}>{children}</View>
        <View style={styles.footer}>{footer}</View>
      </KeyboardAwareScrollView>
    </CloudGradient>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({
  page: { flex: 1 },
  content: (topInset: number, bottomInset: number) => ({
    flexGrow: 1,
    gap: spacing.md,
    paddingHorizontal: spacing.sm,
    paddingTop: topInset + spacing.xs,
    paddingBottom: Math.max(bottomInset, spacing.sm) + STEP_BAR_HEIGHT,
  }),
  fields: { flexGrow: 1, gap: spacing.sm },
  footer: { gap: spacing.sm },
}));
