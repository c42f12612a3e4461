import type { ReactNode } from 'react';
import { FormPage } from '@/assistant/forms/FormPage';
import { cloudinaryUtils } from '@/design/images/cloudinaryUtils';
import { useEmergingPathwayData } from '../EmergingPathwayContext';

type Props = { title: string; subtitle: string; children: ReactNode; footer: ReactNode };

/** A page of the letter to the provider, under its logo. */
export function ConciergePage(props: Props) {
  const { logo } = useEmergingPathwayData().emergingPathway;
  return <FormPage {...props} imgSrc={cloudinaryUtils.toImage(logo?.url)} />;
}
