/*
 * Names a prompt's category and its sponsor in purple badges, both taken from the prompt in
 * context. The category is text already, while a sponsor is only an id and a type, whose name has
 * to be looked up first.
 */
import { View } from 'react-native';
import { StyleSheet } from 'react-native-unistyles';
import { BadgeV2 } from '@/design/surfaces/BadgeV2';
import { useGetLocalInstitutionByIdQuery } from '@/institutions/useGetLocalInstitutionByIdQuery';
import type { UserPrompt } from '@/services/prompts/UserPrompt';
import { useGetLocalSchoolByInunIdQuery } from '@/services/schools/useGetLocalSchoolByInunIdQuery';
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
  const { sponsored } = usePromptData().prompt;
  // The lookups sit in a component of their own, as hooks can't be skipped: without a sponsor it
  // isn't mounted and neither query is set up.
  return sponsored && <SponsorBadge {...sponsored} />;
}

/** Nothing for other kinds of sponsors, or while the record is on its way. */
function SponsorBadge({ entity_id, entity_type }: NonNullable<UserPrompt['sponsored']>) {
  const isSchoolId = entity_type === 'school';
  // Both hooks run on each render, but their conditions exclude each other, so at most one is
  // enabled. Schools are looked up by number, institutions by the id as it stands.
  const school = useGetLocalSchoolByInunIdQuery({ inunId: Number(entity_id) }, { enabled: isSchoolId });
  const institution = useGetLocalInstitutionByIdQuery(
    { provider_id: entity_id },
    { enabled: entity_type === 'institution' },
  );
  const sponsor = isSchoolId ? school.data : institution.data;
  if (!sponsor) return null;
  const { isSchool, isInstitution } = NovariPowerSyncTypeGuards;
  // The two records spell the field differently, NAME and name, so the guards tell them apart
  // first.
  const name = isSchool(sponsor) ? sponsor.NAME : isInstitution(sponsor) && sponsor.name;
  return name ? <BadgeV2 color="purple" size="md" label={name} /> : null;
}

const styles = StyleSheet.create(({ spacing }) => ({
  header: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: spacing.xs },
}));
