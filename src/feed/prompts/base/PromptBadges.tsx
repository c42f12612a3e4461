import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { BadgeV2 } from '@/design/surfaces/BadgeV2';
import { usePromptData } from '../PromptContext';
import { NovariPowerSyncTypeGuards } from './NovariPowerSyncTypeGuards';

/** A card's first line: what it is about, and who pays for it. */
export function PromptHeader() {
  return (
    <View style={styles.header}>
      <PromptCategoryBadge />
      <PromptSponsor />
    </View>
  );
}

export function PromptCategoryBadge() {
  const { primary_category } = usePromptData().prompt;
  return primary_category ? <BadgeV2 color="purple" size="md" label={primary_category} /> : null;
}

export function PromptSponsor() {
  const { sponsor } = usePromptData();
  if (!sponsor) return null;
  const { isSchool, isInstitution } = NovariPowerSyncTypeGuards;
  const name = isSchool(sponsor) ? sponsor.NAME : isInstitution(sponsor) && sponsor.name;
  return name ? <BadgeV2 color="purple" size="md" label={name} /> : null;
}

const styles = StyleSheet.create(({ spacing }) => ({
  header: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: spacing.xs },
}));
