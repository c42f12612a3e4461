import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { cloudinaryUtils } from '@/design/images/cloudinaryUtils';
import { CloudGradient } from '@/design/surfaces/CloudGradient';
import { KeyboardAwareScrollView } from '@/platform/keyboard';
import { useEmergingPathwayData } from '../EmergingPathwayContext';
import { FormHeader } from './FormHeader';
import { PROGRESS_BAR_HEIGHT } from './ProviderContactLayout';

type Props = { title: string; subtitle: string; children: ReactNode; footer: ReactNode };

/** A page with fields. Its button scrolls with them, so that the keyboard covers neither. */
export function ConciergePage({ title, subtitle, children, footer }: Props) {
  const { logo } = useEmergingPathwayData().emergingPathway;
  const { top, bottom } = useSafeAreaInsets();
  return (
    <CloudGradient style={styles.page}>
      <KeyboardAwareScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        bottomOffset={120}
        contentContainerStyle={styles.content(top, bottom)}
      >
        <FormHeader title={title} subtitle={subtitle} imgSrc={cloudinaryUtils.toImage(logo?.url)} />
        <View style={styles.fields}>{children}</View>
        {footer}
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
    paddingBottom: Math.max(bottomInset, spacing.sm) + PROGRESS_BAR_HEIGHT,
  }),
  fields: { flexGrow: 1, gap: spacing.sm },
}));
