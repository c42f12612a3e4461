import { useEffect, useState } from 'react';
import type { ApplicationRequirementsRow } from '@/services/applications/ApplicationRequirementsResult';
import { getSchoolImages } from '@/services/schools/getSchoolImages';
import { useGetSavedSchoolsQuery } from '@/services/schools/useGetSavedSchoolsQuery';
import { ChancesBadge, EssayCountBadge, ProgressBadge } from './cardBadges';
import { PhotoCard } from './PhotoCard';

type Props = {
  item: Pick<ApplicationRequirementsRow, 'inun_id' | 'NAME' | 'CITY' | 'STATE_CODE'>;
  onPress?: () => void;
  variant?: 'application-card' | 'essay-card';
  /** Of an essay card */
  numberOfEssays?: number;
};

/** One school of the student's applications: with what the student noted about it, or with its essays. */
export function ApplicationCard({ item, onPress, variant = 'application-card', numberOfEssays = 0 }: Props) {
  const inunId = String(item.inun_id);
  const name = item.NAME ?? '';
  const place = [item.CITY, item.STATE_CODE].filter(Boolean).join(', ');
  return (
    <PhotoCard title={name} subtitle={place} photo={useGetImage(inunId)} onPress={onPress}>
      {variant === 'essay-card' ? (
        <EssayCountBadge numberOfEssays={numberOfEssays} />
      ) : (
        <>
          <ChancesBadge inunId={inunId} schoolName={name} />
          <ProgressBadge inunId={inunId} schoolName={name} />
        </>
      )}
    </PhotoCard>
  );
}

/** A photo of a saved school. It stays when the school leaves the list. */
function useGetImage(entityId: string): string | undefined {
  const { data: saved } = useGetSavedSchoolsQuery();
  const [image, setImage] = useState<string>();
  useEffect(() => {
    const entity = saved?.find((item) => item.entityId === entityId);
    if (entity?.entityType === 'school' && entity.entityPayload) setImage(getSchoolImages(entity.entityPayload, 1)[0]);
  }, [saved, entityId]);
  return image;
}
