import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { NovariText } from '@/design/text/NovariText';
import { ExpandButton } from './ExpandButton';

export type SectionHeaderProps = { title: string; isExpanded: boolean; onExpandPress?: () => void };

/** A card's title with the button that opens the card. */
export function SectionHeader({ title, isExpanded, onExpandPress }: SectionHeaderProps) {
  return (
    <View style={styles.header}>
      <NovariText
        role="heading"
        type="body"
        size="lg"
        weight="bold"
        numberOfLines={1}
        adjustsFontSizeToFit
        style={styles.title}
      >
        {title}
      </NovariText>
      {onExpandPress && <ExpandButton title={title} isExpanded={isExpanded} onPress={onExpandPress} />}
    </View>
  );
}

const styles = StyleSheet.create(({ spacing }) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginBottom: spacing.xxs,
  },
  title: { flexShrink: 1, marginHorizontal: spacing.xs },
}));
