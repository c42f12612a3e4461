import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StyleSheet } from 'react-native-unistyles';
import { SimpleHeader } from '@/design/detail/SimpleHeader';
import { KeyboardAwareScrollView } from '@/platform/keyboard';

type Props = {
  title: string;
  /** The button that opens the form for questions about the school. */
  hasContactButton?: boolean;
  /** Stays below the content, such as the page's one button. */
  footer?: ReactNode;
  children: ReactNode;
};

/** A white page under a school's or provider's own one. Its content scrolls where the screen is too small. */
export function ToolPage({ title, hasContactButton = false, footer, children }: Props) {
  const insets = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingTop: insets.top + 8, paddingBottom: insets.bottom }]}>
      <SimpleHeader title={title} showRightIcon={hasContactButton} />
      <KeyboardAwareScrollView
        bounces={false}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        style={styles.scroll}
        contentContainerStyle={styles.content}
      >
        {children}
      </KeyboardAwareScrollView>
      {footer && <View style={styles.footer}>{footer}</View>}
    </View>
  );
}

const styles = StyleSheet.create(({ colors, spacing }) => ({
  page: { flex: 1, backgroundColor: colors.brand.white },
  scroll: { flex: 1 },
  content: { flexGrow: 1, gap: spacing.sm, paddingHorizontal: spacing.sm, paddingVertical: spacing.sm },
  footer: { paddingHorizontal: spacing.sm, paddingBottom: spacing.md, paddingTop: spacing.xs },
}));
