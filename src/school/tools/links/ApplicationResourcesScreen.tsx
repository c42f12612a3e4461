/*
 * Shows the links of the open school and below them one card for each preparation step that the
 * query returns. The school comes from the context, and its id selects the steps. The links don't
 * wait for the steps: a spinner, a failure box with a retry, or the cards appear underneath while
 * the rest of the page stays as it is. A school without steps gives an empty list, so no card is
 * drawn.
 */
import { hasFailed } from '@/core/queryCache/hasFailed';
import { IconIndex } from '@/design/assets/IconIndex';
import { SchoolDetailsCommonSection } from '@/design/detail/SchoolDetailsCommonSection';
import { LoadFailure } from '@/design/surfaces/LoadFailure';
import { LottieSpinner } from '@/design/surfaces/LottieSpinner';
import { SchoolBase } from '@/school/profile/SchoolBase';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { ElementRegularBodyGrey } from '../ElementText';
import { ToolPage } from '../ToolPage';
import { ApplicationResource } from './ApplicationResource';
import { useGetSchoolPrepareStepsQuery } from './useGetSchoolPrepareStepsQuery';

/** The school's own pages, and steps that lead closer to an application. */
export function ApplicationResourcesScreen() {
  const { schoolData } = useSchoolData({ schoolDataGuaranteed: true });
  const steps = useGetSchoolPrepareStepsQuery({ schoolId: schoolData.INUN_ID });
  // The key falls back to the position with `||`, so an empty link counts as missing too: the
  // third step without one gets "step-2". The tick lives inside each card, and the key is what
  // keeps it with its step.
  return (
    <ToolPage title="Useful Links" hasContactButton>
      <SchoolDetailsCommonSection title={schoolData.NAME ?? ''}>
        <ElementRegularBodyGrey>
          Follow the steps below to start to see if this school fits what you’re looking for.
        </ElementRegularBodyGrey>
      </SchoolDetailsCommonSection>
      <SchoolBase.UsefulLinks />
      {steps.isLoading && <LottieSpinner removeFlex />}
      {hasFailed(steps) && (
        <LoadFailure text="The steps for this school could not be loaded." onRetry={() => steps.refetch()} />
      )}
      {steps.data?.map(({ link, header, text }, index) => (
        <ApplicationResource
          key={link || `step-${index}`}
          mode="light"
          Icon={IconIndex.v2.Bookmark}
          uri={link}
          title={header}
          description={text}
          school={schoolData}
        />
      ))}
    </ToolPage>
  );
}
