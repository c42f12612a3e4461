import { useRouter } from 'expo-router';
import { memo, useMemo } from 'react';
import { chooseMediaPreview } from '@/media/preview/chooseMediaPreview';
import { MediaPreviewStrip } from '@/media/preview/MediaPreviewStrip';
import { useSchoolData } from '@/school/profile/SchoolContext';

/** What the school wants to be seen first. Without that, there is no way to its gallery here either. */
export const MediaPreview = memo(function MediaPreview() {
  const router = useRouter();
  const { schoolId, schoolCMSData } = useSchoolData({ schoolDataGuaranteed: true });
  const items = useMemo(() => chooseMediaPreview(schoolCMSData?.media_gallery?.media), [schoolCMSData]);
  if (items.length === 0) return null;
  return (
    <MediaPreviewStrip
      items={items}
      openGallery={(page) =>
        router.navigate({ pathname: '/school/[id]/media/gallery', params: { id: schoolId, ...page } })
      }
    />
  );
});
