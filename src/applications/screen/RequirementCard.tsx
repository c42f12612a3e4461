import type { ReactNode } from 'react';
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariText } from '@/design/text/NovariText';

type Props = {
  title?: string;
  /** Off for a card whose content goes up to the edge. */
  hasInset?: boolean;
  children?: ReactNode;
};

/** The white card that everything about an application stands on. */
export function RequirementCard({ title, hasInset = true, children }: Props) {
  return (
    <View style={[styles.card, hasInset && styles.inset]}>
      {title && (
        <NovariText type="body" size="md" weight="medium" role="heading">
          {title}
        </NovariText>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create(({ colors, radius, spacing }) => ({
  card: {
    gap: 12,
    borderRadius: radius.mdlg,
    backgroundColor: colors.brand.white,
    shadowColor: colors.shadow.df,
    shadowOffset: { width: 0, height: 0 },
    shadowOpacity: 0.1,
    shadowRadius: 5,
    elevation: 5,
  },
  inset: { padding: spacing.sm },
}));
