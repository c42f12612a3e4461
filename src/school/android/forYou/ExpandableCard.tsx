import { type ReactNode, useState } from 'react';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariText } from '@/design/text/NovariText';
import { lightTheme } from '@/design/theme/lightTheme';

type Props = {
  title: string;
  /** Without it, all there is shows at once. */
  canExpand: boolean;
  children: (isExpanded: boolean) => ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
};

/** A titled card that shows its first line, and the rest when it is asked to. */
export function ExpandableCard({ title, canExpand, children, containerStyle }: Props) {
  const [isExpanded, setIsExpanded] = useState(false);
  return (
    <View style={[styles.card, containerStyle]}>
      <View style={styles.header}>
        <NovariText type="body" size="md" weight="medium" role="heading" style={styles.title}>
          {title}
        </NovariText>
        {canExpand && (
          <Pressable
            role="button"
            aria-expanded={isExpanded}
            hitSlop={12}
            onPress={() => setIsExpanded(!isExpanded)}
            style={styles.toggle}
          >
            <NovariText type="label" size="md" weight="medium" color={lightTheme.colors.neutrals[500]}>
              View {isExpanded ? 'less' : 'all'}
            </NovariText>
          </Pressable>
        )}
      </View>
      {children(isExpanded)}
    </View>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({
  card: { width: '100%', gap: spacing.sm },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: spacing.xs },
  title: { flexShrink: 1 },
  toggle: { paddingHorizontal: 10, paddingVertical: 2 },
}));
