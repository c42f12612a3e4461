import { useRouter } from 'expo-router';
import { useMemo } from 'react';
import { chooseMediaPreview } from '@/media/preview/chooseMediaPreview';
import { MediaPreviewStrip } from '@/media/preview/MediaPreviewStrip';
import { useEmergingPathwayData } from '../EmergingPathwayContext';

/** What the provider wants to be seen first, and the way to the whole gallery. */
export function MediaPreview() {
  const router = useRouter();
  const { provider_id, media_gallery } = useEmergingPathwayData().emergingPathway;
  const items = useMemo(() => chooseMediaPreview(media_gallery?.media), [media_gallery]);
  return (
    <MediaPreviewStrip
      items={items}
      openGallery={(page) =>
        router.navigate({ pathname: '/institution/[id]/media/gallery', params: { id: provider_id, ...page } })
      }
    />
  );
}
