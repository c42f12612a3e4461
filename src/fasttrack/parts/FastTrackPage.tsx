import type { ReactNode } from 'react';
import { FormPage } from '@/assistant/forms/FormPage';
import { useSchoolData } from '@/school/profile/SchoolContext';

type Props = {
  title?: string;
  subtitle?: string;
  /** In place of the way back. */
  skipAction?: () => void;
  children: ReactNode;
  footer: ReactNode;
};

/** The frame of every page with fields, under the school's logo. */
export function FastTrackPage({
  title = "Let's confirm your details",
  subtitle = 'Double-check before you submit!',
  skipAction,
  ...content
}: Props) {
  const { schoolCMSData } = useSchoolData({ schoolDataGuaranteed: true });
  return (
    <FormPage
      title={title}
      subtitle={subtitle}
      imgSrc={schoolCMSData?.logo?.url}
      rightButtonText={skipAction && 'Skip'}
      onRightButtonPress={skipAction}
      {...content}
    />
  );
}
