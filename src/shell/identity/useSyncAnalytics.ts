import { useContext, useEffect } from 'react';
import { AuthContext, type AuthUser } from '@/core/session/AuthContext';
import { marketing as settings } from '@/core/settings/config';
import { resettableStores } from '@/core/storage/resettableStores';
import { attribution } from '@/platform/attribution';
import { crashReporting } from '@/platform/crashReporting';
import { marketing } from '@/platform/marketing';
import { useGetOnboardingQADataQuery } from '@/services/onboarding/useGetOnboardingQADataQuery';
import type { UserRecord } from '@/services/user/UserRecord';
import { useGetUserQuery } from '@/services/user/useGetUserQuery';
import { getSignInProvider } from './getSignInProvider';

/** Tells the services outside who the student is, and again whenever something of that changes. */
export function useSyncAnalytics(): void {
  const { user } = useContext(AuthContext);
  const { data: student, isPending } = useGetUserQuery();
  const { data: answers, isPending: isCountryPending } = useGetOnboardingQADataQuery();
  const country = answers?.which_country_are_you_based_in?.answer.answer_value?.answer;

  useEffect(() => {
    if (isPending || isCountryPending || !user) return;
    if (!student) {
      forgetStudent();
      return;
    }
    tellMarketing(student, user, typeof country === 'string' ? country : 'US');
    crashReporting.setUser({ id: student.id, email: student.email ?? '', username: student.phone ?? '' });
    attribution.setCustomerUserId(student.id);
    crashReporting.logger.info(`User identified: ${student.id}`);
  }, [student, isPending, user, country, isCountryPending]);
}

function tellMarketing({ id, email, phone, first_name, last_name }: UserRecord, user: AuthUser, country: string): void {
  marketing.changeUser(id);
  marketing.setEmail(email);
  marketing.setPhoneNumber(phone);
  marketing.setFirstName(first_name);
  marketing.setLastName(last_name);
  if (user.sms_consent) {
    marketing.addToSubscriptionGroup(settings.smsSubscriptionGroupId, (error, result) => {
      if (error) console.error('Error adding to Braze subscription group:', error);
      else console.info('Successfully added to Braze subscription group:', result);
    });
  }
  marketing.setCountry(country);
  const provider = getSignInProvider(user);
  if (provider) marketing.setCustomUserAttribute('provider', provider);
}

function forgetStudent(): void {
  crashReporting.setUser(null);
  crashReporting.logger.info('User cleared (logout)');
}

// a report that comes after the sign-out names nobody
resettableStores.register(forgetStudent);
