import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect, useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import Toast from 'react-native-toast-message';
import { z } from 'zod';
import { WriterLoader } from '@/assistant/typewriter/WriterLoader';
import { PARTNER_SCHOOL_EXCEPTION_INUN_ID } from '@/core/settings/config';
import { EmailInputControlled } from '@/design/fields/EmailInputControlled';
import { isValidPhone, PhoneInputControlled } from '@/inputs/phone/PhoneInputControlled';
import { useSchoolData } from '@/school/profile/SchoolContext';
import { FastTrackStatus } from '@/services/fasttrack/FastTrackSubmission';
import { getClassStanding } from '@/services/fasttrack/getClassStanding';
import { useSubmitFastTrackMutation } from '@/services/fasttrack/useSubmitFastTrackMutation';
import { ONBOARDING_QUESTIONS } from '@/services/onboarding/ONBOARDING_QUESTIONS';
import { useNovariPowerSync } from '@/services/provider/useNovariPowerSync';
import { useGetUserQuery } from '@/services/user/useGetUserQuery';
import { ConfirmButton } from '../parts/ConfirmButton';
import { DidYouKnow } from '../parts/DidYouKnow';
import { FastTrackPage } from '../parts/FastTrackPage';
import { fieldBox } from '../parts/fieldBox';
import { useFastTrackFormStore } from '../useFastTrackFormStore';
import { decideFastTrack, type FastTrackDecision } from './decideFastTrack';
import { useOpenResult } from './useOpenResult';

const schema = z.object({
  email: z.email('Invalid email address'),
  phone: z.string().refine(isValidPhone, 'The phone is not valid'),
});
type Contact = z.infer<typeof schema>;

/** The last question. What the student sends with it is decided at once. */
export function FastTrackerFormContactScreen() {
  const { schoolId, schoolData, setForceSchoolDataReload } = useSchoolData({ schoolDataGuaranteed: true });
  const { form: answers, setFormFields, setSent } = useFastTrackFormStore();
  const { data: user } = useGetUserQuery();
  const decide = useDecision();
  const { mutateAsync: submit } = useSubmitFastTrackMutation();
  const openResult = useOpenResult();
  const [isWaiting, setIsWaiting] = useState(false);
  // whoever leaves while the school "thinks" finds the answer on the school's page
  useEffect(() => {
    setSent(isWaiting);
    return () => setSent(false);
  }, [isWaiting, setSent]);

  const form = useForm<Contact>({
    mode: 'onChange',
    defaultValues: { email: answers.email, phone: answers.phone },
    resolver: zodResolver(schema),
  });

  const send = async ({ email, phone }: Contact) => {
    const { isAccepted, scholarship } = decide();
    setFormFields({ email, phone, scholarshipAmount: scholarship });
    setIsWaiting(true);
    try {
      await submit({
        schoolId,
        fasttrackData: {
          status: isAccepted ? FastTrackStatus.Accepted : FastTrackStatus.DeferredDoNotFollowUp,
          information_consent: true,
          dob: user?.dob,
          email,
          first_name: answers.firstName,
          last_name: answers.lastName,
          phone,
          gpa_numerator: answers.gpa,
          gpa_denominator: answers.outOf,
          high_school_ceeb: answers.highSchool?.ceeb,
          total_years_math: answers.yearsHighSchoolMath,
          total_years_science: answers.yearsHighSchoolScience,
          total_years_language: answers.yearsHighSchoolForeignLanguage,
          fast_tracked_program: answers.program,
          scholarship,
        },
      });
      openResult(isAccepted);
    } catch {
      setIsWaiting(false);
      Toast.show({ type: 'error', text1: 'That could not be sent', text2: 'Please try again.' });
    }
    setForceSchoolDataReload(Date.now());
  };

  if (isWaiting) return <WriterLoader />;
  return (
    <FormProvider {...form}>
      <FastTrackPage
        title="Confirm your contact"
        subtitle={`That way, ${schoolData.NOVARI_NAME_SHORT} can get in touch!`}
        footer={
          <>
            <DidYouKnow
              title="The legal stuff"
              description={`By providing your contact information, you agree to receive important updates about your fast-track application from ${schoolData.NOVARI_NAME_SHORT}. For SMS messages, standard rates may apply.`}
            />
            <ConfirmButton
              title="Confirm Contact"
              disabled={!form.formState.isValid}
              onPress={() => void form.handleSubmit(send)()}
            />
          </>
        }
      >
        <PhoneInputControlled name="phone" />
        <EmailInputControlled inputContainerStyle={fieldBox} />
      </FastTrackPage>
    </FormProvider>
  );
}

function useDecision(): () => FastTrackDecision {
  const { schoolId, schoolCMSData } = useSchoolData({ schoolDataGuaranteed: true });
  const { tikoOnboardingService } = useNovariPowerSync();
  return () => {
    const year = tikoOnboardingService.getProfile?.()?.[ONBOARDING_QUESTIONS.GRADUATION_YEAR];
    return decideFastTrack({
      answers: useFastTrackFormStore.getState().form,
      classStanding: getClassStanding(Number(year ?? 0)),
      rules: schoolCMSData?.fast_track,
      hasOwnYearRules: schoolId === PARTNER_SCHOOL_EXCEPTION_INUN_ID,
    });
  };
}
