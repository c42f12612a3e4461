/*
 * A banner that names the provider and opens its contact form. Both the name and the id come from
 * the record in the context, so it needs no props but must stand inside a provider's pages.
 */
import { useRouter } from 'expo-router';
import { NovariPremiumBannerButton } from '@/design/surfaces/NovariPremiumBannerButton';
import { useEmergingPathwayData } from '../EmergingPathwayContext';

/** Leads to the concierge, who asks the provider for the student. */
export function EmergingPathwayExpressInterest() {
  const router = useRouter();
  const { provider_id, novari_short_name } = useEmergingPathwayData().emergingPathway;
  // The router puts `params.id` in the place of `[id]`, so the two names must match.
  return (
    <NovariPremiumBannerButton
      title="Express interest"
      subtitle={`Novari's concierge helps you talk to ${novari_short_name}`}
      onPress={() => router.navigate({ pathname: '/institution/[id]/contact-form', params: { id: provider_id } })}
    />
  );
}
